import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { createElement, type ReactNode } from 'react';
import { platformGetDoc } from '@/core/platform/cloud/database';
import type { AuthUser, UserAccount } from '@/core/records/account';
import { legalAtom, userAccountAtom, userAtom, userLoadingAtom } from '@/core/state/appAtoms';
import { useLegalCheck } from './useLegalCheck';

jest.mock('@/core/platform/cloud/app', () => ({ platformDB: () => ({}) }));
jest.mock('@/core/platform/cloud/database');
const mockEnable = jest.fn();
jest.mock('@/accounts/tracking/tracking', () => ({ trackEnable: () => mockEnable() }));

const times = { PRIVACY_POLICY_MODIFIED: 100, TERMS_OF_SERVICE_MODIFIED: 200 };
const publish = (legalTimes: object | undefined) =>
  jest.mocked(platformGetDoc).mockResolvedValue({ data: () => legalTimes } as never);

const user = (uid: string) => ({ uid }) as AuthUser;
const accepted = (userId: string, seconds: number) =>
  ({
    userId,
    termsAcceptedDate: { seconds },
    privacyAcceptedDate: { seconds },
  }) as unknown as UserAccount;

function start() {
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(Provider, { store }, children);
  renderHook(useLegalCheck, { wrapper });
  const getState = () => store.get(legalAtom);
  /** Lets the account loader report, and waits for the answer of the check. */
  const report = async (authUser: AuthUser | null, account: UserAccount | null) => {
    await act(async () => {
      store.set(userAtom, authUser);
      store.set(userAccountAtom, account);
      store.set(userLoadingAtom, false);
    });
    return getState();
  };
  return { report, getState };
}

beforeEach(() => {
  mockEnable.mockClear();
  publish(times);
});

test('the terms have to be accepted as they stand', async () => {
  expect(await start().report(user('ada'), accepted('ada', 200))).toBe(0);
  expect(mockEnable).toHaveBeenCalledTimes(1);
  expect(await start().report(user('ada'), accepted('ada', 199))).toBe(1);
  expect(mockEnable).toHaveBeenCalledTimes(1);
});

test('nothing is decided without a record of the learner', async () => {
  const { report } = start();
  expect(await report(null, null)).toBe(-1);
  expect(await report(user('ada'), null)).toBe(-1);
  expect(await report(user('ada'), accepted('ada', 300))).toBe(0);
});

test('where no times are published, one answer is enough', async () => {
  const { report } = start();
  publish(undefined);
  expect(await report(user('ada'), accepted('ada', 300))).toBe(1);
  expect(await report(user('ada'), accepted('ada', 300))).toBe(0);
  expect(await report(user('bob'), { userId: 'bob' } as UserAccount)).toBe(1);
});

test('a check that found no connection is made again', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  const { report, getState } = start();
  jest.mocked(platformGetDoc).mockRejectedValueOnce(new Error('offline'));
  expect(await report(user('ada'), accepted('ada', 100))).toBe(-1);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(getState()).toBe(1);
  jest.useRealTimers();
});
