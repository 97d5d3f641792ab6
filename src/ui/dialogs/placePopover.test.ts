import { placePopover } from './placePopover';

const window = { width: 400, height: 800 };
const popover = { width: 200, height: 100 };

test.each([
  { where: 'below, centred', x: 180, y: 300, side: 'bottom', place: ['bottom', 350, 100] },
  { where: 'above', x: 180, y: 300, side: 'top', place: ['top', 190, 100] },
  {
    where: 'below, for want of room above',
    x: 180,
    y: 20,
    side: 'top',
    place: ['bottom', 70, 100],
  },
  {
    where: 'above, for want of room below',
    x: 180,
    y: 740,
    side: 'bottom',
    place: ['top', 630, 100],
  },
  { where: 'off the left edge', x: 0, y: 300, side: 'bottom', place: ['bottom', 350, 8] },
  { where: 'off the right edge', x: 360, y: 300, side: 'bottom', place: ['bottom', 350, 192] },
] as const)('a popover stands $where', ({ x, y, side, place }) => {
  const anchor = { x, y, width: 40, height: 40 };
  const placed = placePopover({ anchor, popover, window, side, gap: 10 });
  expect([placed.side, placed.top, placed.left]).toEqual(place);
  expect(placed.left + placed.pointAt).toBe(x + 20);
});

test('a popover higher than the window keeps its top in sight', () => {
  const anchor = { x: 0, y: 400, width: 40, height: 40 };
  const high = { width: 200, height: 900 };
  expect(placePopover({ anchor, popover: high, window, side: 'top', gap: 10 }).top).toBe(8);
});
