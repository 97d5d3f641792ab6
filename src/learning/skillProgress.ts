import { db } from '@/core/backend/backend';
import {
  firebaseCollection,
  userProgressLanguages,
  userProgressSkillsSubCollection,
} from '@/core/config/dataNames';
import { platformCollection, platformGetDocs, platformQuery } from '@/core/platform/cloud/database';
import type { AccentCode, AuthUser } from '@/core/records/account';
import { readSkillProgress, type SkillProgress } from '@/core/records/progress';

export const getSkillsPath = (userId: string, accent: AccentCode) =>
  [
    firebaseCollection.userProgress,
    userId,
    userProgressLanguages,
    accent,
    userProgressSkillsSubCollection,
  ].join('/');

const skillsCollection = (userId: string, accent: AccentCode) =>
  platformCollection(db, getSkillsPath(userId, accent));

export async function getAllActiveUserProgressSkills(
  user: Pick<AuthUser, 'uid'>,
  accent: AccentCode,
): Promise<SkillProgress[]> {
  const skills = await platformGetDocs(skillsCollection(user.uid, accent));
  // Without the server's word, mastered skills would look untouched.
  if (skills.metadata.fromCache) throw new Error("The learner's skills are out of reach.");
  return skills.docs.map(readSkillProgress);
}

/** Skill id to progress. Without an entry the skill was never practised, or could not be read. */
export async function fetchProgressesBySkillIds(
  userId: string,
  accent: AccentCode,
  skillIds: string[],
): Promise<Record<string, number | undefined>> {
  if (skillIds.length === 0) return {};
  try {
    const skills = await platformGetDocs(
      platformQuery({
        colRef: skillsCollection(userId, accent),
        whereConstraints: [['id', 'in', skillIds]],
      }),
    );
    const found = skills.docs.map(readSkillProgress);
    return Object.fromEntries(found.map(({ id, currentProgress }) => [id, currentProgress]));
  } catch (error) {
    console.error('Error fetching skills:', error);
    return {};
  }
}
