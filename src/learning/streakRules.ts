import { numbersToStreakFillType } from '@/core/chat/chatHelpers';
import type { StreakRecord, UserAccount } from '@/core/records/account';
import type { StreakDotFillType } from '@/core/records/progress';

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
function countDaysSince(lastDate: Date, now: Date): number {
  const days = Math.floor((now.getTime() - lastDate.getTime()) / DAY_MS);
  return now.toDateString() === lastDate.toDateString() ? days : Math.max(days, 1);
}

type StoredDays = {
  /** The day for which the last fill stands. */
  lastDate: Date | null | undefined;
  /** Oldest first. An unknown stored number has no fill type. */
  fillTypes: (StreakDotFillType | undefined)[];
  totalLength: number;
  /** The day at which the row ends. */
  today?: Date;
};

/** The row of days up to today, oldest first, as the stored days have decayed until now. */
export function fillStreaksGivenDate({
  lastDate,
  fillTypes,
  totalLength,
  today = new Date(),
}: StoredDays) {
  const days = lastDate ? [...fillTypes] : [];
  const missed = lastDate ? countDaysSince(lastDate, today) : 0;
  for (let day = 0; day < missed; day += 1) {
    days.push(getNextStreakFillType(days.at(-1), 'decrease'));
  }
  const padding = Array<StreakDotFillType>(Math.max(totalLength - days.length, 0)).fill('empty');
  return [...padding, ...days.slice(Math.max(days.length - totalLength, 0))];
}

/** The same row for a learner's record. A stored day that can't be read counts as empty. */
export function getStreakRow(
  streak: StreakRecord | undefined,
  totalLength: number,
  today?: Date,
): StreakDotFillType[] {
  const days = fillStreaksGivenDate({
    lastDate: streak?.lastUpdated?.toDate(),
    fillTypes: numbersToStreakFillType(streak?.streakBuffer ?? []),
    totalLength,
    today,
  });
  return days.map((day) => day ?? 'empty');
}

/** How many days the streak has without today, whether or not the backend has counted today yet. */
export function getStreakBeforeToday(userAccount: UserAccount | null | undefined) {
  const current = verifyStreak(userAccount)?.current ?? 0;
  const isTodayCounted = getStreakRow(userAccount?.streak, 1)[0] === 'streak';
  return isTodayCounted ? Math.max(current - 1, 0) : current;
}

/** The streak to keep: its count falls to 0 after two calendar days without practice. */
export function verifyStreak(
  userAccount: UserAccount | null | undefined,
  today = new Date(),
): StreakRecord | undefined {
  const streak = userAccount?.streak;
  if (!streak?.lastUpdated) return streak;
  const cutOff = new Date(today);
  cutOff.setDate(cutOff.getDate() - 2);
  cutOff.setHours(0, 0, 0, 0);
  return streak.lastUpdated.toMillis() < cutOff.getTime() ? { ...streak, current: 0 } : streak;
}
