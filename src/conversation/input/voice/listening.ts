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
  onPartial: (words: string) => void;
  /** May come once more after the end. */
  onFinal: (words: string) => void;
};

/** Listens for the input row, and says so through `micIsListeningAtom`. */
export function createListening(store: Store) {
  /** The one that is on, or about to be. */
  let recognition: Recognition | undefined;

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

    startRecording({ isForTutor, onPartial, onFinal }: ListeningOptions) {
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
        ...{ accent, silenceTimeout, onPartial, onFinal },
        onStart() {
          if (showState('recognizing')) playListeningStart();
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
