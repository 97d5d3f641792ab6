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
  return tutorGoesOn(messages) || (!isSigningUp && chatIsLoadingMessage(messages, uid));
}

/** What the tutor has announced holds through its next messages, until one of them says otherwise. */
function tutorGoesOn(messages: ChatMessage[]): boolean {
  for (const { from, content } of messages) {
    if (from !== aiInChat.AI_TUTOR || content.finalShitSandwhich) return false;
    if (content.stayLoading !== undefined) return content.stayLoading;
  }
  return false;
}
