import { aiInChat } from '@/core/config/dataNames';
import { isDetox } from '@/core/config/flags';
import { platformServerTimestamp, platformSetDoc } from '@/core/platform/cloud/database';
import type { MessageState } from '@/core/records/chat';
import type { ChatMessage, ChatMessageAction, ChatMessageContent } from '@/core/records/message';
import { hashString } from '@/core/utils/text';
import { sleep } from '@/core/utils/timing';
import {
  getMessageDocument,
  getNextMessageNumber,
  hashOfNow,
  updateConversationTranscript,
} from '../data/chatRecords';
import type { ScriptContext } from './scriptContext';

type LineOptions = {
  /** For a line that every device with the chat open would post: under one id it is there once. */
  id?: string;
  /** Waits as long as typing the line would take. */
  useRandomDelay?: boolean;
  /** Milliseconds on top of that delay; may be negative. */
  randomDelayAddition?: number;
  /** Asked after the delay: a line that no longer fits the conversation is left out. */
  isStillWanted?: () => boolean;
  /** Answer elements, for lines of the tutor only. */
  actions?: ChatMessageAction[];
  /** What the backend is to do next; nothing, unless it is said. */
  transcriptState?: MessageState;
  /** Stores the line and leaves the chat document alone. */
  skipUpdatingTranscript?: boolean;
  /** Shows the line and stores nothing. */
  onlyUpdateLocalState?: boolean;
  /** As whom the backend is to answer, when that isn't the addressee. */
  overrideReceiver?: string;
  /** Whether the input goes to the tutor next, whoever has spoken. */
  forceSetTalkingToTutor?: boolean;
  /** Address of a picture that shows with the line. */
  imagePath?: string;
  testId?: string;
};

type MockMessageOptions = LineOptions &
  Omit<ScriptContext, 'userAccount' | 'hideHelpers' | 't' | 'h'> & {
    content: ChatMessageContent;
    from: string;
    to: string;
  };

/** Posts a line that the app itself puts into the conversation; ends once it is stored. */
export async function mockMessage(options: MockMessageOptions): Promise<void> {
  // Also without a delay the line waits for its turn, until the caller's next statements have run.
  await sleep(options.useRandomDelay ? typingDelay(options) : 0);
  if (options.isStillWanted?.() === false) return;
  const message = buildLine(options);
  const [newest, ...older] = options.chatMessages.valueRef.current;
  if (older.some(({ id }) => id === options.id)) return;
  if (newest && newest.id === options.id) {
    // Another device was quicker, but the answer elements never leave a device.
    return showLine({ ...newest, content: message.content }, older, options);
  }
  showLine(message, options.chatMessages.valueRef.current, options);
  if (!options.onlyUpdateLocalState) await storeLine(message, options);
}

function typingDelay({ content, randomDelayAddition = 0 }: MockMessageOptions): number {
  const { length } = content.textKnown ?? content.textLearn ?? '';
  const base = length === 0 ? 2500 : Math.min(3000, 45 * length);
  return Math.max(0, base * (1.1 + 0.2 * Math.random()) + randomDelayAddition);
}

function buildLine(options: MockMessageOptions): ChatMessage {
  const { user, from, to, content, actions, imagePath, testId } = options;
  if (actions && from !== aiInChat.AI_TUTOR) {
    console.warn('actions are only allowed for AI_TUTOR');
  }
  return {
    id: options.id ?? `${from}_${hashOfNow(user.uid)}`,
    from,
    to,
    content: { type: user.uid, ...content, ...(actions && { actions }) },
    createdAt: platformServerTimestamp(),
    updatedAt: platformServerTimestamp(),
    totalMsgsAtGeneration: getNextMessageNumber(options.chatMessages.valueRef.current),
    isUnsafe: false,
    isMockMessage: true,
    ...(imagePath && { imagePath }),
    ...(isDetox && testId && { testId }),
  };
}

function showLine(message: ChatMessage, before: ChatMessage[], options: MockMessageOptions) {
  const { actions, chatMessages, messageActionsDict, overrideReceiver } = options;
  if (actions) {
    options.setMessageActionsDict({ ...messageActionsDict.current, [message.id]: { actions } });
  }
  chatMessages.setValue([message, ...before]);

  const speakers = overrideReceiver ? [overrideReceiver] : [message.from, message.to];
  const isWithTutor = options.forceSetTalkingToTutor ?? speakers.includes(aiInChat.AI_TUTOR);
  options.setTalkingToTutor(isWithTutor);
  options.setDisablePartnerSwitching(isWithTutor);
}

async function storeLine(message: ChatMessage, options: MockMessageOptions) {
  const { actions, transcriptId, user } = options;
  const captions = actions?.map(({ element, text = '' }) => (element === 'button' ? text : ''));
  const stored = {
    ...message,
    content: { ...message.content, ...(actions && { actions: captions }) },
  };
  await platformSetDoc(getMessageDocument(message, transcriptId), stored);
  if (options.skipUpdatingTranscript) return;

  await updateConversationTranscript({
    transcriptId,
    messages: options.chatMessages.valueRef.current,
    uid: user.uid,
    lastSender: message.from,
    currentReceiver: options.overrideReceiver ?? message.to,
    messageState: options.transcriptState ?? 'loaded',
  });
}

/** The id of the line that this message calls for, the same on every device and at every try. */
export const getIdOfLineAfter = (messageId: string, from: string = aiInChat.AI_TUTOR): string =>
  `${from}_${hashString(messageId)}`;

type PostLine = (context: ScriptContext, text: string, options?: LineOptions) => Promise<void>;

/** A line of the tutor to the learner. */
export const postTutorLine: PostLine = (context, text, options) => {
  const people = { from: aiInChat.AI_TUTOR, to: context.user.uid };
  return mockMessage({ ...context, ...options, ...people, content: { textKnown: text } });
};

/** A line to the tutor in the learner's name. */
export const postLearnerLine: PostLine = (context, text, options) => {
  const people = { from: context.user.uid, to: aiInChat.AI_TUTOR };
  return mockMessage({ ...context, ...options, ...people, content: { textKnown: text } });
};

/** Runs a script's step without waiting. A line that can't be stored ends the script. */
export function runStep(step: Promise<unknown>) {
  step.catch((error) => console.error('The scripted conversation has stopped:', error));
}

/** The action of an answer element that hands over what the learner chose or wrote. */
export const onAnswer =
  (proceed: (answer: string) => Promise<unknown>): ChatMessageAction['action'] =>
  (answer) => {
    if (answer) runStep(proceed(answer));
  };
