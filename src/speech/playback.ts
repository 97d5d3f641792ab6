import { getTTS } from '@/core/backend/dataOperations';
import type { TtsSpeed } from '@/core/config/constants';
import type { UserAccount } from '@/core/records/account';
import { createSound, type SoundStatus } from './sounds/sound';

/** Speech that was fetched: the sentence and where its audio is. */
export type LoadedSpeech = { sentence: string; url: string };

/** All speech comes out of one player, so that nobody talks over another. */
const player = createSound({ startsByItself: true });

/** Tells a playback whether another one, or silence, has taken its place. */
let lastPlayback = 0;

/** Fetches the audio of a sentence in the learnt language. `ref` stays as it is when that fails. */
export async function loadTTS(
  sentence: string,
  userAccount: Pick<UserAccount, 'mainLanguage'>,
  ref: { current: LoadedSpeech | null },
  speed: TtsSpeed = 'normal',
  gender = 'FEMALE',
): Promise<void> {
  if (!userAccount.mainLanguage) return;
  const speech = await getTTS(sentence, userAccount.mainLanguage, speed, gender);
  if (typeof speech === 'object') ref.current = { sentence, url: speech.url };
}

/**
 * Plays speech in place of whatever is being said. With `onFinished`, the end calls that, and
 * `onStopped` follows once the player is silent; without it, the end calls `onStopped` alone.
 */
export async function playTextToSpeech(
  url: string,
  onStopped?: () => void,
  onFinished?: () => void,
  onError?: () => void,
): Promise<void> {
  lastPlayback += 1;
  const playback = lastPlayback;
  const end = () => {
    player.setStatusListener(null);
    // A phone only pauses speech when the learner leaves the app or takes a call, and goes on later.
    if (playback === lastPlayback) player.unload();
    onStopped?.();
  };
  try {
    player.unload();
    if (!url) throw new Error('There is no audio to play.');
    await player.load(url);
    player.setStatusListener(listenForEnd(end, onFinished));
    await player.play();
  } catch (error) {
    if (playback === lastPlayback) {
      player.setStatusListener(null);
      player.unload();
      console.warn('Speech could not be played', error);
    }
    onError?.();
  }
}

function listenForEnd(onStopped: () => void, onFinished?: () => void) {
  let wasPlaying = false;
  let hasStopped = false;
  return ({ isPlaying, didJustFinish }: SoundStatus) => {
    if (wasPlaying && !isPlaying) hasStopped = true;
    wasPlaying = isPlaying;
    if (didJustFinish && onFinished) onFinished();
    else if (hasStopped) onStopped();
  };
}

/** Silences all speech at once. */
export async function stopAllTTS(): Promise<void> {
  lastPlayback += 1;
  try {
    player.unload();
  } catch (error) {
    console.warn('Speech could not be stopped', error);
  }
}
