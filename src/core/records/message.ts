import type { FieldValue, Timestamp } from 'firebase/firestore';
import { isObject } from '../utils/records';
import type { AccentCode } from './account';
import {
  asStored,
  fields,
  flag,
  listOf,
  number,
  oneOf,
  orElse,
  readDocument,
  required,
  type Stored,
  text,
  time,
} from './reading';

export type ExerciseData = {
  type?: 'shuffle' | 'pronounce' | 'cloze' | 'free';
  data?: {
    answerSentenceWords?: string[];
    extraWords?: string[];
    sentence?: string;
    answer?: string;
    incorrectOptions?: string[];
  };
};

/** A document of a chat's "messages" or "predefinedMessages". */
export type ChatMessage = {
  id: string;
  /** The learner's user id, "ai_conversationpartner" or "ai_tutor". */
  from: string;
  to: string;
  content: ChatMessageContent;
  /** A marker until the server has confirmed the write. */
  createdAt: Timestamp | FieldValue | null;
  updatedAt: Timestamp | FieldValue | null;
  totalMsgsAtGeneration: number;
  isUnsafe: boolean;
  isMockMessage?: boolean;
  isPredefinedMessage?: boolean;
  exerciseData?: ExerciseData;
  imagePath?: string;
  testId?: string;
  dummy?: boolean;
};

export type ChatMessageContent = {
  type?: string;
  /** What is said from or to the partner. */
  textLearn?: string;
  /** What is said from or to the tutor; beside `textLearn` its translation. */
  textKnown?: string;
  /** Answer elements in the local list; captions only in the stored copy. */
  actions?: ChatMessageAction[] | string[];
  /** "correct", "corrected", "flagged", "bigdiff", "unknown", "error", "failed" or a newer one. */
  correctionStatus?: string;
  correction?: string;
  /** Items separated by "•". */
  explanation?: string;
  originalMessage?: string;
  /** The tutor has more to say. */
  stayLoading?: boolean;
  /** The last message of the tutor's review. */
  finalShitSandwhich?: boolean;
  /** The place of a task in its chat, from 0. */
  taskFulfilled?: number;
};

/** An answer control under a scripted tutor message. It never leaves the device. */
export type ChatMessageAction = {
  element: 'button' | 'languageSelect' | 'generalSelect' | 'generalInput';
  action: (answer?: string) => void;
  text?: string;
  type?: 'primary' | 'secondary';
  iconName?: string;
  iconPack?: string;
  selectedLanguage?: AccentCode;
  contentDefinition?: 'howDidYouHearAboutUs' | 'conversationLevel';
  /** Key prefix of a selector's texts. */
  tPrefix?: string;
  /** Choices given directly in place of a definition, and the key shown as chosen. */
  content?: { key: string; [field: string]: unknown }[];
  selected?: string;
  validate?: 'name';
  inputPlaceholder?: string;
};

const content = fields<ChatMessageContent>({
  type: text,
  textLearn: text,
  textKnown: text,
  actions: listOf(text),
  correctionStatus: text,
  correction: text,
  explanation: text,
  originalMessage: text,
  stayLoading: flag,
  finalShitSandwhich: flag,
  taskFulfilled: number,
});

const message = fields<ChatMessage>({
  id: required(text),
  from: required(text, ''),
  to: orElse(text, ''),
  content: required(content, {}),
  createdAt: orElse<ChatMessage['createdAt']>(time, null),
  updatedAt: orElse<ChatMessage['updatedAt']>(time, null),
  totalMsgsAtGeneration: required(number, 0),
  isUnsafe: orElse(flag, false),
  isMockMessage: flag,
  isPredefinedMessage: flag,
  exerciseData: fields<ExerciseData>({
    type: oneOf('shuffle', 'pronounce', 'cloze', 'free'),
    data: fields({
      answerSentenceWords: listOf(text),
      extraWords: listOf(text),
      sentence: text,
      answer: text,
      incorrectOptions: listOf(text),
    }),
  }),
  imagePath: text,
  testId: asStored,
  dummy: asStored,
});

/** The stored message; nothing for a placeholder, nor for one without content, which would seem to load. */
export function readMessage({
  id,
  data,
}: Stored<{ dummy?: unknown; content?: unknown }>): ChatMessage | undefined {
  const stored = data();
  if (stored.dummy) return undefined;
  const found = readDocument(`message ${id}`, message, { ...stored, id });
  return isObject(stored.content) ? found : undefined;
}
