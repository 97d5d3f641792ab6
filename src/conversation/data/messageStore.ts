import type { Query, Timestamp } from 'firebase/firestore';
import { db } from '@/core/backend/backend';
import { preventLoadingTrigger } from '@/core/chat/chatHelpers';
import { watchForReturn } from '@/core/chat/chatVisits';
import { compareMessages } from '@/core/chat/messageOrder';
import { aiInChat } from '@/core/config/dataNames';
import {
  type Condition,
  type PlatformQueryDocument,
  platformCollection,
  platformGetDocs,
  platformQuery,
  platformWriteAll,
  type Write,
} from '@/core/platform/cloud/database';
import type { AuthUser } from '@/core/records/account';
import { type ChatMessage, readMessage } from '@/core/records/message';
import {
  createTypedMessage,
  filterMsgsUserToPartner,
  getChatDocument,
  getMessageDocument,
  getMessagesPath,
  getPredefinedMessagesPath,
  saveMessageToFirestore,
  type Turn,
  toHandOver,
  updateConversationTranscript,
} from './chatRecords';

/** The messages of the open chat, newest first, as its screen shares them. */
export type ChatMessageList = {
  /** As last drawn. */
  value: ChatMessage[];
  setValue: (messages: ChatMessage[]) => void;
  /** Holds a new list as soon as it is set. */
  valueRef: { readonly current: ChatMessage[] };
};

/** Fails without the server's word: a chat that this device doesn't know would look empty. */
async function readAll(source: Query) {
  const result = await platformGetDocs(source);
  if (result.metadata.fromCache) throw new Error('The messages of the chat are out of reach.');
  return result;
}

/** The chat's messages, newest first. To listen to them, nothing needs to be read before. */
export const getMessagesQuery = (chatId: string, limit?: number): Query =>
  platformQuery({
    colRef: platformCollection(db, getMessagesPath(chatId)),
    orderByConstraints: [['totalMsgsAtGeneration', 'desc']],
    limitConstraints: [limit],
  });

/** The same query with what it finds now. */
export async function getMessagesFromConversation(chatId: string, limit?: number) {
  const query = getMessagesQuery(chatId, limit);
  return { query, snapshot: await readAll(query) };
}

/** The documents as messages, newest first, without placeholders. */
export const toChatMessages = (documents: PlatformQueryDocument[]): ChatMessage[] =>
  documents
    .flatMap((document) => readMessage(document) ?? [])
    .sort((a, b) => compareMessages(b, a));

/** Whether a turn is prepared for the learner that is not among these messages yet. */
export async function hasOpenPreparedTurn(chatId: string, messages: ChatMessage[]) {
  const { docs } = await readAll(platformCollection(db, getPredefinedMessagesPath(chatId)));
  return docs.some((turn) => !messages.some(({ id }) => id === turn.id));
}

const isOfTutor = ({ from, to, dummy }: Partial<ChatMessage>) =>
  from === aiInChat.AI_TUTOR || to === aiInChat.AI_TUTOR || dummy === true;

/** The database is asked the same question, which spares reading a long chat for nothing. */
async function hasTutorMessages(chatId: string): Promise<boolean> {
  const constraints: Condition[] = [
    ['from', '==', aiInChat.AI_TUTOR],
    ['to', '==', aiInChat.AI_TUTOR],
    ['dummy', '==', true],
  ];
  const any = platformQuery({
    colRef: platformCollection(db, getMessagesPath(chatId)),
    whereAndOrConstraints: { operator: 'or', constraints },
    limitConstraints: [1],
  });
  return !(await readAll(any)).empty;
}

/**
 * Deletes what was said with the tutor, and placeholders. The rest is counted anew, so that a message that
 * is numbered by the length of the list comes last. Each number is the message's place, whoever counts and
 * how often. None is raised: a reply on its way may have got the next one already. A long chat takes several
 * batches: after each of them the messages are still in order, and the tutor's go last, so that a broken
 * line leaves a reason to begin again.
 */
export async function deleteTutorMessages(chatId: string): Promise<void> {
  if (!(await hasTutorMessages(chatId))) return;
  const { snapshot } = await getMessagesFromConversation(chatId);
  // The query finds only what has a number.
  const oldestFirst = snapshot.docs
    .map(({ ref, data }) => ({ ref, message: data() as ChatMessage }))
    .sort((a, b) => compareMessages(a.message, b.message));
  const gone = oldestFirst.filter(({ message }) => isOfTutor(message));
  const moves = oldestFirst
    .filter(({ message }) => !isOfTutor(message))
    .flatMap(({ ref, message }, place) =>
      message.totalMsgsAtGeneration > place
        ? [{ ref, fields: { totalMsgsAtGeneration: place } }]
        : [],
    );
  await platformWriteAll([...moves, ...gone.map(({ ref }) => ({ ref }))]);
}

/** Deletes the messages and the prepared turns; the chat stays. */
export const deleteAllMessages = async (chatId: string): Promise<void> =>
  platformWriteAll(await findMessagesAfterTimestamp(chatId));

