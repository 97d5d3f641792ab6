import { useRef } from 'react';

/** Milliseconds in which a second press belongs to the first. */
const DOUBLE_PRESS = 500;

/** On a slow device an answer still stands there when a double press comes to its end. */
export function useSinglePress(action: () => void) {
  const isPressed = useRef(false);
  return () => {
    if (isPressed.current) return;
    isPressed.current = true;
    // A timer, not the time: it has to wait like the answer itself when the device is busy.
    setTimeout(() => {
      isPressed.current = false;
    }, DOUBLE_PRESS);
    action();
  };
}
