import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { filterMsgsUserToPartner } from '@/conversation/data/chatRecords';
import { userAtom } from '@/core/state/appAtoms';
import {
  chatMessagesAtom,
  conversationCompletionAtom,
  numMessagesRequiredAtom,
  sentBeforeAtom,
} from '@/core/state/chatScreenAtoms';
import type { ChatSession } from '../session/chatSession';
import { getCompletion, isJustComplete } from './completion';

/** Whether enough messages are sent. Each message that completes the chat calls `onComplete` once. */
export function useCompletion(
  session: ChatSession,
  onComplete: (messageId: string) => void,
): boolean {
  const messages = useAtomValue(chatMessagesAtom);
  const completingId = useRef<string>(undefined);

  const setConversationOverCheck = useEffectEvent(() => {
    const turns = filterMsgsUserToPartner(messages, session.get(userAtom)?.uid ?? '');
    const counts = {
      sent: turns.length,
      sentBefore: session.get(sentBeforeAtom),
      required: session.get(numMessagesRequiredAtom),
    };
    session.set(conversationCompletionAtom, getCompletion(counts));
    const newestId = turns[0]?.id;
    if (!newestId || !isJustComplete(counts) || newestId === completingId.current) return;
    completingId.current = newestId;
    onComplete(newestId);
  });
  useEffect(() => {
    if (messages.length > 0) setConversationOverCheck();
  }, [messages]);

  return useAtomValue(conversationCompletionAtom) === 1;
}
