import { atom } from 'jotai';
import { RESET } from 'jotai/utils';
import type { TtsSpeed } from '../config/constants';
import { KEYS_STRING } from '../config/dataNames';
import { syncAtomWithStorage } from './atomStorage';

export const chatMessageSpeedAtom = syncAtomWithStorage<TtsSpeed>(
  KEYS_STRING.CHAT_SETTINGS_SPEED,
  'normal',
);

/** The partner's messages show as a sound wave in place of text. */
export const audioOnlyAtom = syncAtomWithStorage<boolean>(KEYS_STRING.AUDIO_ONLY, false);

export const showPronunciationAtom = syncAtomWithStorage<boolean>(
  KEYS_STRING.SHOW_PRONUNCIATION,
  false,
);

export const autoExpandLastSuggestionAtom = syncAtomWithStorage<boolean>(
  KEYS_STRING.AUTO_EXPAND_LAST_SUGGESTION,
  false,
);

/** Seconds of silence after which recognised speech is sent; 0 means never. */
export const autoSubmitAtom = syncAtomWithStorage<number>(KEYS_STRING.AUTO_SUBMIT, 0);

/** Which first-use hints the learner has seen. */
export const toolTipsShownAtom = syncAtomWithStorage(KEYS_STRING.TOOLTIPS_SHOWN, {
  chatInputTip: false,
  helperTip: false,
  autoRecordTip: false,
});

/** Recording starts as soon as the partner has stopped talking. */
export const autoRecordAtom = syncAtomWithStorage<boolean>(KEYS_STRING.AUTO_RECORD, true);

/** False in guided mode. */
export const freeModeAtom = syncAtomWithStorage<boolean>(KEYS_STRING.FREE_MODE, true);

export const resetStorageAtom = atom(null, (_get, set) => {
  set(chatMessageSpeedAtom, RESET);
  set(audioOnlyAtom, RESET);
  set(showPronunciationAtom, RESET);
  set(autoExpandLastSuggestionAtom, RESET);
  set(autoSubmitAtom, RESET);
  set(toolTipsShownAtom, RESET);
  set(autoRecordAtom, RESET);
  set(freeModeAtom, RESET);
});
