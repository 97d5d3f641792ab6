import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';

/** Closes a tab's dialog when the learner leaves the tab. The browser's Back does so without asking it. */
export function useCloseOnLeaving(close: () => void) {
  const onLeave = useEffectEvent(close);
  useFocusEffect(useCallback(() => () => onLeave(), []));
}
