/** A whole number from `low` up to, but not including, `high`. */
export const getRandomInteger = (low: number, high: number) =>
  Math.floor(Math.random() * (high - low)) + low;

export const getRandomFloat = (low: number, high: number) => Math.random() * (high - low) + low;

/** Shuffles the list in place. */
export function shuffleArray<Item>(list: Item[]): Item[] {
  for (let last = list.length - 1; last > 0; last--) {
    swap(list, last, getRandomInteger(0, last + 1));
  }
  return list;
}

function swap<Item>(list: Item[], a: number, b: number) {
  const item = list[a] as Item;
  list[a] = list[b] as Item;
  list[b] = item;
}

/**
 * Draws `count` elements at random, none twice. When there are too few, the list's first element
 * is all that comes back.
 */
export function getRandomSubarray<Item>(
  list: readonly Item[],
  count = 1,
  leftOut: readonly Item[] = [],
  keepOrder = false,
): Item[] {
  const pool = list.filter((item) => !leftOut.includes(item));
  if (count > pool.length) {
    console.warn('getRandom: more elements taken than available');
    return list.slice(0, 1);
  }

  // A shuffle that stops early. Only the places that changed are held, so the pool isn't copied.
  const moved = new Map<number, number>();
  const drawn: Item[] = new Array(count);
  for (let at = count - 1, left = pool.length; at >= 0; at--) {
    const place = Math.floor(Math.random() * left);
    drawn[at] = pool[moved.get(place) ?? place] as Item;
    left--;
    moved.set(place, moved.get(left) ?? left);
  }
  return keepOrder ? drawn.sort((a, b) => list.indexOf(a) - list.indexOf(b)) : drawn;
}

/**
 * Draws `count` items, the heavier ones more likely. Weights lie in a tree whose nodes hold the sums
 * below them, so a draw takes as many steps as the tree has levels.
 */
export function getWeightedRandomSubarray<Item>(
  items: readonly Item[],
  weights: readonly number[],
  count: number,
): Item[] {
  const size = 2 ** Math.ceil(Math.log2(Math.max(weights.length, 1)));
  const tree: number[] = new Array(2 * size).fill(0);
  const weightOf = (node: number) => tree[node] ?? 0;
  const sumUp = (node: number) => {
    tree[node] = weightOf(2 * node) + weightOf(2 * node + 1);
  };
  weights.forEach((weight, at) => {
    tree[size + at] = weight;
  });
  for (let node = size - 1; node >= 1; node--) sumUp(node);

  function draw(): Item {
    let rest = Math.random() * weightOf(1);
    let node = 1;
    while (node < size) {
      node *= 2;
      if (rest > weightOf(node)) rest -= weightOf(node++);
    }
    const item = items[node - size] as Item;
    tree[node] = 0;
    for (let parent = node >> 1; parent >= 1; parent >>= 1) sumUp(parent);
    return item;
  }
  return Array.from({ length: count }, draw);
}

/** Splits a count into groups of about this fraction of it; the last one takes what is left over. */
export function splitIntoGroups(count: number, fraction: number): number[] {
  if (count === 0) return [];
  const size = Math.ceil(fraction * count);
  const groups: number[] = new Array(Math.floor(count / size)).fill(size);
  groups[groups.length - 1] = size + (count % size);
  return groups;
}

/** Parts of a whole number that differ by at most one, the larger ones last. */
export function divideMaxValueMinDistance(total: number, parts: number): number[] {
  if (total < parts) throw new Error('dividend is smaller than divisor');
  const larger = total % parts;
  return Array.from(
    { length: parts },
    (_, at) => Math.floor(total / parts) + (at >= parts - larger ? 1 : 0),
  );
}

/** Shuffles in place, the same way for the same seed. */
export function shuffleSeed<Item>(list: Item[], seed: number): Item[] {
  for (let left = list.length; left > 0; left--, seed++) {
    const wave = Math.sin(seed) * 10000;
    swap(list, left - 1, Math.floor((wave - Math.floor(wave)) * left));
  }
  return list;
}

type Weights = Record<string, number | Record<string, unknown>>;

/** Draws keys, the heavier ones more likely. The weights are the values or a field of them. */
export function pickKeyByProbability(record: Weights, count: number, field?: string): string[] {
  const weightOf = (value: Weights[string]) =>
    Number(field && typeof value === 'object' ? value[field] : value);
  const first = Object.values(record)[0];
  if (typeof first === 'object') {
    if (!field) throw new Error('Specify a identifier for the probability');
    if (typeof first[field] !== 'number') throw new TypeError('propIdentifier is not a number');
  }

  const left = new Map(Object.entries(record).map(([key, value]) => [key, weightOf(value)]));
  if (count >= left.size) return [...left.keys()];

  const picked: string[] = [];
  while (picked.length < count) {
    let rest = Math.random() * [...left.values()].reduce((total, weight) => total + weight, 0);
    for (const [key, weight] of left) {
      rest -= weight;
      if (rest > 0) continue;
      picked.push(key);
      left.delete(key);
      break;
    }
  }
  return picked;
}
