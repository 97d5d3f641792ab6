import {
  filterMsgsUserToPartner,
  getMessageDocument,
  getNextMessageNumber,
  toTranscriptWindow,
  updateFirestoreTranscript,
} from '@/conversation/data/chatRecords';
import { getIdOfLineAfter } from '@/conversation/script/mockMessage';
import { isConfirmed } from '@/core/chat/messageOrder';
import { aiInChat } from '@/core/config/dataNames';
import { platformDocUpdate, platformServerTimestamp } from '@/core/platform/cloud/database';
import type { ChatMessage } from '@/core/records/message';
import {
  numMessagesRequiredAtom,
  sentBeforeAtom,
  talkingToTutorAtom,
} from '@/core/state/chatScreenAtoms';
import { isJustComplete } from '../endings/completion';
import type { ChatSession } from './chatSession';

/**
 * A turn that another device has overtaken goes to the end, where it gets its answer, and so does
 * what the script has said after it. Takes and gives the list as the server has it. While the tutor
 * looks back for the other device, the turn stays: an answer would break the review off.
 */
export function moveOvertakenTurn(session: ChatSession, messages: ChatMessage[]): ChatMessage[] {
  const overtaken = findOvertaken(session.chatMessages.value, messages);
  const [newest] = overtaken;
  if (!newest) return messages;

  const { transcriptId, uid } = session;
  let moved = messages.filter((message) => !overtaken.includes(message));
  if (isBeingReviewed(moved, uid)) return messages;
  for (const message of overtaken.reverse()) {
    // With its new time it is underway again: meanwhile this number may be taken, too.
    const place = {
      totalMsgsAtGeneration: getNextMessageNumber(moved),
      createdAt: platformServerTimestamp(),
    };
    moved = [{ ...message, ...place }, ...moved];
    platformDocUpdate(getMessageDocument(message, transcriptId), place).catch((error) => {
      console.error(`The message ${message.id} could not be moved to the end:`, error);
      // Another device has deleted it, and nobody will answer it.
      const { current } = session.chatMessages.valueRef;
      session.chatMessages.setValue(current.filter(({ id }) => id !== message.id));
    });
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

function isBeingReviewed(messages: ChatMessage[], uid = ''): boolean {
  const [lastTurn] = filterMsgsUserToPartner(messages, uid);
  const wish = lastTurn && getIdOfLineAfter(lastTurn.id, uid);
  return (
    messages.some(({ id }) => id === wish) &&
    !messages.some(({ content }) => content.finalShitSandwhich)
  );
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

/**
 * What this device has sent, newest first, if the chat had gone on without it: another device had
 * given its number to a turn already. Times alone don't tell: a message that is written again, since
 * the news of the first time was lost, gets a later one than its own answer.
 */
function findOvertaken(shown: ChatMessage[], messages: ChatMessage[]): ChatMessage[] {
  const sent = new Set(shown.filter((message) => !isConfirmed(message)).map(({ id }) => id));
  const underway = messages.filter((message) => sent.has(message.id) && isConfirmed(message));
  const numberOfNewest = underway[0]?.totalMsgsAtGeneration ?? 0;
  // Between these and earlier ones lie turns that the learner had seen.
  const inOneGo = underway.filter(
    ({ totalMsgsAtGeneration }, place) => totalMsgsAtGeneration === numberOfNewest - place,
  );
  const isOvertaken = (message: ChatMessage) => {
    const place = messages.indexOf(message);
    const others = (list: ChatMessage[]) => list.filter(({ id }) => !sent.has(id));
    const isTaken = others(messages.slice(place)).some(
      ({ from, totalMsgsAtGeneration }) =>
        from === message.from && totalMsgsAtGeneration === message.totalMsgsAtGeneration,
    );
    return isTaken && others(messages.slice(0, place)).length > 0;
  };
  return inOneGo.slice(0, inOneGo.findLastIndex(isOvertaken) + 1);
}
