import { calculateIndex } from './settle';

const home = { itemWidth: 306, itemCount: 4, threshold: 80, useVelocityForIndex: true };

test.each<[string, { at: number; dx: number; vx?: number }, number, Partial<typeof home>?]>([
  ['a tap', { at: 1, dx: 0 }, 1],
  ['a drag to the left that is just too short', { at: 1, dx: -72 }, 1],
  ['the shortest one that counts', { at: 1, dx: -73 }, 2],
  ['a drag to the right that is just too short', { at: 1, dx: 73 }, 1],
  ['the shortest one that counts', { at: 1, dx: 74 }, 0],
  ['a short flick', { at: 0, dx: -20, vx: -2 }, 1],
  ['a flick that is too slow to skip', { at: 0, dx: -20, vx: -1.4 }, 0],
  ['a fast fling', { at: 0, dx: -100, vx: -2.6 }, 3],
  ['a fling back, whose speed points the other way at the end', { at: 3, dx: 100, vx: -2 }, 1],
  ['a fling beyond the last item', { at: 3, dx: -200, vx: -5 }, 3],
  ['a fling before the first item', { at: 0, dx: 200, vx: 5 }, 0],
  [
    'a fling where speed does not count',
    { at: 0, dx: -100, vx: -5 },
    1,
    { useVelocityForIndex: false },
  ],
  ['a fling with a single item', { at: 0, dx: -300, vx: -3 }, 0, { itemCount: 1 }],
])('%s', (_, { at, dx, vx = 0 }, expected, measures) => {
  const release = { offset: at * home.itemWidth - dx, dx, vx };
  expect(calculateIndex(release, { ...home, ...measures })).toBe(expected);
});
