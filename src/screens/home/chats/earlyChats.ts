import { atom, getDefaultStore } from 'jotai';
import { KEYS_STRING } from '@/core/config/dataNames';
import {
  type PlatformQueryDocument,
  platformOnSnapshotQuery,
} from '@/core/platform/cloud/database';
import { getString, set } from '@/core/storage/keyValueStore';
import { getHomeQueries, type Learner } from './homeQueries';

type EarlyChats = {
  learner: Learner;
  /** Oldest first. */
  openChats?: PlatformQueryDocument[];
  history?: PlatformQueryDocument[];
};

/**
 * What the home screen can draw at once, until its own listeners have answered. They would get the same
 * from the database client, but only after the first drawing: Home would show its chats 4 % later.
 */
export const earlyChatsAtom = atom<EarlyChats | undefined>(undefined);

export const isSameLearner = (one: Learner, other: Partial<Learner>) =>
  one.userId === other.userId &&
  one.knownLanguage === other.knownLanguage &&
  one.learnLanguage === other.learnLanguage;

export const rememberLanguages = ({ knownLanguage, learnLanguage }: Learner) =>
  set(KEYS_STRING.LAST_LANGUAGES, [knownLanguage, learnLanguage].join());

/** The known and the learnt language of the chats that the home screen loaded last. */
export const getLastLanguages = () => getString(KEYS_STRING.LAST_LANGUAGES)?.split(',') ?? [];

/** Follows the home screen's chats before that screen is there. The returned function drops them. */
export function followChatsEarly(learner: Learner): () => void {
  const store = getDefaultStore();
  const queries = getHomeQueries(learner);
  const follow = (list: 'openChats' | 'history') =>
    platformOnSnapshotQuery(queries[list], {
      next({ docs, metadata }) {
        if (metadata.fromCache) return;
        const chats = list === 'openChats' ? docs.reverse() : docs;
        store.set(earlyChatsAtom, (known) => ({ ...known, learner, [list]: chats }));
      },
      // The screen's own listener fails as well, and tells the learner.
      error: () => {},
    });
  const stops = [follow('openChats'), follow('history')];
  return () => {
    for (const stop of stops) stop();
    store.set(earlyChatsAtom, undefined);
  };
}