/**
 * For a chat in which the learner has said nothing. It goes with its messages, all at once or not at all.
 * It stays when they have come back to it meanwhile, or have talked in it on another device.
 */
export async function deleteConversation(chatId: string): Promise<void> {
  const hasReturned = watchForReturn(chatId);
  const { docs } = await readAll(platformCollection(db, getMessagesPath(chatId)));
  if (hasReturned() || docs.some(isOfLearner)) return;
  await platformWriteAll([...docs, { ref: getChatDocument(chatId) }].map(({ ref }) => ({ ref })));
}

const isOfLearner = ({ data }: PlatformQueryDocument) =>
  !Object.values<string>(aiInChat).includes(data().from);

/**
 * What has to go for the chat to be as it was before this moment: the messages since then, newest first,
 * and the prepared turns, which would no longer fit. Without a moment, everything goes. What is kept may have
 * a later time, since a message can be written again. Fails when the messages are out of reach.
 */
export async function findMessagesAfterTimestamp(
  chatId: string,
  timestamp?: Timestamp,
  kept: ChatMessage[] = [],
): Promise<Write[]> {
  const later = platformQuery({
    colRef: platformCollection(db, getMessagesPath(chatId)),
    whereConstraints: timestamp && [['createdAt', '>=', timestamp]],
    orderByConstraints: timestamp && [['createdAt', 'desc']],
  });
  const preparedTurns = platformCollection(db, getPredefinedMessagesPath(chatId));
  const [prepared, since] = await Promise.all([readAll(preparedTurns), readAll(later)]);
  const gone = since.docs.filter(({ id }) => !kept.some((message) => message.id === id));
  return [...prepared.docs, ...gone].map(({ ref }) => ({ ref }));
}

/** Takes the chat back to before this moment. */
export const deleteMessagesAfterTimestamp = async (
  ...since: Parameters<typeof findMessagesAfterTimestamp>
): Promise<void> => platformWriteAll(await findMessagesAfterTimestamp(...since));

type Progress = {
  user: AuthUser;
  /** Share of the required messages that were sent before this one, 0 to 1. */
  conversationCompletion: number;
  numMessagesRequired: number;
};

type NewTurn = Progress & {
  message: ChatMessage;
  /** Without the new message, newest first. */
  messages: ChatMessage[];
  transcriptId: string;
  isLastUserMessagePredefined?: boolean;
  /** Takes effect together with the new message, or not at all. */
  change?: Write[];
};

/** Stores a learner's message, asks for the answer and gives the new list; waits for nothing. */
function handOver({ message, messages, transcriptId, user, ...turn }: NewTurn): ChatMessage[] {
  const newMessages = [message, ...messages];
  if (!transcriptId) return newMessages;

  const needsNoAnswer = preventLoadingTrigger(
    message,
    filterMsgsUserToPartner(newMessages, user.uid).length,
    turn.conversationCompletion,
    user,
    turn.numMessagesRequired,
  );
  const newTurn: Turn = {
    transcriptId,
    messages: newMessages,
    uid: user.uid,
    lastSender: user.uid,
    currentReceiver: message.to,
    messageState: needsNoAnswer ? 'loaded' : 'loading',
    isLastUserMessagePredefined: turn.isLastUserMessagePredefined,
  };
  const fail = (error: unknown) => console.error('The turn could not be handed over:', error);
  if (turn.change) {
    const stored = { ref: getMessageDocument(message, transcriptId), data: message };
    const handedOver = { ref: getChatDocument(transcriptId), fields: toHandOver(newTurn) };
    platformWriteAll([...turn.change, stored, handedOver]).catch(fail);
  } else {
    saveMessageToFirestore(message, transcriptId);
    updateConversationTranscript(newTurn).catch(fail);
  }
  return newMessages;
}

type TextTurn = Progress & {
  talkingToTutor: boolean;
  latestInputMessage: string;
  transcriptId: string;
  chatMessages: ChatMessageList;
  change?: Write[];
};

/** Sends a text as the learner's next message. */
export function appendNewMessageToTranscript(turn: TextTurn) {
  const { user, talkingToTutor, latestInputMessage, chatMessages } = turn;
  const messages = chatMessages.valueRef.current;
  const message = createTypedMessage(user.uid, latestInputMessage, talkingToTutor, messages);
  chatMessages.setValue(handOver({ ...turn, message, messages }));
}

type BuiltTurn = Progress & {
  message: ChatMessage;
  /** The list before, newest first. */
  messages: ChatMessage[];
  /** False: guided, with a prepared turn. */
  freeMode: boolean;
  transcriptId: string;
};

/** Sends a message that the caller has built, and gives the new list for the caller to store. */
export function appendChatMessages({ freeMode, message, ...turn }: BuiltTurn): ChatMessage[] {
  return handOver({
    ...turn,
    message: freeMode ? message : { ...message, isPredefinedMessage: true },
    isLastUserMessagePredefined: !freeMode,
  });
}
