import { type RefObject, useEffect } from 'react';

const buttonAt = ({ target }: Event) => (target as Element).closest('button');

/**
 * Each word of the partner is a button, and can be marked, to copy it. A press that ends elsewhere than
 * it began is none: the learner marks some words. One that marks a text where it began is ended by
 * react-native-web.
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
    // A hand that slips a little marks a letter of the word that it presses.
    const hideLetter = (event: Event) => {
      const selection = window.getSelection();
      const isInButton = start?.button?.contains(selection?.anchorNode ?? null);
      if (isInButton && String(selection).length < 2) event.stopPropagation();
    };
    element.addEventListener('pointerdown', begin, true);
    element.addEventListener('click', end, true);
    window.addEventListener('selectionchange', hideLetter, true);
    return () => {
      element.removeEventListener('pointerdown', begin, true);
      element.removeEventListener('click', end, true);
      window.removeEventListener('selectionchange', hideLetter, true);
    };
  }, [view]);
}
