import type { StreakRecord, UserAccount } from '../accounts/types';
import type { StreakDotFillType } from './types';

const DAY_MS = 24 * 60 * 60 * 1000;

/** "increase" is one more conversation today, "decrease" a day that passes without practice. */
const transitions = {
  increase: { empty: 'warmup', saved: 'warmup', warmup: 'streak', streak: 'streak' },
  decrease: { empty: 'empty', saved: 'empty', warmup: 'saved', streak: 'saved' },
} as const;

export function getNextStreakFillType(
  fillType: StreakDotFillType | undefined,
  direction: 'increase' | 'decrease' = 'increase',
): StreakDotFillType {
  return fillType ? transitions[direction][fillType] : 'empty';
}

/** Elapsed days of 24 hours, but at least one once the calendar shows another day. */
function countDaysSince(lastDate: Date): number {
  const now = new Date();
  const days = Math.floor((now.getTime() - lastDate.getTime()) / DAY_MS);
  return now.toDateString() === lastDate.toDateString() ? days : Math.max(days, 1);
}

type StoredDays = {
  /** The day for which the last fill stands. */
  lastDate: Date | null | undefined;
  /** Oldest first. An unknown stored number has no fill type. */
  fillTypes: (StreakDotFillType | undefined)[];
  totalLength: number;
};

/** The row of days up to today, oldest first, as the stored days have decayed until now. */
export function fillStreaksGivenDate({ lastDate, fillTypes, totalLength }: StoredDays) {
  const days = lastDate ? [...fillTypes] : [];
  const missed = lastDate ? countDaysSince(lastDate) : 0;
  for (let day = 0; day < missed; day += 1) {
    days.push(getNextStreakFillType(days.at(-1), 'decrease'));
  }
  const padding = Array<StreakDotFillType>(Math.max(totalLength - days.length, 0)).fill('empty');
  return [...padding, ...days.slice(Math.max(days.length - totalLength, 0))];
}

/** The streak to keep: its count falls to 0 after two calendar days without practice. */
export function verifyStreak(
  userAccount: UserAccount | null | undefined,
): StreakRecord | undefined {
  const streak = userAccount?.streak;
  if (!streak?.lastUpdated) return streak;
  const cutOff = new Date();
  cutOff.setDate(cutOff.getDate() - 2);
  cutOff.setHours(0, 0, 0, 0);
  return streak.lastUpdated.toMillis() < cutOff.getTime() ? { ...streak, current: 0 } : streak;
}
