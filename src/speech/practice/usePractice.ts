import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { WORD_USAGE_LEVEL, type WordUsageLevel } from '@/core/config/constants';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { updateWordProgress } from '@/learning/vocabulary';
import {
  generateCandidateWordsFromProgress,
  generateExercise,
  type Learner,
  splitIntoChunks,
} from './exercises';
import {
  answerRight,
  answerWrong,
  createQueue,
  type GeneratedExercise,
  getCards,
  getCurrentCard,
  getProgress,
  type PracticeQueue,
  placeCards,
  restart,
  toCards,
  type WordCandidate,
} from './practiceQueue';

/** How the last drawing of words stands. The round before stays until there are new words. */
type Drawing = { list?: WordUsageLevel; state: 'running' | 'done' | 'noWords' | 'failed' };

/** Fetches exercises for words of a list, goes through them, and reports what was known. */
export function usePractice(firstList: WordUsageLevel | undefined) {
  const user = useAtomValue(userAtom);
  const account = useAtomValue(userAccountAtom);
  const [drawing, setDrawing] = useState<Drawing>({ state: 'running' });
  const [exerciseCards, setExerciseCards] = useState<PracticeQueue>([]);
  const [wrongAnswers, setWrongAnswers] = useState<string[]>([]);
  const lastDrawing = useRef(0);

  const cards = getCards(exerciseCards);
  const currentCard = getCurrentCard(exerciseCards);
  const progress = getProgress(exerciseCards);
  const hasFinished = progress === 1;

  function setStateFromGeneratedExercises(exercises: GeneratedExercise[], words: WordCandidate[]) {
    const added = toCards(words, exercises);
    setExerciseCards((queue) => placeCards(queue, added));
  }

  /** What is missing when the last answer has come will not come, and is waited for no longer. */
  async function splitExerciseGenerationIntoChunks(learner: Learner, words: WordCandidate[]) {
    const ownDrawing = lastDrawing.current;
    const isWanted = () => ownDrawing === lastDrawing.current;
    setExerciseCards(createQueue(words));
    await Promise.all(
      splitIntoChunks(words).map(async (chunk) => {
        const exercises = await generateExercise(learner, chunk);
        if (isWanted()) setStateFromGeneratedExercises(exercises, chunk);
      }),
    );
    if (isWanted()) setExerciseCards(getCards);
  }

  async function practise(list: WordUsageLevel | undefined) {
    if (!list || !account?.mainLanguage) return setDrawing({ state: 'noWords' });
    const learner = { ...account, mainLanguage: account.mainLanguage };
    lastDrawing.current += 1;
    const ownDrawing = lastDrawing.current;
    setDrawing({ list, state: 'running' });
    const words = await generateCandidateWordsFromProgress(learner, list).catch((error) =>
      console.error('The words could not be read:', error),
    );
    if (ownDrawing !== lastDrawing.current) return;
    if (!words?.length) return setDrawing({ list, state: words ? 'noWords' : 'failed' });
    setDrawing({ list, state: 'done' });
    splitExerciseGenerationIntoChunks(learner, words);
  }

  const open = useEffectEvent(() => practise(firstList));
  useEffect(() => {
    open();
    return () => {
      lastDrawing.current += 1;
    };
  }, []);

  /** Nobody waits for it: a report that fails only means that the words are scored as before. */
  const reportKnownWords = useEffectEvent(() => {
    const words = cards
      .filter(({ tryNumber }) => tryNumber === 0)
      .map(({ answer, posTag }) => ({
        word: answer,
        tag: posTag,
        exerciseCountIncrease: 1,
        usedCountIncrease: 0,
        seenCountIncrease: 0,
      }));
    if (!user || !account?.mainLanguage || words.length === 0) return;
    updateWordProgress(account.mainLanguage, words, user).catch((error) =>
      console.error('Failed to update Word Progress', error),
    );
  });
  useEffect(() => {
    if (hasFinished) reportKnownWords();
  }, [hasFinished]);

  const isEmpty = exerciseCards.length === 0;
  return {
    currentCard,
    progress,
    hasFinished,
    isLoading: isEmpty ? drawing.state === 'running' : !currentCard && !hasFinished,
    /** Words for which no exercise could be written count as a failure too. */
    drawing: isEmpty && drawing.state === 'done' ? { ...drawing, state: 'failed' } : drawing,
    count: cards.length,
    /** Exercises whose answer was never wrong. */
    firstTries: cards.filter(({ answer }) => !wrongAnswers.includes(answer)).length,
    onIncorrect: () =>
      currentCard && setWrongAnswers((answers) => [...answers, currentCard.answer]),
    onFlyOut: (isWrong = false) => setExerciseCards(isWrong ? answerWrong : answerRight),
    restart() {
      lastDrawing.current += 1;
      setDrawing({ state: 'done' });
      setExerciseCards(restart);
    },
    retry: () => practise(drawing.list),
    /** Goes on with the words that are being learnt. */
    more: () => practise(WORD_USAGE_LEVEL.LEARNING),
  };
}
