import { shuffleArray } from '@/core/utils/random';
import { GAP } from './gaps';

/** A word of the learner's vocabulary that is to be practised. */
export type WordCandidate = { textLearn: string; tag: string };

/** What the language model writes for a word. */
export type GeneratedExercise = {
  sentence: string;
  answer: string;
  incorrectOptions: string[];
  /** Of the whole sentence. */
  sentenceTranslationComplete: string;
};

type ExerciseCard = GeneratedExercise & {
  word: WordCandidate;
  options: string[];
  /** How often it was answered wrong. */
  tryNumber: number;
  /** Answered right. */
  wasShown: boolean;
};

export type PracticeQueue = {
  cards: ExerciseCard[];
  /** Words whose exercise is still being written. */
  awaited: number;
};

export const emptyQueue: PracticeQueue = { cards: [], awaited: 0 };

const MOST_OPTIONS = 3;

/** The exercise that the learner sees. */
export const getCurrentCard = ({ cards }: PracticeQueue) => cards.find((card) => !card.wasShown);

export const isFinished = ({ cards, awaited }: PracticeQueue) =>
  awaited === 0 && cards.length > 0 && cards.every((card) => card.wasShown);

export function getProgress({ cards, awaited }: PracticeQueue): number {
  return cards.filter((card) => card.wasShown).length / Math.max(cards.length + awaited, 1);
}

/**
 * Takes in what was written for these words. The new cards come after the one on the screen, which
 * must not change under the learner's finger, and before those that return after a mistake.
 */
export function addExercises(
  { cards, awaited }: PracticeQueue,
  words: WordCandidate[],
  exercises: GeneratedExercise[],
): PracticeQueue {
  const added = pairWithWords(words, exercises).filter(isUsable).slice(0, words.length);
  const current = cards.findIndex((card) => !card.wasShown);
  const place = current === -1 ? cards.length : current + 1;
  return {
    cards: [...cards.slice(0, place), ...added, ...cards.slice(place)],
    awaited: awaited - words.length,
  };
}

/** The answer tells the word. Where its form has changed, the place does, unless some are missing. */
function pairWithWords(words: WordCandidate[], exercises: GeneratedExercise[]): ExerciseCard[] {
  const isComplete = exercises.length === words.length;
  return exercises.map((exercise, place) => {
    const { answer } = exercise;
    const word =
      words.find(({ textLearn }) => textLearn.toLowerCase() === answer.toLowerCase()) ??
      (isComplete ? words[place] : undefined);
    return toCard(exercise, word ?? { textLearn: answer, tag: '' });
  });
}

const toCard = (exercise: GeneratedExercise, word: WordCandidate): ExerciseCard => ({
  ...exercise,
  word,
  options: shuffleArray([exercise.answer, ...exercise.incorrectOptions].slice(0, MOST_OPTIONS)),
  tryNumber: 0,
  wasShown: false,
});

const isUsable = ({ sentence, answer, incorrectOptions }: GeneratedExercise) =>
  sentence.split(GAP).length === 2 && !incorrectOptions.includes(answer);

export function answerRight(queue: PracticeQueue): PracticeQueue {
  const current = getCurrentCard(queue);
  const cards = queue.cards.map((card) => (card === current ? { ...card, wasShown: true } : card));
  return { ...queue, cards };
}

/** The exercise comes again at the end. */
export function answerWrong(queue: PracticeQueue): PracticeQueue {
  const current = getCurrentCard(queue);
  if (!current) return queue;
  const others = queue.cards.filter((card) => card !== current);
  return { ...queue, cards: [...others, { ...current, tryNumber: current.tryNumber + 1 }] };
}

/** The same exercises once more, in another order. */
export const restart = ({ cards, awaited }: PracticeQueue): PracticeQueue => ({
  cards: shuffleArray(cards.map((card) => ({ ...card, tryNumber: 0, wasShown: false }))),
  awaited,
});
