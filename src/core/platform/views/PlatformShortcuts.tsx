import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { isShortcut } from './shortcuts';

export type PlatformShortcutsProps = {
  /** A key, with "shift+" in front if that is held: "space", "enter", "shift+t", "shift+1". */
  keyName: string;
  onKeyDown: () => void;
};

/** Listens for a key while its screen is the one in front. Shows nothing. */
export function PlatformShortcuts({ keyName, onKeyDown }: PlatformShortcutsProps) {
  const navigation = use(NavigationContext);
  const handlePress = useEffectEvent((event: KeyboardEvent) => {
    if (!isShortcut(keyName, event) || navigation?.isFocused() === false) return;
    event.preventDefault(); // else the space key also scrolls the page
    onKeyDown();
  });

  useEffect(() => {
    const listener = (event: KeyboardEvent) => handlePress(event);
    document.addEventListener('keydown', listener);
    return () => document.removeEventListener('keydown', listener);
  }, []);
  return null;
}
