import { db } from '@/core/backend/backend';
import { firebaseCollection, userProgressAchievementsSubCollection } from '@/core/config/dataNames';
import {
  platformCollection,
  platformDoc,
  platformGetDocs,
  platformQuery,
  platformServerTimestamp,
  platformSetDoc,
} from '@/core/platform/cloud/database';
import { type Achievement, type AchievementId, readAchievement } from '@/core/records/progress';

/** Each needs a title and a description below "helpers.achievements.<id>." */
export const achievementId = { KLB_OG: 'KLB_OG' } as const;

/** The content for which a badge draws the app's logo instead of a text. */
export const LOGO_MARKER = 'T';

export const achievementDefinition: Record<AchievementId, Pick<Achievement, 'id' | 'icon'>> = {
  KLB_OG: { id: 'KLB_OG', icon: { content: LOGO_MARKER } },
};

const achievementsPath = (userId: string) =>
  `${firebaseCollection.userProgress}/${userId}/${userProgressAchievementsSubCollection}`;

/** A learner holds each achievement once: a new award replaces the former one. */
export async function addAchievementToUser(userId: string, level: number, id: AchievementId) {
  await platformSetDoc(platformDoc(db, achievementsPath(userId), id), {
    ...achievementDefinition[id],
    level,
    createdAt: platformServerTimestamp(),
  });
}

/** The newest ten, newest first. */
export async function getAllAchievementsForUser(userId: string): Promise<Achievement[]> {
  const achievements = await platformGetDocs(
    platformQuery({
      colRef: platformCollection(db, achievementsPath(userId)),
      orderByConstraints: [['createdAt', 'desc']],
      limitConstraints: [10],
    }),
  );
  return achievements.docs.map(readAchievement);
}
