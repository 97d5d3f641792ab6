import { getCompletion, isJustComplete } from './completion';

test.each([
  ['a new chat', { sentBefore: 0, required: 5 }, [0.2, 0.4, 0.6, 0.8, 1, 1, 1], [5]],
  [
    'one that is continued in the middle',
    { sentBefore: 3, required: 5 },
    [0.2, 0.4, 0.6, 0.8, 1, 1, 1, 1],
    [5],
  ],
  [
    'one that is continued after its end',
    { sentBefore: 5, required: 5 },
    [0.2, 0.4, 0.6, 0.8, 0, 0.2, 0.4, 0.6, 0.8, 1],
    [10],
  ],
])('%s fills up message by message and ends once each time', (_, chat, shares, ends) => {
  const counts = shares.map((_share, place) => ({ ...chat, sent: place + 1 }));
  expect(counts.map(getCompletion)).toEqual(shares);
  expect(counts.filter(isJustComplete).map(({ sent }) => sent)).toEqual(ends);
});
