import { createLoudnessMeter } from './loudnessMeter';

/** Measures every 100 ms; gives the last ring and when the learner counted as done. */
function measure(levels: number[]) {
  const hear = createLoudnessMeter(10);
  const results = levels.map((level, at) => hear(level, at * 100));
  const end = results.findIndex(({ isOver }) => isOver);
  return { ring: results.at(-1)?.ring, endsAt: end < 0 ? undefined : end * 100 };
}

const times = (count: number, level: number) => Array.from({ length: count }, () => level);

test.each([
  ['a muted microphone ends after 3 s, with a ring', times(40, 0), 0.9, 3100],
  ['a quiet room too', times(40, 0.01), 1, 3100],
  [
    'speech goes on until 3 s after it',
    [...times(10, 0.01), ...times(30, 0.2), ...times(35, 0.01)],
    0.925,
    7000,
  ],
  ['a loud voice fills the ring', [...times(10, 0.01), ...times(5, 0.2)], 1.4, undefined],
])('%s', (_, levels, ring, endsAt) => {
  const result = measure(levels);
  expect(result.ring).toBeCloseTo(ring, 2);
  expect(result.endsAt).toBe(endsAt);
});
