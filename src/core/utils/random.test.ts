import {
  divideMaxValueMinDistance,
  getRandomInteger,
  getRandomSubarray,
  getWeightedRandomSubarray,
  pickKeyByProbability,
  shuffleArray,
  shuffleSeed,
  splitIntoGroups,
} from './random';

afterEach(() => jest.restoreAllMocks());

/** How often each result comes up in so many tries. */
function tally(tries: number, draw: () => unknown): Record<string, number> {
  const counts: Record<string, number> = {};
  for (let at = 0; at < tries; at++) {
    const result = JSON.stringify(draw());
    counts[result] = (counts[result] ?? 0) + 1;
  }
  return counts;
}

describe('a sample', () => {
  test('holds each element at most once and any equally often', () => {
    const counts = tally(6000, () => getRandomSubarray(['a', 'b', 'c'], 2));
    expect(Object.keys(counts)).toHaveLength(6);
    for (const count of Object.values(counts)) expect(count).toBeGreaterThan(800);
  });

  test('leaves out what it should, and may keep the order', () => {
    const draw = () => getRandomSubarray([1, 2, 3, 4, 5], 3, [2], true);
    expect(Object.keys(tally(500, draw)).sort()).toEqual([
      '[1,3,4]',
      '[1,3,5]',
      '[1,4,5]',
      '[3,4,5]',
    ]);
    expect(getRandomSubarray([1, 2], 0)).toEqual([]);
  });

  test('that asks for too much is the first element', () => {
    const warning = jest.spyOn(console, 'warn').mockImplementation();
    expect(getRandomSubarray(['a', 'b'], 3)).toEqual(['a']);
    expect(getRandomSubarray(['a', 'b'], 1, ['a', 'b'])).toEqual(['a']);
    expect(getRandomSubarray([], 1)).toEqual([]);
    expect(warning).toHaveBeenCalledWith('getRandom: more elements taken than available');
  });
});

describe('a weighted sample', () => {
  test('prefers what weighs more, and takes the weightless last', () => {
    const counts = tally(6000, () => getWeightedRandomSubarray(['a', 'b', 'c'], [0, 5, 1], 3));
    expect(Object.keys(counts).sort()).toEqual(['["b","c","a"]', '["c","b","a"]']);
    expect(counts['["b","c","a"]']).toBeGreaterThan(4800);
    expect(counts['["b","c","a"]']).toBeLessThan(5200);
  });

  test('repeats the first item when nothing has a weight left', () => {
    expect(getWeightedRandomSubarray(['a', 'b'], [0, 0], 2)).toEqual(['a', 'a']);
    const counts = tally(200, () => getWeightedRandomSubarray(['a', 'b'], [1, 1], 3));
    expect(Object.keys(counts).sort()).toEqual(['["a","b","a"]', '["b","a","a"]']);
  });

  test('by keys of a record', () => {
    expect(pickKeyByProbability({ a: 1, b: 2 }, 2)).toEqual(['a', 'b']);
    const counts = tally(3000, () =>
      pickKeyByProbability({ a: { weight: 1 }, b: { weight: 3 }, c: { weight: 0 } }, 1, 'weight'),
    );
    expect(counts['["b"]']).toBeGreaterThan(2100);
    expect(pickKeyByProbability({ a: 0, b: 0, c: 0 }, 2)).toEqual(['a', 'b']);
    expect(() => pickKeyByProbability({ a: {} }, 1)).toThrow('Specify a identifier');
    expect(() => pickKeyByProbability({ a: {} }, 1, 'weight')).toThrow(TypeError);
  });
});

test.each([
  [0, []],
  [1, [1]],
  [2, [1, 1]],
  [3, [1, 1, 1]],
  [4, [2, 2]],
  [5, [2, 3]],
  [6, [2, 2, 2]],
  [7, [3, 4]],
  [8, [3, 5]],
  [10, [4, 6]],
  [100, [33, 33, 34]],
])('%d in thirds are %j', (count, groups) => expect(splitIntoGroups(count, 0.33)).toEqual(groups));

test('a whole number in nearly equal parts', () => {
  expect(divideMaxValueMinDistance(7, 3)).toEqual([2, 2, 3]);
  expect(divideMaxValueMinDistance(6, 3)).toEqual([2, 2, 2]);
  expect(() => divideMaxValueMinDistance(2, 3)).toThrow('dividend is smaller than divisor');
});

test('shuffling happens in place and reaches every order', () => {
  const list = [1, 2, 3];
  expect(shuffleArray(list)).toBe(list);
  expect(Object.keys(tally(500, () => shuffleArray([1, 2, 3])))).toHaveLength(6);
  expect(shuffleSeed([1, 2, 3, 4, 5], 7)).toEqual(shuffleSeed([1, 2, 3, 4, 5], 7));
  expect([...shuffleSeed([1, 2, 3, 4, 5], 7)].sort()).toEqual([1, 2, 3, 4, 5]);
});

test('whole numbers stay below the upper bound', () => {
  const counts = tally(300, () => getRandomInteger(2, 5));
  expect(Object.keys(counts).sort()).toEqual(['2', '3', '4']);
});
