import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Closes what lies open over the screen when Android's back button is pressed. */
export function useWayBack(isOpen: boolean, close: () => void) {
  const goBack = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      return true;
    });
    return () => subscription.remove();
  }, [isOpen]);
}
