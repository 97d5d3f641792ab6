import {
  filterMsgsUserToPartner,
  getMessageDocument,
  getNextMessageNumber,
  toTranscriptWindow,
  updateFirestoreTranscript,
} from '@/conversation/data/chatRecords';
import { aiInChat } from '@/core/config/dataNames';
import { platformDocUpdate } from '@/core/platform/cloud/database';
import type { ChatMessage } from '@/core/records/message';
import {
  numMessagesRequiredAtom,
  sentBeforeAtom,
  talkingToTutorAtom,
} from '@/core/state/chatScreenAtoms';
import { isJustComplete } from '../endings/completion';
import type { ChatSession } from './chatSession';
import { getStoredTime, isConfirmed } from './mergeMessages';

/**
 * A turn that waited for the network while another device talked on has a number from back then.
 * It goes to the end, where it gets its answer, and so does what the script has said after it.
 * Takes and gives the list as the server has it.
 */
export function moveOvertakenTurn(session: ChatSession, messages: ChatMessage[]): ChatMessage[] {
  const overtaken = findOvertaken(session.chatMessages.value, messages);
  const [newest] = overtaken;
  if (!newest) return messages;

  const { transcriptId } = session;
  let moved = messages.filter((message) => !overtaken.includes(message));
  for (const message of overtaken.reverse()) {
    const place = { totalMsgsAtGeneration: getNextMessageNumber(moved) };
    moved = [{ ...message, ...place }, ...moved];
    platformDocUpdate(getMessageDocument(message, transcriptId), place).catch((error) =>
      console.error(`The message ${message.id} could not be moved to the end:`, error),
    );
  }
  updateFirestoreTranscript(
    {
      ...askForAnswer(session, newest, moved),
      temporaryTranscriptMessages: toTranscriptWindow(moved),
      'numberOfMessages.total': moved.length,
    },
    transcriptId,
  );
  return moved;
}

function askForAnswer(session: ChatSession, turn: ChatMessage, messages: ChatMessage[]) {
  const { isMockMessage } = turn;
  // What the tutor is to do, the script itself tells the backend.
  if (isMockMessage && session.get(talkingToTutorAtom)) return undefined;
  const turns = filterMsgsUserToPartner(messages, turn.from);
  const completesChat =
    turns[0]?.id === turn.id &&
    isJustComplete({
      sent: turns.length,
      sentBefore: session.get(sentBeforeAtom),
      required: session.get(numMessagesRequiredAtom),
    });
  return {
    lastSender: turn.from,
    currentReceiver: isMockMessage ? aiInChat.AI_CONVERSATIONPARTNER : turn.to,
    messageState: completesChat ? 'loaded' : 'loading',
  };
}

/** What was underway, newest first, if it has been stored after all others but doesn't stand last. */
function findOvertaken(shown: ChatMessage[], messages: ChatMessage[]): ChatMessage[] {
  const sent = new Set(shown.filter((message) => !isConfirmed(message)).map(({ id }) => id));
  const underway = messages.filter((message) => sent.has(message.id) && isConfirmed(message));
  const first = underway.at(-1);
  const time = first && getStoredTime(first);
  if (!first || time === undefined) return [];

  const newer = messages.slice(0, messages.indexOf(first)).filter(({ id }) => !sent.has(id));
  const isEarlier = (other: ChatMessage) => (getStoredTime(other) ?? time) < time;
  return newer.length > 0 && newer.every(isEarlier) ? underway : [];
}
