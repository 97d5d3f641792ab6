import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { getPredefinedMessagesPath } from '@/conversation/data/chatRecords';
import { toChatMessages } from '@/conversation/data/messageStore';
import { db } from '@/core/backend/backend';
import { aiInChat } from '@/core/config/dataNames';
import {
  platformCollection,
  platformOnSnapshotQuery,
  platformQuery,
} from '@/core/platform/cloud/database';
import type { ChatMessage } from '@/core/records/message';

/** What the learner is to say next in guided mode, for as long as it is prepared. */
export function usePreparedTurn(transcriptId: string): ChatMessage | undefined {
  const isFocused = useIsFocused();
  const [turn, setTurn] = useState<ChatMessage>();

  useEffect(() => {
    if (!isFocused) return;
    const query = platformQuery({
      colRef: platformCollection(db, getPredefinedMessagesPath(transcriptId)),
      orderByConstraints: [['totalMsgsAtGeneration', 'asc']],
    });
    return platformOnSnapshotQuery(query, {
      next({ docs, metadata }) {
        const next = toChatMessages(docs).at(-1);
        // Without the server's word, a turn may only be unknown here.
        if (!next && metadata.fromCache) return;
        if (next?.from === aiInChat.AI_CONVERSATIONPARTNER) return;
        setTurn((current) => (current?.id === next?.id ? current : next));
      },
    });
  }, [isFocused, transcriptId]);
  return turn;
}
