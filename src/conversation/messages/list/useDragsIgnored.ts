import { type RefObject, useEffect } from 'react';

const buttonAt = ({ target }: Event) => (target as Element).closest('button');

/**
 * A press that ends elsewhere than it began is none: the learner marks some words, each of which is a
 * button, to copy them. Within one button, or a text, react-native-web itself sees what gets marked.
 */
export function useDragsIgnored(view: RefObject<unknown>) {
  useEffect(() => {
    const element = view.current as HTMLElement;
    let start: { button: Element | null } | undefined;
    const begin = (event: PointerEvent) => {
      start = event.pointerType === 'mouse' ? { button: buttonAt(event) } : undefined;
    };
    const end = (event: MouseEvent) => {
      // Keys press too, and screen readers: without a pointer, which the browser counts as 0 clicks.
      const isByPointer = event.detail > 0;
      if (start && isByPointer && start.button !== buttonAt(event)) event.stopPropagation();
    };
    element.addEventListener('pointerdown', begin, true);
    element.addEventListener('click', end, true);
    return () => {
      element.removeEventListener('pointerdown', begin, true);
      element.removeEventListener('click', end, true);
    };
  }, [view]);
}
