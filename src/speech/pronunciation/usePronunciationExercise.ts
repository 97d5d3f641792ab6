import { useAtomValue } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import { translateText } from '@/core/backend/dataOperations';
import { isMobile } from '@/core/platform/device/device';
import { userAccountAtom } from '@/core/state/appAtoms';
import { showPronunciationAtom } from '@/core/state/chatSettingsAtoms';
import { t } from '@/i18n/text';
import { showToast } from '@/ui/dialogs/toast';
import { extractSingleExpressions, getSegmentationAndPronunciation } from '../segmentation';
import { useReading } from './useReading';
import { isWellRead, sanitize, scoreWords, type WordEntry } from './wordScores';

/** "skip" when the learner goes on without having read it well. */
type ReadingState = 'default' | 'success' | 'skip';

export type PronunciationExercise = {
  /** The sentence to start with. Another one needs another card. */
  textToPronounce: string;
  /** What it means. Without one the card has it translated. */
  translation?: { value?: string; setValue?: (translation: string) => void };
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
  const account = useAtomValue(userAccountAtom);
  const learnt = account?.mainLanguage ?? '';
  const known = account?.knownLanguage ?? '';
  const showPronunciation = useAtomValue(showPronunciationAtom);

  const [target, setTarget] = useState(textToPronounce);
  const [words, setWords] = useState<WordEntry[]>();
  const [pronunciations, setPronunciations] = useState<string[]>([]);
  const [state, setState] = useState<ReadingState>('default');
  const [tries, setTries] = useState(0);
  /** What the learner sees and may edit; absent while it is being translated. */
  const [meaning, setMeaning] = useState(translation?.value || undefined);
  const [isEdited, setEdited] = useState(false);
  const acceptedMeaning = useRef(meaning);
  const lastTranslation = useRef(meaning);
  const isTranslating = useRef(false);

  const enter = (next: ReadingState) => {
    if (next === state) return;
    parentStateCopy?.setValue(next);
    setState(next);
    if (next === 'default') return;
    // Not the words on display: joined, they would put blanks into Chinese and Japanese.
    onCorrect?.(target, meaning, isEdited, lastTranslation.current);
  };

  const reading = useReading({
    accent: learnt,
    text: target,
    onResult(details) {
      const scored = words && scoreWords(words, details, isMobile);
      if (!scored) return;
      setWords(scored);
      setTries(tries + 1);
      if (isWellRead(scored)) enter('success');
    },
    onError: showFailure,
  });

  useEffect(() => {
    if (meaning) return;
    let isWanted = true;
    translateText(target, learnt, known)
      .then((translated) => {
        if (!isWanted) return;
        acceptedMeaning.current = translated;
        lastTranslation.current = translated;
        setMeaning(translated);
      })
      .catch(() => isWanted && setMeaning('')); // the sentence can be read without it
    return () => {
      isWanted = false;
    };
  }, []);

  useEffect(() => {
    let isWanted = true;
    setWords(undefined);
    splitIntoWords(learnt, target, showPronunciation).then(({ segmentation, pronunciation }) => {
      if (!isWanted) return;
      const found = segmentation.length > 0 ? segmentation : [target];
      setWords(found.map((word) => ({ word, status: 'default' })));
      setPronunciations(pronunciation);
    });
    return () => {
      isWanted = false;
    };
  }, [target, learnt, showPronunciation]);

  /** Makes what the learner has written, in their own language, the sentence to read. */
  const acceptMeaning = async () => {
    const isUnchanged = sanitize(meaning ?? '') === sanitize(acceptedMeaning.current ?? '');
    if (!meaning || isUnchanged || isTranslating.current) return;
    isTranslating.current = true;
    reading.cancel();
    try {
      const sentence = await translateText(meaning, known, learnt);
      acceptedMeaning.current = meaning;
      lastTranslation.current = sentence;
      setEdited(true);
      translation?.setValue?.(meaning);
      setTarget(sentence);
      enter('default');
    } catch {
      showFailure();
    }
    isTranslating.current = false;
  };

  return {
    ...{ words, pronunciations, showPronunciation, state, tries },
    ...{ meaning, setMeaning, acceptMeaning, reading },
    skip: () => enter('skip'),
  };
}

export const joinWords = (words: readonly WordEntry[]) => words.map(({ word }) => word).join(' ');

async function splitIntoWords(lang: string, text: string, shouldGetPronunciation: boolean) {
  if (shouldGetPronunciation) return getSegmentationAndPronunciation({ lang, text });
  const segmentation = await extractSingleExpressions({
    userMainLanguage: lang,
    contentText: text,
  });
  return { segmentation, pronunciation: [] };
}

function showFailure() {
  const text1 = t('components.ChatColumns.MessageColumn.ChatInput.', 'recordingFailed');
  showToast({ type: 'error', text1, duration: 3000 });
}
