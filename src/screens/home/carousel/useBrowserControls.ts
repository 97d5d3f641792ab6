import { useEffect, useEffectEvent, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { wheelSteps } from './wheelSteps';

const controls = 'button:not([tabindex="-1"]), input';

type CarouselControls = {
  index: number;
  goTo: (index: number) => void;
  /** Whether the last touch has moved the row. */
  hasDragged: () => boolean;
};

/**
 * What browsers have beside the finger: a sideways wheel moves the row by one item, the arrow keys
 * walk through it, and an item that gets the keyboard's focus comes into its place. Gives the
 * reference for the frame, whose only child is the row.
 */
export function useBrowserControls({ index, goTo, hasDragged }: CarouselControls) {
  const frame = useRef<ViewInstance>(null);
  const isDragEnd = useEffectEvent(hasDragged);
  const moveBy = useEffectEvent((step: number) => step !== 0 && goTo(index + step));
  const show = useEffectEvent((item: number) => item !== index && goTo(item));

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    const itemAt = (target: EventTarget | null) =>
      [...(element.firstElementChild?.children ?? [])].findIndex((item) =>
        item.contains(target as Node),
      );
    const stepOf = wheelSteps();
    const end = new AbortController();
    const options = { signal: end.signal, passive: false };

    element.addEventListener(
      'wheel',
      (event) => {
        if (Math.abs(event.deltaX) <= Math.abs(event.deltaY)) return;
        // The browser would go back a page.
        event.preventDefault();
        moveBy(stepOf(event));
      },
      options,
    );
    element.addEventListener(
      'keydown',
      (event) => {
        const step = { ArrowLeft: -1, ArrowRight: 1 }[event.key];
        if (!step || (event.target as HTMLElement).matches('input')) return;
        event.preventDefault();
        const neighbour = element.firstElementChild?.children[itemAt(event.target) + step];
        const control = [...(neighbour?.querySelectorAll<HTMLElement>(controls) ?? [])].at(-1);
        if (control) control.focus();
        else moveBy(step);
      },
      options,
    );
    element.addEventListener(
      'focusin',
      ({ target }) => {
        if ((target as HTMLElement).matches(':focus-visible')) show(itemAt(target));
      },
      options,
    );
    // Where a mouse has let the row go, the browser reports a click.
    element.addEventListener('click', (event) => isDragEnd() && event.stopPropagation(), {
      ...options,
      capture: true,
    });
    // The browser itself would scroll to what has the focus, and the row would stand askew.
    element.addEventListener('scroll', () => element.scrollTo(0, 0), options);
    return () => end.abort();
  }, []);

  return frame;
}
