import { joinLine, type WindowLine } from './windowLine';

function openWindow(line: WindowLine) {
  let isVisible = false;
  const turn = joinLine(line, (isVisibleNow) => {
    isVisible = isVisibleNow;
  });
  turn.want(true);
  return { ...turn, isVisible: () => isVisible };
}

const pass = (milliseconds: number) => jest.advanceTimersByTime(milliseconds);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each(['fades', 'fades and never says so', 'is unmounted'])(
  'the next window comes when the last one %s',
  (end) => {
    const line: WindowLine = [];
    const last = openWindow(line);
    last.hasCome();
    const cancelled = openWindow(line);
    const next = openWindow(line);
    cancelled.want(false);
    pass(60_000);
    expect([last.isVisible(), next.isVisible()]).toEqual([true, false]);

    if (end === 'is unmounted') last.leave();
    else last.want(false);
    expect([last.isVisible(), next.isVisible()]).toEqual([false, false]);
    if (end === 'fades') last.hasGone();
    else pass(end === 'is unmounted' ? 1000 : 15_000);
    expect([cancelled.isVisible(), next.isVisible()]).toEqual([false, true]);
  },
);

test('a window goes only once it has come, and comes back only once it has gone, however slowly', () => {
  const window = openWindow([]);
  window.hasBegun();
  window.want(false);
  pass(5000);
  expect(window.isVisible()).toBe(true);
  window.hasCome();
  expect(window.isVisible()).toBe(false);
  window.want(true);
  pass(5000);
  expect(window.isVisible()).toBe(false);
  window.hasGone();
  expect(window.isVisible()).toBe(true);
});

test('a window that never says that it has come can be closed all the same', () => {
  const window = openWindow([]);
  window.hasBegun();
  pass(15_000);
  expect(window.isVisible()).toBe(true);
  window.want(false);
  expect(window.isVisible()).toBe(false);
});

test('a refused window lets the others go first, and asks again', () => {
  const line: WindowLine = [];
  const refused = openWindow(line);
  const other = openWindow(line);
  pass(2500);
  expect([refused.isVisible(), other.isVisible()]).toEqual([false, true]);
  other.hasCome();
  other.want(false);
  other.hasGone();
  expect(refused.isVisible()).toBe(true);
  refused.hasCome();
  pass(60_000);
  expect(refused.isVisible()).toBe(true);
});
