import { useAtomValue, useStore } from 'jotai';
import { useEffect, useRef } from 'react';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { fetchedChatsAtom, loadChatsAtom } from '@/core/state/chatListAtoms';
import { homeChatsAtom, loadHomeChats } from './homeChats';

/**
 * The learner's chats in the language that they learn now, loaded while no chat is open. Whoever
 * comes back to the screen finds the history as it is then.
 */
export function useHomeChats(isFocused: boolean) {
  const store = useStore();
  const shouldLoad = useAtomValue(loadChatsAtom);
  const userId = useAtomValue(userAtom)?.uid;
  const account = useAtomValue(userAccountAtom);
  const history = useAtomValue(fetchedChatsAtom);
  const chats = useAtomValue(homeChatsAtom);
  const { knownLanguage, mainLanguage: learnLanguage = '' } = account ?? {};
  const load = useRef<ReturnType<typeof loadHomeChats>>(undefined);

  useEffect(() => {
    if (!shouldLoad || !userId || !knownLanguage || !learnLanguage) return;
    const current = loadHomeChats(store, { userId, knownLanguage, learnLanguage });
    load.current = current;
    return current.end;
  }, [shouldLoad, userId, knownLanguage, learnLanguage]);

  useEffect(() => {
    if (isFocused) load.current?.followHistory();
  }, [isFocused]);

  // Until the database has answered, the account tells what to expect.
  const numberOfPastChats = chats.isHistoryKnown
    ? history.length
    : (account?.skillMetadata?.[learnLanguage]?.chatsFinished ?? 0);
  return {
    ...chats,
    history,
    numberOfPastChats,
    /** Changes whenever the lists are emptied or loaded anew. */
    loadKey: [shouldLoad, knownLanguage, learnLanguage].join(),
    readOlderChats: () => load.current?.readOlderChats(),
  };
}
