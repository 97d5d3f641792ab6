import { atom } from 'jotai';
import { fetchNewPlacementChat } from '@/conversation/data/chatCreation';
import { getHistoryChatsQuery } from '@/conversation/data/chatQueries';
import { authFB } from '@/core/backend/backend';
import {
  type PlatformQueryDocument,
  type PlatformQuerySnapshot,
  platformGetDocs,
  platformOnSnapshotQuery,
} from '@/core/platform/cloud/database';
import type { UserAccount } from '@/core/records/account';
import type { useAtomStateRef } from '@/core/state/atomRefs';
import { sleep } from '@/core/utils/timing';
import { HISTORY_PAGE, mergeHistory, needsPlacement, withoutDeleted } from './chatLists';
import { getHomeQueries, type Learner } from './homeQueries';

/** Milliseconds for which the newest past chats are followed; older ones are only read. */
const HISTORY_LIFE = 10000;
/** Milliseconds after which a placement that could not be had is asked for again. */
const PLACEMENT_PAUSE = 12000;

type HomeChats = {
  /** The unfinished chats, oldest first, once the database has answered. */
  openChats?: PlatformQueryDocument[];
  isHistoryKnown: boolean;
  /** The first conversation in a language. */
  placementChatId?: string;
  hasFailed: boolean;
};

const nothing: HomeChats = { isHistoryKnown: false, hasFailed: false };

/** What the home screen knows of the learner's chats, beside the history in `fetchedChatsAtom`. */
export const homeChatsAtom = atom(nothing);

type Live<Value> = ReturnType<typeof useAtomStateRef<Value>>;

/** The listeners read and write these between two renders. */
type Lists = {
  history: Live<PlatformQueryDocument[]>;
  others: Live<HomeChats>;
  account: { readonly current: UserAccount | null };
};

/**
 * Fills the home screen's lists for this learner, until `unloadChats` empties them. Whatever still comes in
 * afterwards belongs to nobody and is dropped.
 */
export function loadChats(learner: Learner, lists: Lists) {
  const [, setHistory, history] = lists.history;
  const [, setOthers, others] = lists.others;
  const { account } = lists;
  const queries = getHomeQueries(learner);
  let hasEnded = false;
  let hasAskedForPlacement = false;
  let mayReadOlder = true;
  let stopHistory: (() => void) | undefined;
  let historyTimer: ReturnType<typeof setTimeout> | undefined;

  const change = (fields: Partial<HomeChats>) => setOthers((chats) => ({ ...chats, ...fields }));

  const fail = (error: Error) => {
    console.error('The chats can not be followed:', error);
    change({ hasFailed: true });
  };

  /** Newcomers start with a placement, also when a friend's link has brought them an open chat. */
  async function offerPlacement() {
    if (hasEnded || hasAskedForPlacement || !others.current.isHistoryKnown) return;
    if (!needsPlacement(history.current, account.current)) return;
    hasAskedForPlacement = true;
    const answer = await fetchNewPlacementChat({ ...learner, user: authFB.currentUser });
    if (hasEnded) return;
    if (answer?.response) return change({ placementChatId: answer.response });
    // The learner has nothing else to start with.
    await sleep(PLACEMENT_PAUSE);
    hasAskedForPlacement = false;
    await offerPlacement();
  }

  function takeOpenChats({ docs, metadata }: PlatformQuerySnapshot) {
    // Without the server's word, a missing chat may only be unknown here.
    if (docs.length === 0 && metadata.fromCache) return;
    const { openChats = [] } = others.current;
    change({ openChats: docs.reverse() });
    // Finished somewhere else, a chat is a past one now.
    if (openChats.some(({ id }) => docs.every((chat) => chat.id !== id))) followHistory();
  }

  function handleNewChats({ docs, metadata }: PlatformQuerySnapshot) {
    if (docs.length === 0 && metadata.fromCache) return;
    setHistory((held) =>
      mergeHistory(metadata.fromCache ? held : withoutDeleted(held, docs), docs),
    );
    change({ isHistoryKnown: true });
    offerPlacement();
  }

  function endHistoryLater() {
    clearTimeout(historyTimer);
    historyTimer = setTimeout(() => stopHistory?.(), HISTORY_LIFE);
  }

  /** Follows the newest past chats for a while from now on. */
  function followHistory() {
    if (hasEnded) return;
    if (historyTimer) return endHistoryLater();
    if (stopHistory) return;
    const stopListening = platformOnSnapshotQuery(queries.history, {
      next(result) {
        handleNewChats(result);
        // Without a connection it waits for one, however long that takes.
        if (!result.metadata.fromCache && !historyTimer) endHistoryLater();
      },
      error: fail,
    });
    stopHistory = () => {
      clearTimeout(historyTimer);
      historyTimer = undefined;
      stopListening();
      stopHistory = undefined;
    };
  }

  const stopOpenChats = platformOnSnapshotQuery(queries.openChats, {
    next: takeOpenChats,
    error: fail,
  });
  followHistory();

  return {
    followHistory,

    /**
     * Reads the page after the oldest past chat, if that is the one on the screen. A list that has
     * yet to draw what came in looks shorter than it is.
     */
    async fetchHistoryChats(oldestShownId?: string) {
      const lastConversationSnapshot = history.current.at(-1);
      if (!mayReadOlder || !oldestShownId || lastConversationSnapshot?.id !== oldestShownId) return;
      mayReadOlder = false;
      try {
        const page = await platformGetDocs(
          getHistoryChatsQuery({ ...learner, lastConversationSnapshot, limit: HISTORY_PAGE }),
        );
        // What this device happens to know would leave gaps, or look like the end.
        if (page.metadata.fromCache) throw new Error('The past chats are out of reach.');
        if (!hasEnded) setHistory((held) => mergeHistory(held, page.docs));
        mayReadOlder = page.docs.length === HISTORY_PAGE;
      } catch (error) {
        console.error('Error fetching chats:', error);
        mayReadOlder = true;
      }
    },

    unloadChats() {
      hasEnded = true;
      stopHistory?.();
      stopOpenChats();
      setHistory([]);
      setOthers(nothing);
    },
  };
}
