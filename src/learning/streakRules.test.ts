import type { UserAccount } from '@/core/records/account';
import type { StreakDotFillType } from '@/core/records/progress';
import {
  fillStreaksGivenDate,
  getNextStreakFillType,
  getStreakBeforeToday,
  verifyStreak,
} from './streakRules';

type Fill = StreakDotFillType | undefined;

const setNow = (now: string) => jest.useFakeTimers({ now: new Date(now) });

afterEach(() => jest.useRealTimers());

test.each<[Fill, Fill, Fill]>([
  ['empty', 'warmup', 'empty'],
  ['saved', 'warmup', 'empty'],
  ['warmup', 'streak', 'saved'],
  ['streak', 'streak', 'saved'],
  [undefined, 'empty', 'empty'],
])('after %s: %s with another conversation, %s after a day without', (from, more, without) => {
  expect(getNextStreakFillType(from)).toBe(more);
  expect(getNextStreakFillType(from, 'decrease')).toBe(without);
});

test.each<[string, { last?: string; now?: string; days: Fill[]; length?: number; row: Fill[] }]>([
  ['never practised', { days: ['streak'], row: ['empty', 'empty', 'empty', 'empty'] }],
  [
    'two hours ago',
    {
      last: '2024-05-10T10:00',
      days: ['streak', 'streak', 'warmup'],
      row: ['empty', 'streak', 'streak', 'warmup'],
    },
  ],
  [
    'two hours ago, but yesterday',
    {
      last: '2024-05-09T23:00',
      now: '2024-05-10T01:00',
      days: ['streak'],
      length: 2,
      row: ['streak', 'saved'],
    },
  ],
  [
    '26 hours ago across two midnights',
    {
      last: '2024-05-08T23:00',
      now: '2024-05-10T01:00',
      days: ['warmup'],
      length: 2,
      row: ['warmup', 'saved'],
    },
  ],
  [
    '51 hours ago',
    {
      last: '2024-05-08T09:00',
      days: ['streak', 'streak', 'warmup'],
      length: 7,
      row: ['empty', 'empty', 'streak', 'streak', 'warmup', 'saved', 'empty'],
    },
  ],
  [
    'more days than the row shows',
    {
      last: '2024-05-10T10:00',
      days: ['warmup', 'saved', 'streak'],
      length: 2,
      row: ['saved', 'streak'],
    },
  ],
  [
    'a day without a known fill',
    { last: '2024-05-09T10:00', days: [undefined], length: 2, row: [undefined, 'empty'] },
  ],
  [
    'a clock that runs behind',
    { last: '2024-05-10T14:00', days: ['streak'], length: 1, row: ['streak'] },
  ],
])('the row of days: %s', (_case, { last, now = '2024-05-10T12:00', days, length = 4, row }) => {
  setNow(now);
  const lastDate = last ? new Date(last) : undefined;
  expect(fillStreaksGivenDate({ lastDate, fillTypes: days, totalLength: length })).toEqual(row);
});

test('the count lapses with the start of the third day', () => {
  setNow('2024-03-01T18:30');
  const account = (lastUpdated: Date) =>
    ({
      streak: { current: 5, longest: 9, lastUpdated: { toMillis: () => lastUpdated.getTime() } },
    }) as UserAccount;
  const cutOff = new Date('2024-02-28T00:00');
  const kept = account(cutOff);
  const lapsed = account(new Date(cutOff.getTime() - 1));
  expect(verifyStreak(kept)).toBe(kept.streak);
  expect(verifyStreak(lapsed)).toEqual({ ...lapsed.streak, current: 0 });
  expect(lapsed.streak?.current).toBe(5);
  expect([verifyStreak(null), verifyStreak({} as UserAccount)]).toEqual([undefined, undefined]);
});

test.each<[string, string, number[], number, number]>([
  ['today is counted already', '2024-05-10T11:00', [3, 3], 5, 4],
  ['today is still a warm-up', '2024-05-10T11:00', [3, 2], 5, 5],
  ['the backend is late', '2024-05-09T20:00', [3, 3], 5, 5],
  ['the streak has lapsed since', '2024-05-07T20:00', [3, 3], 5, 0],
])('the days before today: %s', (_case, lastUpdated, streakBuffer, current, withoutToday) => {
  setNow('2024-05-10T12:00');
  const date = new Date(lastUpdated);
  const time = { toDate: () => date, toMillis: () => date.getTime() };
  const account = { streak: { current, longest: 9, lastUpdated: time, streakBuffer } };
  const count = getStreakBeforeToday(account as unknown as UserAccount);
  expect(count).toBe(withoutToday);
});
