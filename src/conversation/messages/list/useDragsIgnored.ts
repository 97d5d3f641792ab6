import { type RefObject, useEffect } from 'react';

/** How far a hand may move in a press. */
const PRESS_RADIUS = 5;

/** A press whose pointer has moved is none: the learner marks a text, to copy it. */
export function useDragsIgnored(view: RefObject<unknown>) {
  useEffect(() => {
    const element = view.current as HTMLElement;
    let start: PointerEvent | undefined;
    const begin = (event: PointerEvent) => {
      start = event;
    };
    const end = (event: MouseEvent) => {
      // Keys press too, and screen readers: without a pointer, which the browser counts as 0 clicks.
      if (start?.pointerType !== 'mouse' || event.detail === 0) return;
      const distance = Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY);
      if (distance > PRESS_RADIUS) event.stopPropagation();
    };
    element.addEventListener('pointerdown', begin, true);
    element.addEventListener('click', end, true);
    return () => {
      element.removeEventListener('pointerdown', begin, true);
      element.removeEventListener('click', end, true);
    };
  }, [view]);
}
