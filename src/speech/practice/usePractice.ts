import { useAtomValue } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import { WORD_USAGE_LEVEL, type WordUsageLevel } from '@/core/config/constants';
import { userAccountAtom } from '@/core/state/appAtoms';
import { updateWordProgress } from '@/learning/vocabulary';
import {
  generateCandidateWordsFromProgress,
  generateExercise,
  splitExerciseGenerationIntoChunks,
} from './exercises';
import {
  addExercises,
  answerRight,
  answerWrong,
  emptyQueue,
  getCurrentCard,
  isFinished,
  restart,
  type WordCandidate,
} from './practiceQueue';

/** Fetches exercises for words of a list, goes through them, and reports what was known. */
export function usePractice(list: WordUsageLevel) {
  const account = useAtomValue(userAccountAtom);
  const [state, setState] = useState<'choosing' | 'practising' | 'noWords' | 'failed'>('choosing');
  const [queue, setQueue] = useState(emptyQueue);
  const [wrongAnswers, setWrongAnswers] = useState<string[]>([]);
  const round = useRef(0);
  const unreported = useRef<WordCandidate[]>([]);

  const currentCard = getCurrentCard(queue);
  const hasFinished = isFinished(queue);
  const hasNoCards = state === 'practising' && queue.awaited === 0 && queue.cards.length === 0;

  /** Draws from the first choice or, where that has no words, from the list that was opened. */
  async function practise(firstChoice = list) {
    round.current += 1;
    const ownRound = round.current;
    const isWanted = () => ownRound === round.current;
    if (!account?.mainLanguage) return setState('noWords');
    const learner = { ...account, mainLanguage: account.mainLanguage };
    setState('choosing');
    setQueue(emptyQueue);
    try {
      let words = await generateCandidateWordsFromProgress(learner, firstChoice);
      if (words.length === 0 && firstChoice !== list) {
        words = await generateCandidateWordsFromProgress(learner, list);
      }
      if (!isWanted()) return;
      setState(words.length > 0 ? 'practising' : 'noWords');
      setQueue({ cards: [], awaited: words.length });
      for (const chunk of splitExerciseGenerationIntoChunks(words)) {
        generateExercise(learner, chunk).then((exercises) => {
          if (isWanted()) setQueue((last) => addExercises(last, chunk, exercises));
        });
      }
    } catch (error) {
      console.error('The words could not be read:', error);
      if (isWanted()) setState('failed');
    }
  }

  /** Nobody waits for it: a report that fails only means that the words are scored as before. */
  function reportKnownWords() {
    const words = unreported.current.map(({ textLearn, tag }) => ({
      word: textLearn,
      tag,
      exerciseCountIncrease: 1,
      usedCountIncrease: 0,
      seenCountIncrease: 0,
    }));
    unreported.current = [];
    if (!account?.mainLanguage || words.length === 0) return;
    updateWordProgress(account.mainLanguage, words).catch((error) =>
      console.error('Failed to update Word Progress', error),
    );
  }

  useEffect(() => {
    practise();
    return () => {
      round.current += 1;
      reportKnownWords();
    };
  }, []);

  useEffect(() => {
    if (hasFinished) reportKnownWords();
  }, [hasFinished]);

  return {
    queue,
    currentCard,
    hasFinished,
    isLoading: state === 'choosing' || (!currentCard && queue.awaited > 0),
    state: hasNoCards ? 'failed' : state,
    /** Exercises whose answer was never wrong. */
    firstTries: queue.cards.filter(({ answer }) => !wrongAnswers.includes(answer)).length,
    onIncorrect: () =>
      currentCard && setWrongAnswers((answers) => [...answers, currentCard.answer]),
    onFlyOut(isWrong = false) {
      if (!isWrong && currentCard?.tryNumber === 0) unreported.current.push(currentCard.word);
      setQueue(isWrong ? answerWrong : answerRight);
    },
    restart: () => setQueue(restart),
    retry: () => practise(),
    /** Goes on with the words that are being learnt. */
    more: () => practise(WORD_USAGE_LEVEL.LEARNING),
  };
}
