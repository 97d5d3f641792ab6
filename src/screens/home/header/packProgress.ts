import { getLowestActivePackIndex } from '@/core/chat/chatHelpers';
import type { UserAccount } from '@/core/records/account';
import {
  getCurrentProgressInPack,
  getLevelFromUserAccount,
  getPacksFromLevel,
  sortSkillById,
} from '@/learning/curriculum';

type Account = UserAccount | null;

/** The skills that the learner's next conversations practise, in curriculum order. */
export function getActiveSkills(account: Account): { id: string; progress: number }[] {
  const { activeSkills = {} } = account?.skillMetadata?.[account.mainLanguage ?? ''] ?? {};
  return Object.entries(activeSkills)
    .map(([id, { currentProgress }]) => ({ id, progress: currentProgress }))
    .sort((a, b) => sortSkillById(a.id, b.id));
}

/** The number of the learner's pack within the level, and how much of it is done. */
export function getPackProgress(account: Account): { pack: number; progress: number } {
  const packs = getPacksFromLevel(getLevelFromUserAccount(account)).length;
  const index = getLowestActivePackIndex(account);
  // A level whose skills are all mastered has no lowest pack any more.
  if (index >= packs) return { pack: packs, progress: 1 };
  return { pack: index + 1, progress: getCurrentProgressInPack(getActiveSkills(account)) };
}
