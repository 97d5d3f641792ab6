import { db } from '@/core/backend/backend';
import {
  WORD_PROFICIENCY_LEVELS,
  WORD_USAGE_LEVEL,
  type WordUsageLevel,
} from '@/core/config/constants';
import {
  firebaseCollection,
  userProgressLanguages,
  userProgressVocabularySubCollection,
} from '@/core/config/dataNames';
import {
  type Condition,
  type PlatformQueryDocument,
  platformDoc,
  platformDocUpdate,
} from '@/core/platform/cloud/database';
import type { AccentCode } from '@/core/records/account';
import type { VocabularyWord } from '@/core/records/progress';

export type Word = VocabularyWord & {
  id: string;
  /** What the learner sees of the proficiency, 0 to 100. */
  score: number;
};

export const getVocabularyPath = (userId: string, language: AccentCode) =>
  [
    firebaseCollection.userProgress,
    userId,
    userProgressLanguages,
    language,
    userProgressVocabularySubCollection,
  ].join('/');

/** Each word stands in one list by its proficiency; the upper bound belongs to the list. */
export function getListConditions(list: WordUsageLevel): Condition[] {
  if (list === WORD_USAGE_LEVEL.FAVORITE) return [['favorite', '==', true]];
  const { start, end } = WORD_PROFICIENCY_LEVELS[list];
  return [
    ['proficiency', start === 0 ? '>=' : '>', start],
    ['proficiency', '<=', end],
  ];
}

/** The last steps up to 100 would take for ever, so the learner is spared them. */
export function getScore(proficiency: number): number {
  const score = Math.round(proficiency * 100);
  return score > 95 ? 100 : score;
}

/** The documents as words, without the one that says something about the whole collection. */
export const toWords = (documents: PlatformQueryDocument[]): Word[] =>
  documents
    .filter(({ id }) => id !== 'metadata')
    .map((document) => {
      const word = document.data() as VocabularyWord;
      return { ...word, id: document.id, score: getScore(word.proficiency) };
    });

/** Changes the mark alone: the backend may have scored the word anew in the meantime. */
export const setFavorite = (vocabularyPath: string, wordId: string, favorite: boolean) =>
  platformDocUpdate(platformDoc(db, vocabularyPath, wordId), { favorite });
