import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import type { PlatformShortcutsProps } from './PlatformShortcuts';

/**
 * Phones have no keyboard to press while nothing is typed. Android's back button does what Escape does:
 * it closes what lies open over the screen in front.
 */
export function PlatformShortcuts({ keyName, onKeyDown }: PlatformShortcutsProps) {
  const navigation = use(NavigationContext);
  const goBack = useEffectEvent(() => {
    if (navigation?.isFocused() === false) return false;
    onKeyDown();
    return true;
  });
  useEffect(() => {
    if (keyName !== 'escape') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => goBack());
    return () => subscription.remove();
  }, [keyName]);
  return null;
}
