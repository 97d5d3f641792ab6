import { useEffect, useRef, useState } from 'react';
import { translateText } from '@/core/backend/dataOperations';
import { CHAT_HELPER_KEY_IDS } from '@/core/config/dataNames';
import type { AccentCode } from '@/core/records/account';
import { withTimeout } from '@/core/utils/timing';
import { stopAllTTS } from '@/speech/playback';
import { helperMemory, useHelperMemory } from '../helperMemory';

export type Side = 'known' | 'learn';

const texts = {
  known: helperMemory(CHAT_HELPER_KEY_IDS.translate.textKnown, ''),
  learn: helperMemory(CHAT_HELPER_KEY_IDS.translate.textLearn, ''),
};

export const otherSide = (side: Side): Side => (side === 'known' ? 'learn' : 'known');

/** Milliseconds without a key after which a text is translated. */
const PAUSE = 700;
const TRANSLATION_WAIT_MS = 15_000;

/** Two texts that translate into each other; the one that was typed last leads. */
export function useTranslator(languages: Record<Side, AccentCode>) {
  const known = useHelperMemory(texts.known);
  const learn = useHelperMemory(texts.learn);
  /** The side whose translation is awaited, or has failed. */
  const [edit, setEdit] = useState<{ side: Side; hasFailed?: boolean }>();
  const waiting = useRef<{ timer: ReturnType<typeof setTimeout>; ask: () => void }>(undefined);

  // Closed in the middle of a pause, the translator would come back with texts that don't match.
  useEffect(
    () => () => {
      clearTimeout(waiting.current?.timer);
      waiting.current?.ask();
    },
    [],
  );

  const translate = async (text: string, side: Side) => {
    const other = otherSide(side);
    const otherText = texts[other].get();
    const isWanted = () => texts[side].get() === text && texts[other].get() === otherText;
    if (!isWanted()) return;
    const request = translateText(text, languages[side], languages[other]);
    const translation = await withTimeout(request, TRANSLATION_WAIT_MS).catch((error) =>
      console.warn('The translator got no answer:', error),
    );
    if (!isWanted()) return;
    texts[other].set(translation ?? '');
    setEdit(translation ? undefined : { side, hasFailed: true });
  };

  const onSearchEdit = (typed: string, side: Side) => {
    const text = typed.replace(/[\r\n]/g, '');
    stopAllTTS();
    clearTimeout(waiting.current?.timer);
    waiting.current = undefined;
    texts[side].set(text);
    if (text === '') {
      texts[otherSide(side)].set('');
      return setEdit(undefined);
    }
    setEdit({ side });
    const ask = () => {
      waiting.current = undefined;
      translate(text, side);
    };
    waiting.current = { timer: setTimeout(ask, PAUSE), ask };
  };

  return {
    texts: { known, learn },
    pendingSide: edit?.hasFailed ? undefined : edit?.side,
    failedSide: edit?.hasFailed ? edit.side : undefined,
    onSearchEdit,
  };
}
