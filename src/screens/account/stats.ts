import { db } from '@/core/backend/backend';
import {
  type Condition,
  platformCollection,
  platformCountFromServer,
  platformQuery,
} from '@/core/platform/cloud/database';
import type { AccentCode } from '@/core/records/account';
import type { Achievement } from '@/core/records/progress';
import { getAllAchievementsForUser } from '@/learning/achievements';
import { getListConditions, getVocabularyPath } from '@/learning/progress/words';
import { getSkillsPath } from '@/learning/skillProgress';

export type Stats = {
  skillsMastered: number;
  wordsMastered: number;
  wordsUsed: number;
  /** The newest first. */
  achievements: Achievement[];
};

/** What the learner has reached in a language, counted by the database. */
export async function getAllStats(userId: string, learnLanguage: AccentCode): Promise<Stats> {
  const vocabulary = getVocabularyPath(userId, learnLanguage);
  const [skillsMastered, wordsMastered, documents, achievements] = await Promise.all([
    getMasteredSkills(userId, learnLanguage),
    count(vocabulary, getListConditions('mastered')),
    count(vocabulary, []),
    getAllAchievementsForUser(userId),
  ]);
  // One document is about the whole collection.
  const wordsUsed = Math.max(documents - 1, 0);
  return { skillsMastered, wordsMastered, wordsUsed, achievements };
}

const getMasteredSkills = (userId: string, learnLanguage: AccentCode) =>
  count(getSkillsPath(userId, learnLanguage), [['currentProgress', '>=', 1]]);

async function count(path: string, whereConstraints: Condition[]): Promise<number> {
  const query = platformQuery({ colRef: platformCollection(db, path), whereConstraints });
  return (await platformCountFromServer(query)).data().count;
}
