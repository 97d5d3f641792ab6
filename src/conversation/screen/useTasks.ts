import { useEffect, useState } from 'react';
import { platformOnSnapshotDocument } from '@/core/platform/cloud/database';
import { type ChatTask, readChat } from '@/core/records/chat';
import { getChatDocument } from '../data/chatRecords';
import type { ChatSession } from './session/chatSession';

/**
 * The chat's tasks. A visitor's placement is made in English, before anybody knows their language,
 * so there they follow the backend, which writes them anew when the talk begins.
 */
export function useTasks({ chat, transcriptId, isPlacement }: ChatSession): ChatTask[] | undefined {
  const [tasks, setTasks] = useState(chat.tasks);
  useEffect(() => {
    if (!isPlacement) return;
    return platformOnSnapshotDocument(getChatDocument(transcriptId), {
      next(snapshot) {
        const stored = readChat(snapshot)?.tasks;
        if (stored) setTasks(stored);
      },
    });
  }, [transcriptId, isPlacement]);
  return tasks;
}
