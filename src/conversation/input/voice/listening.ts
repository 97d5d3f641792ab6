import type { createStore } from 'jotai';
import { Keyboard } from 'react-native';
import { lightImpact } from '@/core/platform/device/haptics';
import { userAccountAtom } from '@/core/state/appAtoms';
import { micIsListeningAtom } from '@/core/state/chatScreenAtoms';
import { autoSubmitAtom } from '@/core/state/chatSettingsAtoms';
import { getConversationLevel } from '@/core/utils/account';
import { explainFailure } from '@/speech/microphone/explainFailure';
import { stopAllTTS } from '@/speech/playback';
import { type Recognition, startRecognition } from '@/speech/recognizer';
import { playListeningStart, playListeningStop } from './listeningSounds';
import { getSilenceTimeout } from './silenceTimeout';

export type Store = ReturnType<typeof createStore>;

type ListeningOptions = {
  /** The tutor is spoken to in the language that the learner knows. */
  isForTutor: boolean;
  /** When the learner has pressed the microphone; absent if it opens by itself. */
  pressedAt?: number;
  onPartial: (words: string) => void;
  /** May come once more after the end. */
  onFinal: (words: string) => void;
};

/** Milliseconds until somebody who was about to press the microphone has seen that it has opened. */
const REACTION_TIME = 700;
/** The same if it has opened by itself, which the button shows late. */
const LONG_REACTION_TIME = 1200;

/** Listens for the input row, and says so through `micIsListeningAtom`. */
export function createListening(store: Store) {
  /** The one that is on, or about to be. */
  let recognition: Recognition | undefined;
  /** When the learner knows that it is on. */
  let knownFrom = 0;

  const showState = (state: 'recognizing' | 'stopped') => {
    const hasChanged = store.get(micIsListeningAtom) !== state;
    if (hasChanged) store.set(micIsListeningAtom, state);
    return hasChanged;
  };
  const rest = () => {
    recognition = undefined;
    return showState('stopped');
  };
  const fail = () => {
    rest();
    explainFailure(store);
  };

  return {
    isOn: () => recognition !== undefined,
    /** Whether a press can be meant to turn it off. */
    isKnown: () => store.get(micIsListeningAtom) !== 'stopped' && performance.now() >= knownFrom,

    startRecording({ isForTutor, pressedAt, ...listener }: ListeningOptions) {
      recognition?.cancel();
      recognition = undefined;
      stopAllTTS();
      Keyboard.dismiss();
      lightImpact();
      const account = store.get(userAccountAtom);
      const accent = isForTutor ? account?.knownLanguage : account?.mainLanguage;
      if (!account || !accent) {
        fail();
        return;
      }
      const silenceTimeout = getSilenceTimeout(
        store.get(autoSubmitAtom),
        getConversationLevel(account),
      );
      const own = startRecognition({
        ...{ accent, silenceTimeout, ...listener },
        onStart() {
          if (!showState('recognizing')) return;
          const now = performance.now();
          if (pressedAt === undefined) knownFrom = now + LONG_REACTION_TIME;
          // On a slow line it can also open long after the press.
          else knownFrom = now < pressedAt + REACTION_TIME ? now : now + REACTION_TIME;
          playListeningStart();
        },
        onEnd() {
          if (recognition === own) rest();
        },
        onError() {
          if (recognition === own) fail();
        },
      });
      recognition = own;
    },

    /** A last word on what was said may follow. */
    stopRecording(withSound = false) {
      recognition?.stop();
      if (rest() && withSound) playListeningStop();
    },

    /** Nothing follows. */
    cancel() {
      recognition?.cancel();
      rest();
    },
  };
}
