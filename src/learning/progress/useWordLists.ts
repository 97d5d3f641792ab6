import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { PlatformQueryDocument } from '@/core/platform/cloud/database';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import {
  FAVORITES,
  favoriteToggleFireStore,
  getVocabularyFromFirestore,
  toWords,
  type Word,
} from './words';

type WordList = {
  /** Missing until the first page is there. */
  words?: Word[];
  /** The last document that was read. */
  cursor?: PlatformQueryDocument;
  /** The last read has failed. */
  hasFailed?: boolean;
};

/**
 * The learner's four lists of words, each read page by page when it is selected, and kept until
 * the screen is left. What ends later looks up the selected list in `selectedRef`.
 */
export function useWordLists(selected: number, selectedRef: RefObject<number>) {
  const isFocused = useIsFocused();
  const user = useAtomValue(userAtom);
  const account = useAtomValue(userAccountAtom);
  const [lists, setLists] = useState<Record<number, WordList>>({});
  /** The read that each list waits for. Other answers are no longer wanted. */
  const reads = useRef(new Map<number, object>());
  const { words, cursor, hasFailed = false } = lists[selected] ?? {};

  const change = (index: number, getNext: (list: WordList) => WordList) =>
    setLists((all) => ({ ...all, [index]: getNext(all[index] ?? {}) }));

  async function readPage(index: number, after?: PlatformQueryDocument) {
    if (!user || !account?.mainLanguage) return change(index, () => ({ words: [] }));
    const read = getVocabularyFromFirestore(user, account, after, index);
    reads.current.set(index, read);
    change(index, (list) => ({ ...list, hasFailed: false }));
    const page = await read.catch((error) => console.error('The words could not be read:', error));
    if (reads.current.get(index) !== read) return;
    reads.current.delete(index);
    change(index, (list) =>
      page ? processSnapshot(after ? list : {}, page.docs) : { ...list, hasFailed: true },
    );
  }

  const getInitialVocabulary = useEffectEvent(() => readPage(selected));
  useEffect(() => {
    if (!isFocused) return;
    const running = reads.current;
    getInitialVocabulary();
    return () => {
      running.clear();
      setLists({});
    };
  }, [isFocused]);

  function getMoreVocabulary() {
    if (isFocused && !reads.current.has(selected)) readPage(selected, cursor);
  }

  const fillEmptyList = useEffectEvent(() => !words?.length && getMoreVocabulary());
  useEffect(() => {
    fillEmptyList();
  }, [selected]);

  /** From the first page: at once if they show, else when they are selected. */
  function renewFavorites() {
    if (selectedRef.current === FAVORITES) return readPage(FAVORITES);
    reads.current.delete(FAVORITES);
    change(FAVORITES, () => ({}));
  }

  function showMark(wordId: string, favorite: boolean) {
    const mark = (word: Word) => (word.id === wordId ? { ...word, favorite } : word);
    for (const index of Object.keys(lists).map(Number)) {
      const belongs = (word: Word) => index !== FAVORITES || word.favorite;
      change(index, (list) => ({ ...list, words: list.words?.map(mark).filter(belongs) }));
    }
    if (favorite || lists[FAVORITES]?.words?.at(-1)?.id === wordId) renewFavorites();
  }

  /** The lists show the new mark at once. If it can't be stored, they take it back and this fails. */
  async function toggleMark(wordId: string, currentMark: boolean) {
    if (!user || !account) return;
    const writing = favoriteToggleFireStore(user, account, wordId, currentMark);
    showMark(wordId, !currentMark);
    try {
      await writing;
    } catch (error) {
      showMark(wordId, currentMark);
      throw error;
    }
    // On a slow line the favourites may have been read before the mark arrived.
    if (!currentMark) renewFavorites();
  }

  return { words, hasFailed, getMoreVocabulary, toggleMark };
}

/** The list with one more page. A word that has lost points since the page before comes twice. */
function processSnapshot({ words = [], cursor }: WordList, page: PlatformQueryDocument[]) {
  const added = toWords(page).filter(({ id }) => !words.some((word) => word.id === id));
  return { words: [...words, ...added], cursor: page.at(-1) ?? cursor };
}
