import { atom, useAtom } from 'jotai';
import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The open helper is higher than its room: a finger on it scrolls it, and leaves the sheet alone. */
export const helperOverflowsAtom = atom(false);

/** For the scroll view around a helper. */
export function useOverflowReport() {
  const [overflows, setOverflows] = useAtom(helperOverflowsAtom);
  const heights = useRef({ content: 0, room: 0 });
  const report = (change: Partial<typeof heights.current>) => {
    heights.current = { ...heights.current, ...change };
    setOverflows(heights.current.content > heights.current.room + 1);
  };
  return {
    // A browser keeps the finger for whatever may scroll, also when all of it fits.
    scrollEnabled: overflows,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => report({ room: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, content: number) => report({ content }),
  };
}
