import { db } from '@/core/backend/backend';
import {
  type Condition,
  platformCollection,
  platformCountFromServer,
  platformQuery,
} from '@/core/platform/cloud/database';
import type { AccentCode } from '@/core/records/account';
import { type Achievement, getAllAchievementsForUser } from '@/learning/achievements';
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
  const skills = getSkillsPath(userId, learnLanguage);
  const vocabulary = getVocabularyPath(userId, learnLanguage);
  const [skillsMastered, wordsMastered, wordsUsed, achievements] = await Promise.all([
    count(skills, [['currentProgress', '>=', 1]]),
    count(vocabulary, getListConditions('mastered')),
    // Every word has a proficiency; the document about the whole collection has none.
    count(vocabulary, [['proficiency', '>=', 0]]),
    getAllAchievementsForUser(userId),
  ]);
  return { skillsMastered, wordsMastered, wordsUsed, achievements };
}

async function count(path: string, whereConstraints: Condition[]): Promise<number> {
  const query = platformQuery({ colRef: platformCollection(db, path), whereConstraints });
  return (await platformCountFromServer(query)).data().count;
}
