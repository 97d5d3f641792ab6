import { useAtomValue, useStore } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { translateText } from '@/core/backend/dataOperations';
import { isMobile } from '@/core/platform/device/device';
import { userAccountAtom } from '@/core/state/appAtoms';
import { showPronunciationAtom } from '@/core/state/chatSettingsAtoms';
import { t } from '@/i18n/text';
import { showToast } from '@/ui/dialogs/toast';
import { explainFailure } from '../microphone/explainFailure';
import { getSegmentationAndPronunciation } from '../segmentation';
import { useReading } from './useReading';
import { isWellRead, sanitize, scoreWords, type WordEntry } from './wordScores';

/** "skip" when the learner goes on without having read it well. */
type ReadingState = 'default' | 'success' | 'skip';

export type PronunciationExercise = {
  /** The sentence to start with. Another one needs another card. */
  textToPronounce: string;
  /** What it means; without one the card has it translated. The setter gets what an edit makes of the sentence. */
  translation?: { value?: string; setValue?: (sentence: string) => void };
  /** Called once it is read well or skipped. */
  onCorrect?: (
    text: string,
    translation: string | undefined,
    isEdited: boolean,
    lastTranslation: string | undefined,
  ) => void;
  /** Follows the state of the exercise. */
  parentStateCopy?: { setValue: (state: ReadingState) => void };
};

export function usePronunciationExercise(props: PronunciationExercise) {
  const { textToPronounce, translation, onCorrect, parentStateCopy } = props;
  const store = useStore();
  const account = useAtomValue(userAccountAtom);
  const learnt = account?.mainLanguage ?? '';
  const known = account?.knownLanguage ?? '';
  const showPronunciation = useAtomValue(showPronunciationAtom);

  const [target, setTarget] = useState(textToPronounce);
  /** Nobody reads a line break aloud. */
  const spoken = target.replace(/\s*\n\s*/g, ' ');
  const [words, setWords] = useState<WordEntry[]>();
  const [pronunciations, setPronunciations] = useState<string[]>([]);
  const [state, setState] = useState<ReadingState>('default');
  const [tries, setTries] = useState(0);
  /** What the sentence to read means; absent while it is being translated. */
  const [meaning, setMeaning] = useState(translation?.value || undefined);
  /** What the learner wants to say instead, until its translation is there. */
  const [wish, setWish] = useState<string>();
  const [isEdited, setEdited] = useState(false);
  const lastEdit = useRef(0);

  const setOverallStateHandler = (next: ReadingState) => {
    if (next !== 'default' && next === state) return;
    parentStateCopy?.setValue(next);
    setState(next);
    if (next === 'default') return;
    // Not the words on display: joined, they would put blanks into Chinese and Japanese.
    onCorrect?.(target, meaning, isEdited, isEdited ? target : meaning);
  };

  const reading = useReading({
    accent: learnt,
    text: spoken,
    onRecognized(details) {
      const scored = words && scoreWords(words, details, isMobile);
      if (!scored) return;
      setWords(scored);
      setTries(tries + 1);
      if (isWellRead(scored)) setOverallStateHandler('success');
    },
    onError: () => explainFailure(store),
  });

  const findMeaning = useEffectEvent(
    async () =>
      // The sentence can be read without it.
      meaning ?? translateText(target, learnt, known).catch(() => ''),
  );
  useEffect(() => {
    let isWanted = true;
    findMeaning().then((found) => isWanted && setMeaning(found));
    return () => {
      isWanted = false;
    };
  }, []);

  useEffect(() => {
    let isWanted = true;
    setWords(undefined);
    setupWordSegmentationAndPronunciation(learnt, spoken, showPronunciation).then((found) => {
      if (!isWanted) return;
      setWords(found.words);
      setPronunciations(found.pronunciation);
    });
    return () => {
      isWanted = false;
    };
  }, [spoken, learnt, showPronunciation]);

  /** Makes what the learner has written the sentence to read. The two change together or not at all. */
  const onTranslationBlur = async (written: string) => {
    if (!sanitize(written) || sanitize(written) === sanitize(wish ?? meaning ?? '')) return;
    lastEdit.current += 1;
    const edit = lastEdit.current;
    setWish(written);
    reading.cancel();
    const sentence = await translateText(written, known, learnt).catch((error) =>
      console.warn('What the learner wrote could not be translated', error),
    );
    if (edit !== lastEdit.current) return;
    setWish(undefined);
    if (!sentence) return showToast({ type: 'error', text1: t('common.', 'error') });
    setMeaning(written);
    setEdited(true);
    translation?.setValue?.(sentence);
    setTarget(sentence);
    setOverallStateHandler('default');
  };

  return {
    ...{ words, pronunciations, showPronunciation, state, tries, onTranslationBlur, reading },
    meaning: wish ?? meaning,
    skip: () => setOverallStateHandler('skip'),
  };
}

export const mergePronunciationWords = (words: readonly WordEntry[]) =>
  words.map(({ word }) => word).join(' ');

async function setupWordSegmentationAndPronunciation(
  lang: string,
  text: string,
  shouldGetPronunciation: boolean,
) {
  const found = await getSegmentationAndPronunciation({ lang, text, shouldGetPronunciation });
  const words = found.segmentation.length > 0 ? found.segmentation : [text];
  return {
    words: words.map((word): WordEntry => ({ word, status: 'default' })),
    pronunciation: found.pronunciation,
  };
}
