import { chatIsLoadingMessage } from '@/core/chat/chatHelpers';
import { aiInChat } from '@/core/config/dataNames';
import type { ChatMessage } from '@/core/records/message';

type Situation = {
  /** Newest first. */
  messages: ChatMessage[];
  uid: string;
  isPlacement: boolean;
  isSigningUp: boolean;
};

/** Whether the partner or the tutor is about to say something. */
export function isReplyAwaited({ messages, uid, isPlacement, isSigningUp }: Situation): boolean {
  // The placement begins with questions of the app itself.
  if (isPlacement && messages.length < 2) return false;
  const newest = messages[0];
  const goesOn = newest?.from === aiInChat.AI_TUTOR && newest.content.stayLoading === true;
  return goesOn || (!isSigningUp && chatIsLoadingMessage(messages, uid));
}
