import { useEffect, useEffectEvent } from 'react';

/** Closes what lies open over the screen when Escape is pressed. */
export function useWayBack(isOpen: boolean, close: () => void) {
  const onKeyDown = useEffectEvent(({ key }: KeyboardEvent) => key === 'Escape' && close());
  useEffect(() => {
    if (!isOpen) return;
    const listener = (event: KeyboardEvent) => onKeyDown(event);
    document.addEventListener('keydown', listener);
    return () => document.removeEventListener('keydown', listener);
  }, [isOpen]);
}
