import { numbersToStreakFillType, streakFillTypeToNumber } from '@/core/chat/chatHelpers.ts';
import { MAX_STREAK_BUFFER_LENGTH } from '@/core/config/constants.ts';
import type { StreakRecord, UserAccount } from '@/core/records/account.ts';
import {
  fillStreaksGivenDate,
  getNextStreakFillType,
  verifyStreak,
} from '@/learning/streakRules.ts';

export type StoredStreak = Omit<StreakRecord, 'lastUpdated'> & { lastUpdated?: Date };

/** The streak after one more conversation: the second one of a day makes it a streak day. */
export function continueStreak(streak: StoredStreak | undefined): StoredStreak {
  const { current = 0, longest = 0, lastUpdated, streakBuffer = [] } = streak ?? {};
  const days = fillStreaksGivenDate({
    lastDate: lastUpdated,
    fillTypes: numbersToStreakFillType(streakBuffer),
    totalLength: MAX_STREAK_BUFFER_LENGTH,
  });
  const before = days.at(-1);
  const today = getNextStreakFillType(before);
  const kept = lastUpdated ? countUntilToday(current, lastUpdated) : current;
  const count = today === 'streak' && before !== 'streak' ? kept + 1 : kept;
  return {
    current: count,
    longest: Math.max(longest, count),
    lastUpdated: new Date(),
    streakBuffer: [...days.slice(0, -1), today].map((fill) =>
      streakFillTypeToNumber(fill ?? 'empty'),
    ),
  };
}

/** The app's own rule, which knows times as the client library gives them. */
function countUntilToday(current: number, lastUpdated: Date): number {
  const streak = { current, longest: current, lastUpdated: { toMillis: () => +lastUpdated } };
  return verifyStreak({ streak } as UserAccount)?.current ?? 0;
}
