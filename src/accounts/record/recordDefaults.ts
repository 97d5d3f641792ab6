import { goalEnum } from '@/core/config/dataNames';
import type { AuthUser, UserAccount } from '@/core/records/account';

/** The record as the app works with it: whatever is missing gets its default, in memory only. */
export function withReadDefaults(
  record: Partial<UserAccount>,
  user: Pick<AuthUser, 'uid' | 'isAnonymous'>,
  platform: string,
): UserAccount {
  return {
    ...record,
    userId: record.userId ?? user.uid,
    knownLanguage: record.knownLanguage ?? 'enUS',
    score: record.score ?? 0,
    goal: record.goal ?? goalEnum.CASUAL,
    isAnonymous: record.isAnonymous && user.isAnonymous,
    streak: record.streak ?? { current: 0, longest: 0 },
    lastLoginPlatform: platform,
  };
}
