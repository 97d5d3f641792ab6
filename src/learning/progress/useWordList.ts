import { useAtomValue } from 'jotai';
import { useState } from 'react';
import type { WordUsageLevel } from '@/core/config/constants';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { useLiveDocuments } from './useLiveDocuments';
import { getListConditions, getVocabularyPath, setFavorite, toWords } from './words';

const FIRST_PAGE = 20;

/** One of the four lists of the learner's words, the best known first. */
export function useWordList(list: WordUsageLevel) {
  const user = useAtomValue(userAtom);
  const language = useAtomValue(userAccountAtom)?.mainLanguage;
  const path = user && language && getVocabularyPath(user.uid, language);
  const [limits, setLimits] = useState<Partial<Record<WordUsageLevel, number>>>({});
  const limit = limits[list] ?? FIRST_PAGE;
  const { documents, isOutOfReach } = useLiveDocuments(list, {
    path,
    whereConstraints: getListConditions(list),
    orderByConstraints: [['proficiency', 'desc']],
    limit,
  });

  return {
    /** Missing until they are read. */
    words: documents && toWords(documents),
    isOutOfReach,
    /** Twice as many each time, so that a long list takes few requests. */
    readMore() {
      if (documents?.length === limit) setLimits({ ...limits, [list]: 2 * limit });
    },
    /** The list shows the mark at once, and takes it back if it can't be stored. */
    async setFavorite(wordId: string, favorite: boolean) {
      if (path) await setFavorite(path, wordId, favorite);
    },
  };
}
