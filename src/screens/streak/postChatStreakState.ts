import type { StreakDotFillType } from '@/core/records/progress';

/**
 * What a conversation did to the streak. The first word tells whether there was one yesterday, the
 * second what today becomes. The values are parts of text keys.
 */
export const PostChatStreakState = {
  NOTHING_WARMUP: 'nothingWarmup',
  NOTHING_STREAK: 'nothingStreak',
  STREAK_WARMUP: 'streakWarmup',
  STREAK_STREAK: 'streakStreak',
} as const;

export type StreakChange = (typeof PostChatStreakState)[keyof typeof PostChatStreakState];

/** From the days before today and what today was when the conversation began. */
export function getStreakTypeFromFillTypes(
  pastFillTypes: readonly StreakDotFillType[],
  mostRecentFillType: StreakDotFillType,
): StreakChange {
  const hadStreak = (pastFillTypes.at(-1) ?? 'empty') !== 'empty';
  const becomesStreak = mostRecentFillType === 'warmup' || mostRecentFillType === 'streak';
  if (hadStreak) return becomesStreak ? 'streakStreak' : 'streakWarmup';
  return becomesStreak ? 'nothingStreak' : 'nothingWarmup';
}
