import { act, renderHook } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { useIsLowWindow } from './useRoom';

test("a phone's keyboard makes no low window, turning it and zooming do", () => {
  const { result } = renderHook(() => useIsLowWindow());
  for (const [width, height, isLow] of [
    [390, 664, false],
    [390, 364, false],
    [664, 320, true],
    [390, 364, true],
    [390, 664, false],
  ] as const) {
    act(() => Dimensions.set({ window: { width, height, scale: 1, fontScale: 1 } }));
    expect([width, height, result.current]).toEqual([width, height, isLow]);
  }
});
