import { helperStyleAt, maxHeightAfterSnap, moveForChoice, snapHeight } from './sheetRules';

const CLOSED = 148;
const MIDDLE = 368;
const TALL = 700;
const windowHeight = 1000;

test.each([
  ['a helper opens it as far as it may go', 'hint', CLOSED, 400, 400, 400],
  ['another helper leaves it where it is', 'feedback', 500, TALL, 500, TALL],
  ['the translator brings it down and keeps it there', 'translate', 500, TALL, MIDDLE, MIDDLE],
  ['after the translator it may grow again', 'hint', MIDDLE, MIDDLE, MIDDLE, TALL],
  ['no helper closes it', undefined, 500, TALL, CLOSED, TALL],
] as const)('%s', (_name, helper, height, maxHeight, target, maxAfter) => {
  const move = moveForChoice(helper, { height, maxHeight, windowHeight });
  expect(move).toEqual({ target, maxHeight: maxAfter });
});

test.each([
  ['flung up from below', 170, -22, -1001, TALL],
  ['flung down from the top', 680, 20, 1001, CLOSED],
  ['in the upper half, rising', 500, -50, -10, TALL],
  ['in the upper half, at rest', 500, -50, 0, MIDDLE],
  ['in the lower half, rising slowly', 200, -52, -1000, CLOSED],
  ['low, but after a long way up', 300, -152, 0, MIDDLE],
  ['high, but after a long way down', 500, 200, 0, CLOSED],
])('where it rests when let go %s', (_name, height, translation, velocity, target) => {
  expect(snapHeight(height, TALL, { translation, velocity })).toBe(target);
});

test('only an open sheet without the translator can be dragged above the middle', () => {
  expect(maxHeightAfterSnap(MIDDLE, 'hint', windowHeight)).toBe(TALL);
  expect(maxHeightAfterSnap(MIDDLE, 'translate', windowHeight)).toBe(MIDDLE);
  expect(maxHeightAfterSnap(CLOSED, 'hint', windowHeight)).toBe(MIDDLE);
  // In a low window, dragging up must not end below the middle.
  expect(maxHeightAfterSnap(MIDDLE, 'hint', 400)).toBe(MIDDLE);
});

test('the helper has no height while closed, and is clear from the middle on', () => {
  expect([CLOSED, 258, TALL].map(helperStyleAt)).toEqual([
    { height: 0, opacity: 0 },
    { height: 100, opacity: 0.5 },
    { height: 542, opacity: 1 },
  ]);
});
