import { useEffect } from 'react';

let openScreens = 0;
const latestVisits = new Map<string | undefined, object>();

/** For the screens in which the learner is with a chat: the one before it, and the conversation. */
export function useChatVisit(chatId: string | undefined) {
  useEffect(() => {
    openScreens += 1;
    latestVisits.set(chatId, {});
    return () => {
      openScreens -= 1;
    };
  }, [chatId]);
}

/** Whether the learner is in a chat, or about to start one. */
export const isInChat = () => openScreens > 0;

/** Gives the question whether the learner has come back to this chat since now. */
export function watchForReturn(chatId: string): () => boolean {
  const latest = latestVisits.get(chatId);
  return () => latestVisits.get(chatId) !== latest;
}
