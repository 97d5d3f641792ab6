import { createContext, use, useState } from 'react';
import { useWindowDimensions } from 'react-native';

/** What the window gives up: at both sides together, and at the bottom for the keyboard. */
export const CoveredContext = createContext({ sides: 0, keyboard: 0 });

/** For what lies over the whole window, as dialogs do. Screens end above the keyboard anyway. */
export const useKeyboardHeight = () => use(CoveredContext).keyboard;

/** The size that a screen has now: the window's, without the keyboard and a notch at its side. */
export function useRoom() {
  const { width, height } = useWindowDimensions();
  const { sides, keyboard } = use(CoveredContext);
  return { width: width - sides, height: height - keyboard };
}

const LEAST_HEIGHT_WITH_EXTRAS = 400;

/**
 * Whether the window is as low as a small phone on its side, or a laptop's that shows all at twice its
 * size. A phone's browser also makes it lower for the keyboard, at the same width: that doesn't count.
 */
export function useIsLowWindow(): boolean {
  const { width, height } = useWindowDimensions();
  const [withoutKeyboard, setWithoutKeyboard] = useState({ width, height });
  const hasTurned = width !== withoutKeyboard.width;
  if (hasTurned || height > withoutKeyboard.height) setWithoutKeyboard({ width, height });
  return withoutKeyboard.height < LEAST_HEIGHT_WITH_EXTRAS;
}

/** A phone on its side has less above its keyboard, and needs all of it for the field. */
export const LEAST_HEIGHT_WITH_BARS = 260;

/** Whether the keyboard leaves room for nothing but the field that is being typed in. */
export function useIsCrampedByKeyboard(): boolean {
  const { height } = useRoom();
  return useKeyboardHeight() > 0 && height < LEAST_HEIGHT_WITH_BARS;
}
