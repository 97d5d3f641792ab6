import type { StreakDotFillType } from '@/core/records/progress';
import { getStreakTypeFromFillTypes } from './postChatStreakState';
import { findStreakRanges, getWeekdayNamesFromEndDate, indexIsInStreak } from './streakDays';

type Days = StreakDotFillType[];

test.each<[Days, [number, number][], number[]]>([
  [[], [], []],
  [['saved', 'warmup'], [], []],
  [['empty', 'streak', 'streak', 'saved', 'streak', 'empty', 'warmup'], [[1, 4]], [1, 2, 3]],
  [['warmup', 'streak'], [[1, 1]], []],
  [
    ['streak', 'empty', 'streak'],
    [
      [0, 0],
      [2, 2],
    ],
    [],
  ],
])('the streaks in %j and the lines that are filled', (days, expected, lines) => {
  const ranges = findStreakRanges(days);
  expect(ranges.map(({ start, end }) => [start, end])).toEqual(expected);
  expect([...days.keys()].filter((day) => indexIsInStreak(ranges, day))).toEqual(lines);
});

test('a row ends with the weekday of its last date', () => {
  const wednesday = new Date('2024-05-08T00:10');
  const names = getWeekdayNamesFromEndDate(wednesday).map((name) => name.slice(0, 2));
  expect(names.join(' ')).toBe('th fr sa su mo tu we');
  expect(getWeekdayNamesFromEndDate(new Date('2024-05-11T23:50')).at(-1)).toBe('saturday');
});

test.each<[Days, StreakDotFillType, string]>([
  [['streak', 'empty'], 'empty', 'nothingWarmup'],
  [['empty'], 'warmup', 'nothingStreak'],
  [['streak'], 'saved', 'streakWarmup'],
  [['saved'], 'empty', 'streakWarmup'],
  [['empty', 'warmup'], 'warmup', 'streakStreak'],
  [[], 'empty', 'nothingWarmup'],
  [['empty'], 'streak', 'nothingStreak'],
])('days %j, today %s: %s', (pastDays, today, change) => {
  expect(getStreakTypeFromFillTypes(pastDays, today)).toBe(change);
});
