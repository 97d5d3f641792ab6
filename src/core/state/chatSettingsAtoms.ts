import { atom, type WritableAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import type { TtsSpeed } from '../config/constants';
import { KEYS_STRING } from '../config/dataNames';
import { syncAtomWithStorage } from './atomStorage';

const learnersSettings: WritableAtom<unknown, [typeof RESET], void>[] = [];

/** A setting that is kept on the device until the learner leaves. */
function learnersSetting<Value>(key: string, initialValue: Value) {
  const created = syncAtomWithStorage(key, initialValue);
  learnersSettings.push(created);
  return created;
}

export const chatMessageSpeedAtom = learnersSetting<TtsSpeed>(
  KEYS_STRING.CHAT_SETTINGS_SPEED,
  'normal',
);

/** The partner's messages show as a sound wave in place of text. */
export const audioOnlyAtom = learnersSetting<boolean>(KEYS_STRING.AUDIO_ONLY, false);

export const showPronunciationAtom = learnersSetting<boolean>(
  KEYS_STRING.SHOW_PRONUNCIATION,
  false,
);

export const autoExpandLastSuggestionAtom = learnersSetting<boolean>(
  KEYS_STRING.AUTO_EXPAND_LAST_SUGGESTION,
  false,
);

/** Seconds of silence after which recognised speech is sent; 0 means never. */
export const autoSubmitAtom = learnersSetting<number>(KEYS_STRING.AUTO_SUBMIT, 0);

/** Which first-use hints the learner has seen. */
export const toolTipsShownAtom = learnersSetting(KEYS_STRING.TOOLTIPS_SHOWN, {
  chatInputTip: false,
  helperTip: false,
  autoRecordTip: false,
});

/** Recording starts as soon as the partner has stopped talking. */
export const autoRecordAtom = learnersSetting<boolean>(KEYS_STRING.AUTO_RECORD, true);

/** False in guided mode. */
export const freeModeAtom = learnersSetting<boolean>(KEYS_STRING.FREE_MODE, true);

export const resetStorageAtom = atom(null, (_get, set) => {
  for (const setting of learnersSettings) set(setting, RESET);
});
