import { randomUUID } from 'node:crypto';
import { compareMessages } from '@/core/chat/messageOrder.ts';
import { aiInChat } from '@/core/config/dataNames.ts';
import type { Chat, MessageState } from '@/core/records/chat.ts';
import type { LevelId } from '@/core/records/levels.ts';
import { type ChatMessage, type ChatMessageContent, readMessage } from '@/core/records/message.ts';
import type { Records } from '../stores/records.ts';
import type { TopicId } from './texts/topicTitles.ts';

export const { AI_CONVERSATIONPARTNER: PARTNER, AI_TUTOR: TUTOR } = aiInChat;

/** A chat as the services keep it: times are dates, and some fields are for the backend only. */
export type StoredChat = Omit<Chat, 'created' | 'messageState'> & {
  created?: Date;
  messageState?: MessageState | 'taken';
  /** Of a scene that the learner described there is no topic. */
  topic?: TopicId;
  conversationLevel?: LevelId;
  /** The newest of the learner's messages that has been assessed. */
  assessedUpTo?: string;
  /** The review has begun, and its last message is still to come. */
  isReviewing?: boolean;
};

export type StoredMessage = Omit<ChatMessage, 'createdAt' | 'updatedAt'> & {
  createdAt?: Date;
  updatedAt?: Date;
};

/** Whose chat it is. Only this list is safe from changes by the app. */
export const learnerOf = ({ userIds }: StoredChat): string => userIds[0] ?? '';

export interface Conversation {
  /** Of the chat's document. */
  path: string;
  chat: StoredChat;
  /** Oldest first. */
  messages: StoredMessage[];
}

/** An odd message must not silence the partner. The times are dates here, and stay as they are. */
function toSoundMessage({
  createdAt,
  updatedAt,
  ...stored
}: StoredMessage): StoredMessage | undefined {
  const message = readMessage({ id: stored.id, data: () => stored });
  return message && { ...message, createdAt, updatedAt };
}

export function readConversation(records: Records, path: string): Conversation | undefined {
  const chat = records.get<StoredChat>(path);
  if (!chat) return undefined;
  const messages = records
    .list<StoredMessage>(`${path}/messages`)
    .flatMap(({ data }) => toSoundMessage(data) ?? [])
    .sort(compareMessages);
  return { path, chat, messages };
}

/** The conversation with a turn whose own document may arrive later than the hand-over. */
export function withTurn(conversation: Conversation, turn?: StoredMessage): Conversation {
  const { messages } = conversation;
  if (!turn || messages.some(({ id }) => id === turn.id)) return conversation;
  return { ...conversation, messages: [...messages, turn].sort(compareMessages) };
}

const isFromLearner = ({ from }: StoredMessage): boolean => from !== PARTNER && from !== TUTOR;

export const newestOfLearner = ({ messages }: Conversation): StoredMessage | undefined =>
  messages.filter(isFromLearner).at(-1);

/** What followed a message; without one, everything. Lines of scripts don't count. */
export const answersAfter = (
  { messages }: Conversation,
  message: StoredMessage | undefined,
): StoredMessage[] =>
  messages
    .slice(message ? messages.indexOf(message) + 1 : 0)
    .filter((later) => !later.isMockMessage);

/** What the learner wrote or said to the partner, without the lines of scripts. */
export const learnerTurns = ({ messages }: Conversation): StoredMessage[] =>
  messages.filter(
    (message) => isFromLearner(message) && message.to === PARTNER && !message.isMockMessage,
  );

export const textsOfPartner = ({ messages }: Conversation): string[] =>
  messages.flatMap(({ from, content }) =>
    from === PARTNER && content.textLearn ? [content.textLearn] : [],
  );

/** A message that follows all others: to the learner, or from the learner to the partner. */
export function createMessage(
  { chat, messages }: Conversation,
  from: string,
  content: ChatMessageContent,
): StoredMessage {
  const now = new Date();
  const learner = learnerOf(chat);
  return {
    id: randomUUID(),
    from,
    to: from === learner ? PARTNER : learner,
    content,
    createdAt: now,
    updatedAt: now,
    isUnsafe: false,
    totalMsgsAtGeneration: (messages.at(-1)?.totalMsgsAtGeneration ?? -1) + 1,
  };
}
