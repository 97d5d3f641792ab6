import { NavigationContext } from '@react-navigation/native';
import { useStore } from 'jotai';
import { use, useEffect, useEffectEvent } from 'react';
import { learnerTypesAtom } from '@/core/state/chatScreenAtoms';
import { isFocusByKeyboard, isFocusByTab } from './focusOrigin';
import { isShortcut } from './shortcuts';

export type PlatformShortcutsProps = {
  /**
   * A key, with "shift+" in front if that is held: "space", "enter", "shift+t", "shift+1". On Android
   * "escape" is the back button, which does nothing else meanwhile: only for what is open right now.
   */
  keyName: string;
  onKeyDown: () => void;
};

/** What reaches past an open dialog. */
const DIALOG_KEYS = ['escape', 'shift+s'];

/** Listens for a key while its screen is the one in front. Shows nothing. */
export function PlatformShortcuts({ keyName, onKeyDown }: PlatformShortcutsProps) {
  const navigation = use(NavigationContext);
  const store = useStore();
  const handlePress = useEffectEvent((event: KeyboardEvent) => {
    // Whoever types means a capital, or a sign.
    if (keyName.startsWith('shift+') && store.get(learnerTypesAtom) && !isFocusByTab()) return;
    const isInDialog = document.querySelector('[aria-modal="true"]') !== null;
    if (isInDialog && !DIALOG_KEYS.includes(keyName)) return;
    const isFocusMeant = isFocusByKeyboard() || isInDialog;
    if (!isShortcut(keyName, event, isFocusMeant) || navigation?.isFocused() === false) return;
    event.preventDefault(); // else the space key also scrolls the page
    if (!isFocusMeant) {
      // The button that was clicked last would take the key too, as it goes down or up.
      event.stopPropagation();
      if (event.target instanceof HTMLElement) event.target.blur();
    }
    onKeyDown();
  });

  useEffect(() => {
    const listener = (event: KeyboardEvent) => handlePress(event);
    document.addEventListener('keydown', listener, true);
    return () => document.removeEventListener('keydown', listener, true);
  }, []);
  return null;
}
