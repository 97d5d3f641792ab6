import { placeWordPopover } from './placeWordPopover';

test.each([
  ['begins at its word', 20, 200, { left: 20, reachesRight: true }],
  ['ends at a word near the right edge', 300, 200, { left: 100, pointAt: 200 }],
  ['points at its word when neither side has room', 150, 300, { left: 4, pointAt: 150 }],
])('the card %s', (_, x, width, expected) => {
  const word = { x, y: 200, width: 40, height: 20 };
  const place = placeWordPopover({ word, card: { width, height: 52 }, containerWidth: 390 });
  expect(place).toMatchObject(expected);
});
