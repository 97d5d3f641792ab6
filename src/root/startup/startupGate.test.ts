import { act, renderHook } from '@testing-library/react-native';
import { remove, set } from '@/core/storage/keyValueStore';
import { type StartupStep, useStartupGate } from './startupGate';
import { useLoggedInFlag } from './useLoggedInFlag';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('the skeleton goes half a second after the last step', () => {
  const { result } = renderHook(useStartupGate);
  const steps: StartupStep[] = ['versionCheckDone', 'localeReady', 'updateCheckDone'];
  for (const step of steps) act(() => result.current.reportDone(step));
  pass(1000);
  expect(result.current.isSkeletonVisible).toBe(true);

  act(() => result.current.reportDone('navigationReady'));
  pass(499);
  expect(result.current.isSkeletonVisible).toBe(true);
  pass(1);
  expect(result.current.isSkeletonVisible).toBe(false);
});

test('the skeleton goes after five seconds, whatever is still missing', () => {
  const { result } = renderHook(useStartupGate);
  pass(4999);
  expect(result.current.isSkeletonVisible).toBe(true);
  pass(1);
  expect(result.current.isSkeletonVisible).toBe(false);
});

test('a first start waits for the account loader to say whether someone is signed in', () => {
  remove('isLoggedIn');
  const { result } = renderHook(useLoggedInFlag);
  pass(1000);
  expect(result.current).toBe(false);
  set('isLoggedIn', 'true');
  pass(100);
  expect(result.current).toBe(true);

  set('isLoggedIn', 'false');
  pass(1000);
  expect(result.current).toBe(true);
});
