import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Ends a recording when the learner leaves the app, which would go on to hear them. */
export function useEndOnLeaving(endRecording: () => void) {
  const end = useEffectEvent(endRecording);
  useEffect(() => {
    const leaving = AppState.addEventListener('change', (state) => {
      if (state === 'background') end();
    });
    return () => leaving.remove();
  }, []);
}
