import type { Timestamp } from 'firebase/firestore';
import type { AccentCode } from './account';
import type { ChatMessage } from './message';
import {
  asStored,
  fields,
  flag,
  listOf,
  mapOf,
  number,
  oneOf,
  orElse,
  readDocument,
  required,
  type Stored,
  text,
  time,
} from './reading';

export type ConversationType = 'custom' | 'personalized' | 'tutor' | 'placement';

export type ChatTask = { taskText: string; achieved: boolean };

export type ChatDescription = {
  /** The partner's name. */
  name?: string;
  /** Whom the partner plays. */
  conversationPartner?: string;
  /** The scene. */
  about?: string;
  [text: string]: string | undefined;
};

/** A document of the chats collection. The backend creates it; older ones lack some fields. */
export type Chat = {
  userIds: string[];
  userId: string;
  learnLanguage: AccentCode;
  knownLanguage: AccentCode;
  conversationType: ConversationType;
  completed?: boolean;
  created?: Timestamp;
  img?: string;
  isTrialConversation?: boolean;
  /** A copy of a scene that somebody has shared. */
  isShared?: boolean;
  conversationName?: string;
  skills?: string[];
  tasks?: ChatTask[];
  aiGender?: 'MALE' | 'FEMALE';
  conversationHandling?: {
    isCustomConversation?: boolean;
    description?: ChatDescription;
    /** The same in English, for language models that do better with it. */
    descriptionEN?: ChatDescription;
  };
  estimatedLevels?: string[];
  skillProgress?: { id: string; oldProgress: number; newProgress: number }[];
  lastEditedBy?: string;
  lastSender?: string;
  currentReceiver?: string;
  messageState?: MessageState;
  temporaryTranscriptMessages?: Partial<ChatMessage>[];
  numberOfMessages?: Record<string, number>;
  isLastUserMessagePredefined?: boolean;
  waitingForLLM?: { counter: number; lastAmountPredefinedMessages: number };
  correctionBeforeMessage?: boolean;
};

/** What the backend is to do with the turn that the app has just handed over. */
export type MessageState =
  'loading' | 'loaded' | 'correctButDontRespond' | 'giveFeedback' | 'doAssessment';

const description = mapOf(text);
const task = fields<ChatTask>({ taskText: required(text, ''), achieved: orElse(flag, false) });
const progress = required(number, 0);

const chat = fields<Chat>({
  userIds: listOf(text),
  userId: text,
  learnLanguage: text,
  knownLanguage: text,
  conversationType: oneOf('custom', 'personalized', 'tutor', 'placement'),
  completed: flag,
  created: time,
  img: text,
  isTrialConversation: flag,
  isShared: flag,
  conversationName: text,
  skills: listOf(text),
  // An odd task stays as an empty one: messages name the task that they fulfil by its place.
  tasks: listOf(required(task, { taskText: '' })),
  aiGender: oneOf('MALE', 'FEMALE'),
  conversationHandling: fields({
    isCustomConversation: flag,
    description,
    descriptionEN: description,
  }),
  estimatedLevels: listOf(text),
  skillProgress: listOf(
    fields({ id: required(text, ''), oldProgress: progress, newProgress: progress }),
  ),
  lastEditedBy: asStored,
  lastSender: asStored,
  currentReceiver: asStored,
  messageState: asStored,
  temporaryTranscriptMessages: asStored,
  numberOfMessages: mapOf(number),
  isLastUserMessagePredefined: flag,
  waitingForLLM: asStored,
  correctionBeforeMessage: flag,
});

/** The stored chat; nothing when the document doesn't exist. */
export function readChat(document: Stored<object>): Chat;
export function readChat(document: Stored): Chat | undefined;
export function readChat(document: Stored): Chat | undefined {
  const stored = document.data();
  return stored && readDocument(`chat ${document.id}`, chat, stored);
}
