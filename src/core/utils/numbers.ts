export const sum = (numbers: readonly number[]) =>
  numbers.reduce((total, number) => total + number, 0);

/** 0 for an empty list. */
export const average = (numbers: readonly number[]) =>
  numbers.length === 0 ? 0 : sum(numbers) / numbers.length;

export const clamp = (value: number, low: number, high: number) =>
  Math.min(Math.max(value, low), high);

export const hasDuplicates = (list: readonly unknown[]) => new Set(list).size < list.length;

/** The elements that the second list has too. */
export const listIntersect = <Item>(first: readonly Item[], second: readonly Item[]) =>
  first.filter((item) => second.includes(item));

/** How many entries at the end hold; a last one that doesn't may be passed over. */
export function countTruesFromEnd(list: readonly unknown[], skipLast = false): number {
  const counted = skipLast && !list.at(-1) ? list.slice(0, -1) : list;
  return counted.length - 1 - counted.findLastIndex((entry) => !entry);
}
