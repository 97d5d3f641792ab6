import type { Query } from 'firebase/firestore';
import { db } from '@/core/backend/backend';
import { conversationType } from '@/core/config/constants';
import {
  type Condition,
  type PlatformSnapshot,
  platformCollection,
  platformDocExists,
  platformGetDoc,
  platformQuery,
} from '@/core/platform/cloud/database';
import type { AccentCode } from '@/core/records/account';
import { getChatDocument, getChatsCollectionName } from './chatRecords';

const PAGE_SIZE = 10;

/** The learner's unfinished chats, newest first, to listen to. */
export function getIncompleteChatsListener(wanted: {
  userId: string;
  learnLanguage: AccentCode;
  knownLanguage: AccentCode;
  limit?: number;
  /** Takes chats of every kind, not only those that the backend made for the learner. */
  withCustomChats?: boolean;
}): Query {
  const conditions: Condition[] = [
    ['userIds', 'array-contains', wanted.userId],
    ['learnLanguage', '==', wanted.learnLanguage],
    ['knownLanguage', '==', wanted.knownLanguage],
    ['completed', '==', false],
  ];
  if (!wanted.withCustomChats) {
    conditions.push(['conversationType', '==', conversationType.PERSONALIZED]);
  }
  return platformQuery({
    colRef: platformCollection(db, getChatsCollectionName()),
    whereConstraints: conditions,
    orderByConstraints: [['created', 'desc']],
    limitConstraints: [wanted.limit ?? PAGE_SIZE],
  });
}

/** One page of the learner's past chats, newest first. Custom chats are among them from the start. */
export function getHistoryChatsQuery(wanted: {
  userId: string;
  learnLanguage: AccentCode;
  /** The last chat of the page before. */
  lastConversationSnapshot?: PlatformSnapshot | null;
  limit?: number;
}): Query {
  const finished = (type: string) => ({
    operator: 'and' as const,
    constraints: [
      ['conversationType', '==', type],
      ['completed', '==', true],
    ] satisfies Condition[],
  });
  return platformQuery({
    colRef: platformCollection(db, getChatsCollectionName()),
    whereConstraints: [
      ['userIds', 'array-contains', wanted.userId],
      ['learnLanguage', '==', wanted.learnLanguage],
    ],
    whereAndOrConstraints: {
      operator: 'or',
      constraints: [
        ['conversationType', '==', conversationType.CUSTOM],
        finished(conversationType.PERSONALIZED),
        finished(conversationType.PLACEMENT),
      ],
    },
    orderByConstraints: [['created', 'desc']],
    startAfterConstraint: wanted.lastConversationSnapshot,
    limitConstraints: [wanted.limit ?? PAGE_SIZE],
  });
}

export async function fetchChatById(chatId: string): Promise<PlatformSnapshot | undefined> {
  try {
    const snapshot = await platformGetDoc(getChatDocument(chatId));
    if (platformDocExists(snapshot)) return snapshot;
    console.error('No chat found with id:', chatId);
  } catch (error) {
    console.error('Error fetching chat by id:', error);
  }
  console.error(`No document found with id: ${chatId}`);
  return undefined;
}
