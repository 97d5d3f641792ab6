import { getHistoryChatsQuery, getIncompleteChatsListener } from '@/conversation/data/chatQueries';
import type { AccentCode } from '@/core/records/account';
import { HISTORY_PAGE } from './chatLists';

/** How many conversations a learner may have open at a time. */
export const MOST_OPEN_CHATS = 3;

export type Learner = { userId: string; learnLanguage: AccentCode; knownLanguage: AccentCode };

/** What the home screen asks the database for first. */
export const getHomeQueries = (learner: Learner) => ({
  openChats: getIncompleteChatsListener({ ...learner, limit: MOST_OPEN_CHATS }),
  history: getHistoryChatsQuery({ ...learner, limit: HISTORY_PAGE }),
});
