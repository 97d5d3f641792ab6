import { act, renderHook } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import type { ChatProps } from '../useLeaving';
import { useSidewaysTablet } from './useSidewaysTablet';

const turnTo = (width: number, height: number) =>
  act(() => Dimensions.set({ window: { width, height, scale: 2, fontScale: 1 } }));

test.each([
  { device: 'a tablet', short: 800, long: 1280, orientations: [{ orientation: 'landscape' }] },
  { device: 'a phone', short: 390, long: 844, orientations: [] },
])('the chat of $device stays as it was opened', ({ short, long, orientations }) => {
  const setOptions = jest.fn();
  const navigation = { setOptions } as unknown as ChatProps['navigation'];
  turnTo(short, long);
  renderHook(() => useSidewaysTablet({ navigation }));
  turnTo(long, short);
  turnTo(short, long);
  expect(setOptions.mock.calls.flat()).toEqual(orientations);
});
