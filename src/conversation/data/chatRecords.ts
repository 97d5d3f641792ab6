import type { DocumentReference } from 'firebase/firestore';
import { db } from '@/core/backend/backend';
import { LLM_MESSAGE_AMOUNT } from '@/core/config/constants';
import {
  aiInChat,
  firebaseCollection,
  textTypes,
  transcriptMessagesSubCollection,
  transcriptPredefinedMessagesSubCollection,
} from '@/core/config/dataNames';
import { processFlags } from '@/core/config/flags';
import {
  platformDoc,
  platformDocUpdate,
  platformServerTimestamp,
  platformSetDoc,
} from '@/core/platform/cloud/database';
import type { Chat, MessageState } from '@/core/records/chat';
import type { ChatMessage, ChatMessageContent } from '@/core/records/message';
import { removeProperties } from '@/core/utils/records';
import { hashString } from '@/core/utils/text';

/** The chats of the API in use; ask at each access, since the start-up checks may switch it. */
export const getChatsCollectionName = (): string =>
  processFlags.useDevApi ? firebaseCollection.chatsDev : firebaseCollection.chats;

export const getChatDocument = (chatId: string): DocumentReference =>
  platformDoc(db, getChatsCollectionName(), chatId);

export const getMessagesPath = (chatId: string): string =>
  `${getChatDocument(chatId).path}/${transcriptMessagesSubCollection}`;

/** Where the backend puts the learner's prepared turns of a guided chat. */
export const getPredefinedMessagesPath = (chatId: string): string =>
  `${getChatDocument(chatId).path}/${transcriptPredefinedMessagesSubCollection}`;

/** The part of a new message's id that tells it from the learner's others, on all their devices. */
export const hashOfNow = (uid: string): number => hashString(`${uid}${Date.now()}${Math.random()}`);

/**
 * The number of the message that follows these. It is their count, unless one of them has got that
 * far already: the list may lack what was deleted, or written on another device.
 */
export const getNextMessageNumber = (messages: ChatMessage[]): number =>
  messages.reduce(
    (next, { totalMsgsAtGeneration }) => Math.max(next, totalMsgsAtGeneration + 1),
    messages.length,
  );

/** A learner's message, not written yet. */
export function createNewMessage(
  from: string,
  to: string,
  content: ChatMessageContent,
  totalMsgsAtGeneration: number,
): ChatMessage {
  return {
    id: `${from}${hashOfNow(from)}`,
    from,
    to,
    content,
    createdAt: platformServerTimestamp(),
    updatedAt: platformServerTimestamp(),
    totalMsgsAtGeneration,
    isUnsafe: false,
  };
}

/** A message holds what the learner says in the language of whom it is for. */
export const textFieldOf = (receiver: string) =>
  receiver === aiInChat.AI_TUTOR ? textTypes.KNOWN : textTypes.LEARN;

/** What the learner has typed, or said, as the message that follows these. */
export function createTypedMessage(
  uid: string,
  text: string,
  talkingToTutor: boolean,
  messages: ChatMessage[],
): ChatMessage {
  const receiver = talkingToTutor ? aiInChat.AI_TUTOR : aiInChat.AI_CONVERSATIONPARTNER;
  const content = { type: uid, [textFieldOf(receiver)]: text };
  return createNewMessage(uid, receiver, content, getNextMessageNumber(messages));
}

/** The messages that count towards a chat's completion. */
export const filterMsgsUserToPartner = <Message extends Pick<ChatMessage, 'from' | 'to'>>(
  messages: Message[],
  uid: string,
): Message[] =>
  messages.filter(({ from, to }) => from === uid && to === aiInChat.AI_CONVERSATIONPARTNER);

export const getMessageDocument = (message: ChatMessage, chatId: string): DocumentReference =>
  platformDoc(db, getMessagesPath(chatId), message.id);

/** Writes the whole message, without waiting: the database keeps the write until it is online. */
export function saveMessageToFirestore(message: ChatMessage, chatId: string) {
  platformSetDoc(getMessageDocument(message, chatId), message).catch((error) =>
    console.error(`The message ${message.id} could not be written:`, error),
  );
}

/**
 * What the backend reads of a conversation: its newest messages, oldest first. They go through
 * JSON, which leaves out callbacks and fields without a value and doesn't touch the originals; the
 * database takes neither, nor the server's times, inside a list.
 */
export const toTranscriptWindow = (newestFirst: ChatMessage[]): Partial<ChatMessage>[] =>
  newestFirst
    .slice(0, LLM_MESSAGE_AMOUNT)
    .reverse()
    .map((message) => removeProperties(message, ['createdAt', 'updatedAt']))
    .map((message) => JSON.parse(JSON.stringify(message)));

/** The fields of a chat that starts anew, once its messages are deleted. */
export const emptyTranscriptFields = (uid: string) =>
  ({
    temporaryTranscriptMessages: [],
    numberOfMessages: { total: 0, [uid]: 0, [aiInChat.AI_CONVERSATIONPARTNER]: 0 },
    waitingForLLM: { counter: 0, lastAmountPredefinedMessages: 0 },
  }) satisfies Partial<Chat>;

export type Turn = {
  transcriptId: string;
  /** The local list, newest first, with the new message. */
  messages: ChatMessage[];
  /** The learner's id. */
  uid: string;
  lastSender: string;
  /** As whom the backend is to answer. */
  currentReceiver: string;
  messageState: MessageState;
  /** Left as it is when not given. */
  isLastUserMessagePredefined?: boolean;
};

/** The chat's fields that hand a turn over to the backend. */
export function toHandOver(turn: Turn) {
  const { messages, uid, lastSender, isLastUserMessagePredefined } = turn;
  return {
    lastEditedBy: 'clientSide',
    lastSender,
    currentReceiver: turn.currentReceiver,
    messageState: turn.messageState,
    temporaryTranscriptMessages: toTranscriptWindow(messages),
    ...(isLastUserMessagePredefined !== undefined && { isLastUserMessagePredefined }),
    ...(lastSender === uid && {
      [`numberOfMessages.${uid}`]: messages.filter(({ from }) => from === uid).length,
      'numberOfMessages.total': messages.length,
    }),
  };
}

export const updateConversationTranscript = (turn: Turn): Promise<void> =>
  platformDocUpdate(getChatDocument(turn.transcriptId), toHandOver(turn));

/**
 * Writes single fields of a chat, without waiting: the database keeps the write until it is
 * online. The backend tells the app's writes from its own by `lastEditedBy`.
 */
export function updateFirestoreTranscript(fields: Record<string, unknown>, chatId: string) {
  platformDocUpdate(getChatDocument(chatId), { ...fields, lastEditedBy: 'clientSide' }).catch(
    (error) => console.error(`The fields of chat ${chatId} could not be written:`, error),
  );
}
