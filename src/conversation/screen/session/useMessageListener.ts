import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getMessagesQuery, toChatMessages } from '@/conversation/data/messageStore';
import { announceRewind } from '@/conversation/data/rewinds';
import { aiInChat } from '@/core/config/dataNames';
import {
  type PlatformQuerySnapshot,
  platformOnSnapshotQuery,
} from '@/core/platform/cloud/database';
import type { ChatMessage } from '@/core/records/message';
import { messageActionsDictAtom } from '@/core/state/chatScreenAtoms';
import type { ChatSession } from './chatSession';
import { joinsShownMessages, mergeMessages, withoutDeleted } from './mergeMessages';
import { moveOvertakenTurn } from './overtakenTurn';

/** Every change comes with the messages of this many places, however long the chat grows. */
const WINDOW = 6;

type Options = {
  /** The conversation has been opened. */
  isReady: boolean;
  /** The tutor has given the last feedback on the conversation, in the message with this id. */
  onFinalFeedback: (messageId: string) => void;
  onFailure: (error: unknown) => void;
  /** The server has no messages of this chat, or none any more. */
  onEmpty: () => void;
};

/** Keeps the messages as the server has them while somebody looks at the screen. */
export function useMessageListener(session: ChatSession, options: Options) {
  const isFocused = useIsFocused();
  const isListening = options.isReady && isFocused;
  /** Messages are missing, so the next answer has to bring them all. */
  const [hasGap, setHasGap] = useState(false);
  const finalFeedbackId = useRef('');

  const show = useEffectEvent(({ docs, metadata }: PlatformQuerySnapshot, limit?: number) => {
    // The app's own writes show already. Only what the server has confirmed may correct them.
    if (metadata.hasPendingWrites || metadata.fromCache) return;
    if (docs.length === 0) options.onEmpty();
    const { current: shown } = session.chatMessages.valueRef;
    const stored = toChatMessages(docs);
    const isWholeChat = docs.length !== limit;
    if (!isWholeChat && !joinsShownMessages(shown, stored)) return setHasGap(true);
    if (!limit) setHasGap(false);
    const left = isWholeChat ? withoutDeleted(shown, stored) : shown;
    const merged = mergeMessages(left, stored, session.get(messageActionsDictAtom));
    const messages = moveOvertakenTurn(session, merged);

    if (hasLostMessages(shown, messages)) announceRewind(session);
    // After a reload or a time offline, the goodbye may have followed it already.
    const final = messages.find(isFinalFeedback);
    if (final && final.id !== finalFeedbackId.current) {
      finalFeedbackId.current = final.id;
      options.onFinalFeedback(final.id);
    }
    session.chatMessages.setValue(messages);
  });
  const fail = useEffectEvent(options.onFailure);

  useEffect(() => {
    if (!isListening) return;
    const limit = hasGap ? undefined : WINDOW;
    return platformOnSnapshotQuery(getMessagesQuery(session.transcriptId, limit), {
      next: (snapshot) => show(snapshot, limit),
      error: (error) => fail(error),
    });
  }, [isListening, hasGap, session]);
}

const isFinalFeedback = ({ from, content }: ChatMessage) =>
  from === aiInChat.AI_TUTOR && content.finalShitSandwhich;

/** Another device has mended a message, or opened the chat, which clears the tutor's part away. */
function hasLostMessages(before: ChatMessage[], now: ChatMessage[]) {
  const ids = new Set(now.map(({ id }) => id));
  return before.some(({ id }) => !ids.has(id));
}
