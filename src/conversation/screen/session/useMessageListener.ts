import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { getMessagesQuery, toChatMessages } from '@/conversation/data/messageStore';
import { aiInChat } from '@/core/config/dataNames';
import {
  type PlatformQuerySnapshot,
  platformOnSnapshotQuery,
} from '@/core/platform/cloud/database';
import { messageActionsDictAtom } from '@/core/state/chatScreenAtoms';
import type { ChatSession } from './chatSession';
import { mergeMessages } from './mergeMessages';

/** Every change comes with the messages of this many places, however long the chat grows. */
const WINDOW = 6;

type Options = {
  /** The conversation has been opened. */
  isReady: boolean;
  /** The tutor has given the last feedback on the conversation. */
  onFinalFeedback: () => void;
  onFailure: (error: unknown) => void;
};

/** Keeps the messages as the server has them while somebody looks at the screen. */
export function useMessageListener(session: ChatSession, options: Options) {
  const isFocused = useIsFocused();
  const isListening = options.isReady && isFocused;
  const finalFeedbackId = useRef('');

  const show = useEffectEvent(({ docs, metadata }: PlatformQuerySnapshot) => {
    // The app's own writes show already. Only what the server has confirmed may correct them.
    if (metadata.hasPendingWrites || metadata.fromCache) return;
    const { current: shown } = session.chatMessages.valueRef;
    const messages = mergeMessages(
      shown,
      toChatMessages(docs),
      session.get(messageActionsDictAtom),
    );

    const newest = messages[0];
    const isFinal = newest?.from === aiInChat.AI_TUTOR && newest.content.finalShitSandwhich;
    if (isFinal && newest.id !== finalFeedbackId.current) {
      finalFeedbackId.current = newest.id;
      options.onFinalFeedback();
    }
    session.chatMessages.setValue(messages);
  });
  const fail = useEffectEvent(options.onFailure);

  useEffect(() => {
    if (!isListening) return;
    return platformOnSnapshotQuery(getMessagesQuery(session.transcriptId, WINDOW), {
      next: (snapshot) => show(snapshot),
      error: (error) => fail(error),
    });
  }, [isListening, session]);
}
