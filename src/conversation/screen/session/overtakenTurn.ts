import {
  filterMsgsUserToPartner,
  getMessageDocument,
  getNextMessageNumber,
  toTranscriptWindow,
  updateFirestoreTranscript,
} from '@/conversation/data/chatRecords';
import { platformDocUpdate } from '@/core/platform/cloud/database';
import type { ChatMessage } from '@/core/records/message';
import { numMessagesRequiredAtom, sentBeforeAtom } from '@/core/state/chatScreenAtoms';
import { isJustComplete } from '../endings/completion';
import type { ChatSession } from './chatSession';
import { getStoredTime } from './mergeMessages';

/**
 * A turn that waited for the network while another device talked on has a number from back then.
 * It goes to the end, where it gets its answer. Takes and gives the list as the server has it.
 */
export function moveOvertakenTurn(session: ChatSession, messages: ChatMessage[]): ChatMessage[] {
  const turn = findOvertakenTurn(session.chatMessages.value[0], messages);
  if (!turn) return messages;

  const { transcriptId } = session;
  const others = messages.filter((message) => message !== turn);
  const place = { totalMsgsAtGeneration: getNextMessageNumber(others) };
  const moved = [{ ...turn, ...place }, ...others];
  platformDocUpdate(getMessageDocument(turn, transcriptId), place).catch((error) =>
    console.error(`The message ${turn.id} could not be moved to the end:`, error),
  );
  const turns = filterMsgsUserToPartner(moved, turn.from);
  const completesChat =
    turns[0]?.id === turn.id &&
    isJustComplete({
      sent: turns.length,
      sentBefore: session.get(sentBeforeAtom),
      required: session.get(numMessagesRequiredAtom),
    });
  updateFirestoreTranscript(
    {
      lastSender: turn.from,
      currentReceiver: turn.to,
      messageState: completesChat ? 'loaded' : 'loading',
      temporaryTranscriptMessages: toTranscriptWindow(moved),
      'numberOfMessages.total': moved.length,
    },
    transcriptId,
  );
  return moved;
}

/** The turn that was underway, if it has been stored after all others but doesn't stand last. */
function findOvertakenTurn(sent: ChatMessage | undefined, messages: ChatMessage[]) {
  if (!sent || sent.isMockMessage || getStoredTime(sent) !== undefined) return undefined;
  const place = messages.findIndex(({ id }) => id === sent.id);
  const turn = messages[place];
  const time = turn && getStoredTime(turn);
  if (place < 1 || time === undefined) return undefined;
  const isEarlier = (other: ChatMessage) => (getStoredTime(other) ?? time) < time;
  return messages.slice(0, place).every(isEarlier) ? turn : undefined;
}
