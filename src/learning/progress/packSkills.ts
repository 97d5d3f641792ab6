import type { SkillEntry } from '@/core/records/account';
import type { Pack } from '../curriculum';

type PackSkill = {
  id: string;
  /** From 0 to 1, which means mastered. Missing until the learner practises the skill. */
  progress?: number;
};

/**
 * How far the learner has come with the skills of a pack. For the active ones the account says so
 * too, and whichever is further ahead is the newer.
 */
export function getPackSkills(
  pack: Pick<Pack, 'skills'>,
  stored: Record<string, number | undefined>,
  activeSkills: SkillEntry['activeSkills'] = {},
): PackSkill[] {
  return pack.skills.map((id) => {
    const active = activeSkills[id];
    if (!active) return { id, progress: stored[id] };
    return { id, progress: Math.max(active.currentProgress, stored[id] ?? 0) };
  });
}

export const countMastered = (skills: PackSkill[]) =>
  skills.filter(({ progress }) => progress === 1).length;
