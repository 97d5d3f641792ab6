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
  type: 'exercise';
  options: string[];
  sentenceTranslation: string;
  /** The part of speech of the word that it was asked for. */
  posTag: string;
  /** How often it was answered wrong. */
  tryNumber: number;
  /** Answered right. */
  wasShown: boolean;
};

/** The exercises in their order. One that is still being written has a placeholder. */
export type PracticeQueue = (ExerciseCard | { type: 'loading' })[];

type Entry = PracticeQueue[number];

const MOST_OPTIONS = 3;

const isCard = (entry: Entry): entry is ExerciseCard => entry.type === 'exercise';

export const createQueue = (words: WordCandidate[]): PracticeQueue =>
  words.map(() => ({ type: 'loading' }));

export const getCards = (queue: PracticeQueue) => queue.filter(isCard);

/** The exercise that the learner sees. */
export const getCurrentCard = (queue: PracticeQueue) =>
  getCards(queue).find((card) => !card.wasShown);

/** From 0 to 1, which means finished. */
export const getProgress = (queue: PracticeQueue) =>
  getCards(queue).filter((card) => card.wasShown).length / Math.max(queue.length, 1);

/** The exercises that can be used, each with the part of speech of its word. */
export function toCards(words: WordCandidate[], exercises: GeneratedExercise[]): ExerciseCard[] {
  // The answer tells the word. Where its form has changed, the place does, unless some are missing.
  const findWord = ({ answer }: GeneratedExercise, place: number) =>
    words.find(({ textLearn }) => textLearn.toLowerCase() === answer.toLowerCase()) ??
    (exercises.length === words.length ? words[place] : undefined);
  return exercises
    .map((exercise, place) => toCard(exercise, findWord(exercise, place)?.tag ?? ''))
    .filter(isUsable);
}

const toCard = (exercise: GeneratedExercise, posTag: string): ExerciseCard => ({
  ...exercise,
  type: 'exercise',
  options: shuffleArray([exercise.answer, ...exercise.incorrectOptions].slice(0, MOST_OPTIONS)),
  sentenceTranslation: exercise.sentenceTranslationComplete,
  posTag,
  tryNumber: 0,
  wasShown: false,
});

const isUsable = ({ sentence, answer, incorrectOptions }: GeneratedExercise) =>
  sentence.split(GAP).length === 2 && !incorrectOptions.includes(answer);

/** New cards take the first placeholders. The card on the screen stays there, ahead of them all. */
export function placeCards(queue: PracticeQueue, cards: ExerciseCard[]): PracticeQueue {
  const left = [...cards];
  const filled = queue.map((entry) => (isCard(entry) ? entry : (left.shift() ?? entry)));
  if (left.length > 0) {
    console.warn(
      'The amount of fetched exercises is larger than the amount of loading elements in the exerciseCards array => slicing to fit',
    );
  }
  const current = getCurrentCard(queue);
  if (!current || current === getCurrentCard(filled)) return filled;
  const others = filled.filter((entry) => entry !== current);
  const place = queue.findIndex((entry) => !isCard(entry));
  return [...others.slice(0, place), current, ...others.slice(place)];
}

export function answerRight(queue: PracticeQueue): PracticeQueue {
  const current = getCurrentCard(queue);
  return queue.map((entry) => (entry === current ? { ...current, wasShown: true } : entry));
}

/** The exercise comes again at the end. */
export function answerWrong(queue: PracticeQueue): PracticeQueue {
  const current = getCurrentCard(queue);
  if (!current) return queue;
  const others = queue.filter((entry) => entry !== current);
  return [...others, { ...current, tryNumber: current.tryNumber + 1 }];
}

/** The same exercises once more, in another order. */
export const restart = (queue: PracticeQueue): PracticeQueue =>
  shuffleArray(getCards(queue).map((card) => ({ ...card, tryNumber: 0, wasShown: false })));
