import { NUM_ACTIVE_SKILLS } from '@/core/config/constants';
import type { ActiveSkill, SkillEntry } from '@/core/records/account';
import type { LevelId } from '@/core/records/levels';
import {
  getFirstNSkillsFromLevel,
  getSkillsFromLevel,
  isHighestPackIdxInLevel,
} from '@/learning/curriculum';

/** Stands for the lowest active pack when every skill of the level is mastered. */
const NO_ACTIVE_PACK = 1000;

/** The start of a learner in a new language: the first skills of the level. */
export function buildInitialUserProgressSkillPerLanguage(
  level: LevelId,
  chatsFinished = 0,
): SkillEntry {
  const skillIds = getFirstNSkillsFromLevel(level, NUM_ACTIVE_SKILLS);
  return {
    activeSkills: transformSkillIdsToActiveSkillDataFormat(skillIds),
    activeLevel: level,
    lowestActivePackIndex: 0,
    lowestActivePackIndexWillUpgradeLevel: false,
    chatsFinished,
  };
}

export function transformSkillIdsToActiveSkillDataFormat(
  skillIds: string[],
): Record<string, ActiveSkill> {
  return Object.fromEntries(skillIds.map((id) => [id, activeSkill(0)]));
}

const activeSkill = (currentProgress: number): ActiveSkill => ({
  lastUsedInConversation: 1,
  currentProgress,
});

/** The next skills of a level that the learner has not mastered yet, across its packs. */
export function selectActiveSkills(
  level: LevelId,
  progressOf: Map<string, number>,
): Omit<SkillEntry, 'chatsFinished'> {
  const chosen = getSkillsFromLevel(level)
    .map((skill) => ({ ...skill, progress: progressOf.get(skill.id) ?? 0 }))
    .filter(({ progress }) => progress < 1)
    .slice(0, NUM_ACTIVE_SKILLS);
  const lowestActivePackIndex = chosen[0]?.packIdx ?? NO_ACTIVE_PACK;
  return {
    activeSkills: Object.fromEntries(chosen.map(({ id, progress }) => [id, activeSkill(progress)])),
    activeLevel: level,
    lowestActivePackIndex,
    lowestActivePackIndexWillUpgradeLevel: isHighestPackIdxInLevel(lowestActivePackIndex, level),
  };
}
