import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

/** Keeps the screen on while someone only speaks. Returns the function that lets it go off again. */
export function keepScreenOn(tag: string): () => void {
  const isOn = activateKeepAwakeAsync(tag).then(
    () => true,
    () => false, // a browser in the background refuses, and some know no such thing
  );
  return () => {
    isOn.then((wasOn) => (wasOn ? deactivateKeepAwake(tag) : undefined)).catch(() => undefined);
  };
}
