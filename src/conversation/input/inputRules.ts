import { atom } from 'jotai';
import { chatIsLoadingMessage, shouldDisableChatInput } from '@/core/chat/chatHelpers';
import { MESSAGES_BEFORE_ACCOUNT_FORCE } from '@/core/config/constants';
import type { ChatMessage } from '@/core/records/message';
import { userAtom } from '@/core/state/appAtoms';
import { chatMessagesAtom, shouldDisableChatInputAtom } from '@/core/state/chatScreenAtoms';
import { filterMsgsUserToPartner } from '../data/chatRecords';

type Conversation = {
  /** Newest first. */
  messages: ChatMessage[];
  uid: string;
  /** The footer of the messages offers to leave. */
  hasFinishFooterAction: boolean;
};

/** A stored message holds only captions: nobody can answer with those. */
export const offersAnswers = (message: ChatMessage | undefined) =>
  message?.content.actions?.some((action) => typeof action !== 'string') ?? false;

/** Another device has asked this, and only that one has the buttons. */
const isAskedElsewhere = (message: ChatMessage | undefined) =>
  Boolean(message?.content.actions?.length) && !offersAnswers(message);

/** Whether the learner answers in their own words, not with buttons, and may still say something. */
export function isInputShown(conversation: Conversation & { isPlacement: boolean }): boolean {
  const { messages, uid, isPlacement, hasFinishFooterAction } = conversation;
  if (messages.slice(0, 2).some(offersAnswers) && !isAskedElsewhere(messages[0])) return false;
  if (!isPlacement) return true;
  const count = filterMsgsUserToPartner(messages, uid).length;
  return !hasFinishFooterAction && count < MESSAGES_BEFORE_ACCOUNT_FORCE;
}

/** Whether the learner may say something now, in their own words. */
export const isLearnersTurnAtom = atom((get) => {
  const messages = get(chatMessagesAtom);
  const uid = get(userAtom)?.uid ?? '';
  const isClosed = get(shouldDisableChatInputAtom);
  return !offersAnswers(messages[0]) && !shouldDisableChatInput(messages, uid, isClosed);
});

/** What the empty field says, as a key of its texts; "inputPlaceholderTutor" has variants. */
export function getPlaceholder(
  { messages, uid, hasFinishFooterAction }: Conversation,
  talkingToTutor: boolean,
) {
  if (offersAnswers(messages[0])) return 'inputPlaceholderLastMessageActions';
  if (chatIsLoadingMessage(messages, uid)) return 'inputPlaceholderWriteLoading';
  if (!talkingToTutor) return 'inputPlaceholderWrite';
  return hasFinishFooterAction ? 'inputPlaceholderLastMessageActions' : 'inputPlaceholderTutor';
}
