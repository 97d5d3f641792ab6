import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { modalVisibleAtom, userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { useAtomStateRef } from '@/core/state/atomRefs';
import { fetchedChatsAtom, loadChatsAtom } from '@/core/state/chatListAtoms';
import { needsPlacement } from './chatLists';
import { earlyChatsAtom, isSameLearner, rememberLanguages } from './earlyChats';
import { homeChatsAtom, loadChats } from './homeChats';
import type { Learner } from './homeQueries';

/**
 * The learner's chats in the language that they learn now, loaded while no chat is open. Whoever
 * comes back to the screen finds the history as it is then.
 */
export function useHomeChats(isFocused: boolean) {
  const shouldLoad = useAtomValue(loadChatsAtom);
  const userId = useAtomValue(userAtom)?.uid;
  const [account, , accountRef] = useAtomStateRef(userAccountAtom);
  const lists = {
    history: useAtomStateRef(fetchedChatsAtom),
    others: useAtomStateRef(homeChatsAtom),
    account: accountRef,
  };
  const [ownHistory] = lists.history;
  const [chats] = lists.others;
  const { knownLanguage, mainLanguage: learnLanguage = '' } = account ?? {};
  const earlyChats = useAtomValue(earlyChatsAtom);
  const isOwn =
    earlyChats && isSameLearner(earlyChats.learner, { userId, knownLanguage, learnLanguage });
  const early = shouldLoad && isOwn ? earlyChats : undefined;
  const knownHistory = chats.isHistoryKnown ? ownHistory : early?.history;
  const history = knownHistory ?? ownHistory;
  const load = useRef<ReturnType<typeof loadChats>>(undefined);

  const startLoad = useEffectEvent((learner: Learner) => loadChats(learner, lists));
  useEffect(() => {
    if (!shouldLoad || !userId || !knownLanguage || !learnLanguage) return;
    const learner = { userId, knownLanguage, learnLanguage };
    rememberLanguages(learner);
    const current = startLoad(learner);
    load.current = current;
    return current.unloadChats;
  }, [shouldLoad, userId, knownLanguage, learnLanguage]);

  const isLookedAt = !useAtomValue(modalVisibleAtom) && isFocused;
  useEffect(() => {
    if (isLookedAt) load.current?.followHistory();
  }, [isLookedAt]);

  // Until the database has answered, the account tells what to expect.
  const numberOfPastChats =
    knownHistory?.length ?? account?.skillMetadata?.[learnLanguage]?.chatsFinished ?? 0;
  return {
    ...chats,
    openChats: chats.openChats ?? early?.openChats,
    history,
    numberOfPastChats,
    /** The learner has still to be asked for their languages and their level. */
    isNewcomer: knownHistory !== undefined && needsPlacement(knownHistory, account),
    /** Changes whenever the lists are emptied or loaded anew. */
    loadKey: [shouldLoad, knownLanguage, learnLanguage].join(),
    fetchHistoryChats: () => load.current?.fetchHistoryChats(history.at(-1)?.id),
  };
}
