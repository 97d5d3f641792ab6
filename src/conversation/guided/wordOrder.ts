import { shuffleArray } from '@/core/utils/random';

/** The words of an exercise: those that the learner has put in a row, and those still to be had. */
export type WordOrder = { row: string[]; pool: string[] };

export const dealWords = (sentence: string[], extraWords: string[]): WordOrder => ({
  row: [],
  pool: shuffleArray([...extraWords, ...sentence]),
});

const without = (words: string[], place: number) => words.filter((_, other) => other !== place);

export const removeFirstInstance = (words: string[], word: string): string[] =>
  without(words, words.indexOf(word));

export const selectWord = ({ row, pool }: WordOrder, place: number): WordOrder => ({
  row: [...row, ...pool.slice(place, place + 1)],
  pool: without(pool, place),
});

export const deselectWord = ({ row, pool }: WordOrder, place: number): WordOrder => ({
  row: without(row, place),
  pool: [...pool, ...row.slice(place, place + 1)],
});

/** Capitals and marks count; where a word ends doesn't. */
export const spells = (row: string[], sentence: string): boolean =>
  row.join('').replace(/\s/g, '') === sentence.replace(/\s/g, '');

/** Keeps the beginning that is right, puts the rest back and adds the next word, if there is one. */
export function giveHint(order: WordOrder, sentence: string[]): WordOrder {
  const firstWrong = order.row.findIndex((word, place) => word !== sentence[place]);
  const rightCount = firstWrong < 0 ? order.row.length : firstWrong;
  const next = sentence[rightCount];
  if (firstWrong < 0 && next === undefined) return order;

  const row = order.row.slice(0, rightCount);
  const pool = [...order.pool, ...order.row.slice(rightCount)];
  if (next === undefined) return { row, pool };
  return { row: [...row, next], pool: removeFirstInstance(pool, next) };
}
