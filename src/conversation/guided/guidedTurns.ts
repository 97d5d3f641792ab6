import { guidedMode } from '@/core/config/constants';
import { aiInChat } from '@/core/config/dataNames';
import { platformServerTimestamp } from '@/core/platform/cloud/database';
import type { ChatMessage } from '@/core/records/message';
import { getNextMessageNumber } from '../data/chatRecords';

/**
 * The prepared turn, once the partner has spoken and while no reply is awaited. It stays prepared
 * until the partner has answered, also when the learner has sent it or said something of their own.
 */
export function getOpenTurn(turn: ChatMessage | undefined, messages: ChatMessage[]) {
  const hasPartnerSpoken = messages.some(({ from }) => from === aiInChat.AI_CONVERSATIONPARTNER);
  const isSent = messages.some(({ id }) => id === turn?.id);
  const isReplyAwaited = messages[0]?.from === turn?.from;
  return hasPartnerSpoken && !isSent && !isReplyAwaited ? turn : undefined;
}

/** Whether no exercise is to be expected: nobody has spoken yet, or the tutor has the word. */
export const isPartnerSilent = ([newest]: ChatMessage[]): boolean =>
  !newest || newest.from === aiInChat.AI_TUTOR || newest.to === aiInChat.AI_TUTOR;

/** The turn as the learner's message after these. It is said now, not when it was prepared. */
export const toSentTurn = (turn: ChatMessage, messages: ChatMessage[]): ChatMessage => ({
  ...turn,
  exerciseData: { ...turn.exerciseData, type: turn.exerciseData?.type ?? guidedMode.pronounce },
  createdAt: platformServerTimestamp(),
  updatedAt: platformServerTimestamp(),
  totalMsgsAtGeneration: getNextMessageNumber(messages),
});
