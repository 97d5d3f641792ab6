import { useEffect, useState } from 'react';
import { platformOnSnapshotDocument } from '@/core/platform/cloud/database';
import { type Chat, readChat } from '@/core/records/chat';
import { getChatDocument } from '../data/chatRecords';
import type { ChatSession } from './session/chatSession';

/**
 * The open chat as it is stored now. A visitor's placement is made in English, before anybody knows
 * their languages: the answers in the chat then change those and the partner's name, and the backend
 * writes the tasks anew when the talk begins.
 */
export function useOpenChat({ chat, transcriptId, isPlacement }: ChatSession): Chat {
  const [stored, setStored] = useState(chat);
  useEffect(() => {
    if (!isPlacement) return;
    return platformOnSnapshotDocument(getChatDocument(transcriptId), {
      next: (snapshot) => setStored((known) => readChat(snapshot) ?? known),
    });
  }, [transcriptId, isPlacement]);
  return stored;
}
