import { cefrLevels } from '@/core/config/dataNames';
import type { UserAccount } from '@/core/records/account';
import type { LevelId } from '@/core/records/levels';
import { getConversationLevel } from '@/core/utils/account';
import {
  type CurriculumLevel,
  type CurriculumPack,
  type CurriculumSkill,
  levelDefinition,
  levelIds,
  packDefinition,
  skillDefinition,
} from './curriculumTables';

export type Level = CurriculumLevel & { id: LevelId };
export type Pack = CurriculumPack & { id: string };
export type Skill = CurriculumSkill & { id: string };

export function getLevels(): Level[] {
  return levelIds.map((id) => ({ ...levelDefinition[id], id }));
}

export function getPacksFromLevel(level: LevelId): Pack[] {
  return levelDefinition[level].packs.flatMap((id) => {
    const pack = packDefinition[id];
    return pack ? [{ ...pack, id }] : [];
  });
}

export function getPackFromPackIdx(level: LevelId, packIdx: number): CurriculumPack | undefined {
  const id = levelDefinition[level].packs[packIdx];
  return id === undefined ? undefined : packDefinition[id];
}

export function getSkillsFromPack(packId: string): Skill[] {
  return (packDefinition[packId]?.skills ?? []).flatMap((id) => {
    const skill = skillDefinition[id];
    return skill ? [{ ...skill, id }] : [];
  });
}

export function getSkillsFromLevel(level: LevelId): Skill[] {
  return levelDefinition[level].packs.flatMap(getSkillsFromPack);
}

/** An id that the curriculum lacks gives a record with only that id. */
export function getSkillById(id: string): Partial<CurriculumSkill> & { id: string } {
  return { ...skillDefinition[id], id };
}

export const getSkillIconNameById = (id: string) => skillDefinition[id]?.icon;
export const getSkillIconPackById = (id: string) => skillDefinition[id]?.iconPack;

/** A skill's place in the curriculum. Records from outside may name a level without skills. */
type Place = { level?: string; packIdx?: number; idxWithinPack?: number };

const levelOrder: string[] = Object.values(cefrLevels);

const comparePlaces = (a: Place, b: Place) =>
  levelOrder.indexOf(a.level ?? '') - levelOrder.indexOf(b.level ?? '') ||
  (a.packIdx ?? 0) - (b.packIdx ?? 0) ||
  (a.idxWithinPack ?? 0) - (b.idxWithinPack ?? 0);

/** Sorts the list itself into curriculum order: level, pack, position in the pack. */
export function sortSkills<Item extends Place>(skills: Item[]): Item[] {
  return skills.sort(comparePlaces);
}

export function sortSkillById(a: string, b: string): number {
  return comparePlaces(getSkillById(a), getSkillById(b));
}

/** The first skills of the level's first pack: what a learner who starts at the level gets. */
export function getFirstNSkillsFromLevel(level: LevelId, count: number): string[] {
  const [firstPack = ''] = levelDefinition[level].packs;
  return getSkillsFromPack(firstPack)
    .filter((skill) => skill.idxWithinPack <= count)
    .map((skill) => skill.id);
}

export function isHighestPackIdxInLevel(packIdx: number, level: LevelId): boolean {
  return packIdx >= levelDefinition[level].packs.length - 1;
}

/**
 * How much of the current pack is done, from 0 to 1; the current pack is that of the earliest
 * active skill. Its inactive skills count as mastered, but for those after the last active one
 * while nothing beyond the pack is active yet.
 */
export function getCurrentProgressInPack(activeSkills: { id: string; progress: number }[]): number {
  const [first, ...others] = sortSkills(
    activeSkills.map(({ id, progress }) => ({ ...getSkillById(id), progress })),
  );
  if (!first?.level || first.packIdx === undefined) return 0;
  const pack = getPackFromPackIdx(first.level, first.packIdx);
  if (!pack) return 0;

  const inPack = [first, ...others].filter((skill) => pack.skills.includes(skill.id));
  const reachesBeyond = inPack.length < activeSkills.length;
  const begun = reachesBeyond ? pack.skills.length : (inPack.at(-1)?.idxWithinPack ?? 0);
  const mastered = begun - inPack.length;
  const done = inPack.reduce((sum, skill) => sum + skill.progress, mastered);
  return done / pack.skills.length;
}

type Account = UserAccount | null | undefined;

/** The learner's level in the language that they are learning now. */
export const getLevelFromUserAccount = (userAccount: Account): LevelId =>
  getConversationLevel(userAccount ?? {});

type AccentColor = 'accent-color-1' | 'accent-color-2' | 'accent-color-3';

const accentColors: Record<string, AccentColor> = {
  A1: 'accent-color-1',
  A2: 'accent-color-2',
  A3: 'accent-color-3',
  B1: 'accent-color-1',
  B2: 'accent-color-2',
  B3: 'accent-color-3',
  C1: 'accent-color-1',
  C2: 'accent-color-2',
};

/** The stem of the theme colours in which the level is drawn. */
export function getAccentColorFromLevel(level: string): AccentColor {
  return accentColors[level] ?? 'accent-color-1';
}

export function getAccentColorFromUserAccount(userAccount: Account): AccentColor {
  return getAccentColorFromLevel(getLevelFromUserAccount(userAccount));
}

/** Cuts, never rounds: 99.9 % are not yet 100 %. */
export function truncateToDecimals(value: number, decimals: number): number {
  const factor = 10 ** decimals;
  return Math.trunc(value * factor) / factor;
}
