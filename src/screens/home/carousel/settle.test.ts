import { calculateIndex } from './settle';
import { wheelSteps } from './wheelSteps';

const home = { itemWidth: 306, itemCount: 4, threshold: 80, useVelocityForIndex: true };

type Swipe = { at: number; dx: number; vx?: number } & Partial<typeof home>;

test.each<[string, Swipe, number]>([
  ['a tap', { at: 1, dx: 0 }, 1],
  ['a drag to the left that is just too short', { at: 1, dx: -72 }, 1],
  ['the shortest one that counts', { at: 1, dx: -73 }, 2],
  ['a drag to the right that is just too short', { at: 1, dx: 73 }, 1],
  ['the shortest one that counts', { at: 1, dx: 74 }, 0],
  ['a short flick', { at: 0, dx: -20, vx: -2 }, 1],
  ['a flick that is too slow to skip', { at: 0, dx: -20, vx: -1.4 }, 0],
  ['a fast fling', { at: 0, dx: -100, vx: -2.6 }, 3],
  ['a fling back, whatever its speed says in the end', { at: 3, dx: 100, vx: -2 }, 1],
  ['a fling beyond the last item', { at: 3, dx: -200, vx: -5 }, 3],
  ['a fling before the first item', { at: 0, dx: 200, vx: 5 }, 0],
  [
    'a fling where speed does not count',
    { at: 0, dx: -100, vx: -5, useVelocityForIndex: false },
    1,
  ],
  ['a fling with a single item', { at: 0, dx: -300, vx: -3, itemCount: 1 }, 0],
])('%s', (_, { at, dx, vx = 0, ...measures }, expected) => {
  const release = { offset: at * home.itemWidth - dx, dx, vx };
  expect(calculateIndex(release, { ...home, ...measures })).toBe(expected);
});

test('a swipe over a trackpad moves the row once, however long it runs out', () => {
  const stepOf = wheelSteps();
  const steps = (...events: [deltaX: number, timeStamp: number][]) =>
    events.map(([deltaX, timeStamp]) => stepOf({ deltaX, timeStamp }));
  expect(steps([20, 0], [20, 16], [90, 32], [40, 150], [5, 290])).toEqual([0, 1, 0, 0, 0]);
  expect(steps([-100, 600], [-100, 616])).toEqual([-1, 0]);
});
