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
  type PlatformQuerySnapshot,
  platformCollection,
  platformDoc,
  platformDocUpdate,
  platformGetDocs,
  platformQuery,
} from '@/core/platform/cloud/database';
import type { AccentCode, AuthUser, UserAccount } from '@/core/records/account';
import { readWord, type VocabularyWord } from '@/core/records/progress';

export type Word = VocabularyWord & {
  id: string;
  /** What the learner sees of the proficiency, 0 to 100. */
  score: number;
};

/** The four lists of words, each at its number. */
export const wordLists = Object.values(WORD_USAGE_LEVEL);

export const FAVORITES = wordLists.indexOf(WORD_USAGE_LEVEL.FAVORITE);

export const getWordList = (index: number) => wordLists[index] ?? WORD_USAGE_LEVEL.STARTED;

/** The key of each list's name, below "screens.progressOverview.". */
export const wordProficiencyData = {
  started: { tPath: 'proficiencyLevels.started' },
  learning: { tPath: 'proficiencyLevels.learning' },
  mastered: { tPath: 'proficiencyLevels.mastered' },
  favorite: { tPath: 'proficiencyLevels.favorite' },
} as const;

const PAGE_SIZE = 20;

export const getVocabularyPath = (userId: string, language: AccentCode) =>
  [
    firebaseCollection.userProgress,
    userId,
    userProgressLanguages,
    language,
    userProgressVocabularySubCollection,
  ].join('/');

/** The upper bound belongs to the list. A word at 0 has not been started, and stands in none. */
export function getListConditions(list: WordUsageLevel): Condition[] {
  if (list === WORD_USAGE_LEVEL.FAVORITE) return [['favorite', '==', true]];
  const { start, end } = WORD_PROFICIENCY_LEVELS[list];
  return [
    ['proficiency', '>', start],
    ['proficiency', '<=', end],
  ];
}

/** The last steps up to 100 would take for ever, so the learner is spared them. */
export function getScore(proficiency: number): number {
  const score = Math.round(proficiency * 100);
  return score > 95 ? 100 : score;
}

export const toWords = (documents: PlatformQueryDocument[]): Word[] =>
  documents.flatMap((document) => {
    const word = readWord(document);
    return word ? [{ ...word, id: document.id, score: getScore(word.proficiency) }] : [];
  });

type Selection = Omit<Parameters<typeof platformQuery>[0], 'colRef'>;

/** Fails without a connection, where the database would pass off what it has at hand as all. */
export async function queryVocabulary(path: string, selection: Selection) {
  const found = await platformGetDocs(
    platformQuery({ colRef: platformCollection(db, path), ...selection }),
  );
  if (found.metadata.fromCache) throw new Error('The vocabulary is out of reach.');
  return found;
}

type User = Pick<AuthUser, 'uid'>;
type Account = Pick<UserAccount, 'mainLanguage'>;

function ownVocabularyPath({ uid }: User, { mainLanguage }: Account) {
  if (!mainLanguage) throw new Error('The learner has chosen no language.');
  return getVocabularyPath(uid, mainLanguage);
}

/** One page of a list, the best known words first. */
export async function getVocabularyFromFirestore(
  user: User,
  account: Account,
  startAfterConstraint: PlatformQueryDocument | undefined,
  listIndex: number,
): Promise<PlatformQuerySnapshot> {
  return queryVocabulary(ownVocabularyPath(user, account), {
    whereConstraints: getListConditions(getWordList(listIndex)),
    orderByConstraints: [['proficiency', 'desc']],
    startAfterConstraint,
    limitConstraints: [PAGE_SIZE],
  });
}

/** Changes the mark alone: the backend may have scored the word anew in the meantime. */
export async function favoriteToggleFireStore(
  user: User,
  account: Account,
  wordId: string,
  currentMark = false,
) {
  const word = platformDoc(db, ownVocabularyPath(user, account), wordId);
  await platformDocUpdate(word, { favorite: !currentMark });
}
