import { useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { findMarked } from './findMarked';

/** For the view that holds the words of a text. A browser would copy each to a line of its own. */
export function useCopying(text: string) {
  const view = useRef<ViewInstance>(null);
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    const copy = (event: ClipboardEvent) => {
      const marked = findMarked(String(window.getSelection()), text);
      if (!marked) return;
      event.clipboardData?.setData('text/plain', marked);
      event.preventDefault();
    };
    element?.addEventListener('copy', copy);
    return () => element?.removeEventListener('copy', copy);
  }, [text]);
  return view;
}
