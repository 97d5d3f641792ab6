import { setAudioModeAsync } from 'expo-audio';

/*
 * A phone has one audio mode for all players and the microphone, and only this file decides on it.
 * An iPhone's microphone sets it to record only and to a low volume, and leaves it so; a change
 * while it records would cut the recording off.
 */

/** Settles when the microphone has been given back. */
let recording: Promise<void> | undefined;
let hasRecorded = false;
let lastChange: Promise<unknown> = Promise.resolve();

/** Lets sound out, also when the silent switch is on. A recording goes first: it is left alone. */
export function allowPlayback(): Promise<void> {
  const change = lastChange.then(setPlaybackMode);
  lastChange = change.catch(() => undefined); // whoever asked hears of it
  return change;
}

async function setPlaybackMode() {
  if (recording) return;
  const mode = { playsInSilentMode: true, allowsRecording: false };
  // The library gives the full volume back only with this setting.
  if (hasRecorded) await setAudioModeAsync({ ...mode, interruptionMode: 'doNotMix' });
  hasRecorded = false;
  await setAudioModeAsync(mode);
}

/** Waits until a recording may start. Gives the function to call once it has stopped. */
export async function takeMicrophone(): Promise<() => void> {
  while (recording) await recording;
  let end = () => {};
  recording = new Promise((resolve) => {
    end = resolve;
  });
  await lastChange;
  hasRecorded = true;
  return () => {
    recording = undefined;
    end();
  };
}
