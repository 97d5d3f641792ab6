import { numbersToStreakFillType, streakFillTypeToNumber } from '@/core/chat/chatHelpers.ts';
import { MAX_STREAK_BUFFER_LENGTH } from '@/core/config/constants.ts';
import type { StreakRecord } from '@/core/records/account.ts';
import { getNextStreakFillType } from '@/learning/streakRules.ts';

export type StoredStreak = Omit<StreakRecord, 'lastUpdated'> & { lastUpdated?: Date };

const DAY_MS = 24 * 60 * 60 * 1000;

/** One day without practice is bridged: the count lasts until the day after it. */
const LONGEST_GAP = 2;

/** The date on this machine's calendar as a number; the hour and summer time don't count. */
const dayOf = (time: Date): number =>
  Date.UTC(time.getFullYear(), time.getMonth(), time.getDate()) / DAY_MS;

/** The streak after one more conversation: the second one of a day makes it a streak day. */
export function continueStreak(streak: StoredStreak | undefined): StoredStreak {
  const { current = 0, longest = 0, lastUpdated, streakBuffer = [] } = streak ?? {};
  const now = new Date();
  const gap = lastUpdated ? dayOf(now) - dayOf(lastUpdated) : 0;
  const days = numbersToStreakFillType([
    ...Array<number>(MAX_STREAK_BUFFER_LENGTH).fill(streakFillTypeToNumber('empty')),
    ...(lastUpdated ? streakBuffer : []),
  ]);
  for (let day = 0; day < Math.min(gap, MAX_STREAK_BUFFER_LENGTH + 1); day += 1) {
    days.push(getNextStreakFillType(days.at(-1), 'decrease'));
  }
  const before = days.pop();
  const today = getNextStreakFillType(before);
  const kept = gap > LONGEST_GAP ? 0 : current;
  const count = today === 'streak' && before !== 'streak' ? kept + 1 : kept;
  return {
    current: count,
    longest: Math.max(longest, count),
    lastUpdated: now,
    streakBuffer: [...days, today]
      .slice(-MAX_STREAK_BUFFER_LENGTH)
      .map((fill) => streakFillTypeToNumber(fill ?? 'empty')),
  };
}
