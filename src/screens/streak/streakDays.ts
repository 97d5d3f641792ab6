import type { StreakDotFillType } from '@/core/records/progress';

/** One step of every movement that shows the streak, in milliseconds. */
export const STREAK_DOT_ANIMATION_DURATION = 400;

/** From one streak day to the last day before the next empty one, both ends included. */
export type StreakRange = { start: number; end: number };

/** The parts of a row that belong together. Warm-ups and saved days keep a streak going. */
export function findStreakRanges(
  fillTypes: readonly StreakDotFillType[],
  streakRanges: readonly StreakRange[] = [],
): readonly StreakRange[] {
  if (streakRanges.length > 0) return streakRanges;
  const ranges: StreakRange[] = [];
  let open: StreakRange | undefined;
  fillTypes.forEach((fillType, day) => {
    if (fillType === 'empty') open = undefined;
    else if (open) open.end = day;
    else if (fillType === 'streak') {
      open = { start: day, end: day };
      ranges.push(open);
    }
  });
  return ranges;
}

/** Whether the line between this day and the next one is filled. */
export const indexIsInStreak = (ranges: readonly StreakRange[], day: number) =>
  ranges.some(({ start, end }) => start <= day && day < end);

export const WEEK = 7;

/** Seven days in each group; the last one may have fewer. */
export const streakDotsSplitToWeeks = (days: readonly StreakDotFillType[]) =>
  Array.from({ length: Math.ceil(days.length / WEEK) }, (_, week) =>
    days.slice(week * WEEK, (week + 1) * WEEK),
  );

const weekdays = [
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
] as const;

export type Weekday = (typeof weekdays)[number];

/** The seven weekdays that end with this date. */
export function getWeekdayNamesFromEndDate(endDate: Date): Weekday[] {
  const next = endDate.getDay() + 1;
  return [...weekdays.slice(next), ...weekdays.slice(0, next)];
}
