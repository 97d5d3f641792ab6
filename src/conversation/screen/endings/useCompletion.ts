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
export function useCompletion(session: ChatSession, onComplete: () => void): boolean {
  const messages = useAtomValue(chatMessagesAtom);
  const completingId = useRef<string>(undefined);

  const count = useEffectEvent(() => {
    const turns = filterMsgsUserToPartner(messages, session.get(userAtom)?.uid ?? '');
    const counts = {
      sent: turns.length,
      sentBefore: session.get(sentBeforeAtom),
      required: session.get(numMessagesRequiredAtom),
    };
    session.set(conversationCompletionAtom, getCompletion(counts));
    const newestId = turns[0]?.id;
    if (!isJustComplete(counts) || newestId === completingId.current) return;
    completingId.current = newestId;
    onComplete();
  });
  useEffect(() => {
    if (messages.length > 0) count();
  }, [messages]);

  return useAtomValue(conversationCompletionAtom) === 1;
}
