import type { createStore } from 'jotai';
import { isConfirmed } from '@/core/chat/messageOrder';
import { aiInChat } from '@/core/config/dataNames';
import { platformDocUpdate } from '@/core/platform/cloud/database';
import { reportError } from '@/core/platform/reports/crashReporter';
import type { ChatMessage, ChatMessageContent } from '@/core/records/message';
import { userAtom } from '@/core/state/appAtoms';
import {
  chatMessagesAtom,
  disablePartnerSwitchingAtom,
  numMessagesRequiredAtom,
  sentBeforeAtom,
  talkingToTutorAtom,
  transcriptIdAtom,
} from '@/core/state/chatScreenAtoms';
import {
  filterMsgsUserToPartner,
  getMessageDocument,
  toTranscriptWindow,
  updateFirestoreTranscript,
} from '../data/chatRecords';
import { appendNewMessageToTranscript, deleteMessagesAfterTimestamp } from '../data/messageStore';
import { announceRewind } from '../data/rewinds';
import { getCompletion } from '../screen/endings/completion';

type Store = ReturnType<typeof createStore>;

/** Keeps the translation that a bubble has fetched. */
export function onTranslationSetMessage(
  store: Store,
  id: string,
  { textKnown }: ChatMessageContent,
) {
  const message = store.get(chatMessagesAtom).find((candidate) => candidate.id === id);
  if (!message || message.content.textKnown === textKnown) return;
  setChatMessageContent(store, message, { textKnown });
}

/** Keeps the correction that the learner has accepted and said. */
export function onCorrectionUpdateSetMessage(store: Store, id: string, patch: ChatMessageContent) {
  const message = store.get(chatMessagesAtom).find((candidate) => candidate.id === id);
  if (!message)
    return reportError(new Error('Message not found, msgIndex===-1 in ChatMessagesScroll'));
  if (message.from !== store.get(userAtom)?.uid) {
    return reportError(new Error('Only the user can correct his own messages'));
  }
  setChatMessageContent(store, message, patch);
}

/** Writes only these fields: the backend may be adding its correction at the same moment. */
function setChatMessageContent(store: Store, message: ChatMessage, patch: ChatMessageContent) {
  const content = { ...message.content, ...patch };
  const fields = Object.entries(patch).map(([name, value]) => [`content.${name}`, value]);
  store.set(chatMessagesAtom, (messages) =>
    messages.map((other) => (other === message ? { ...message, content } : other)),
  );
  const transcriptId = store.get(transcriptIdAtom);
  if (!transcriptId) return;
  platformDocUpdate(getMessageDocument(message, transcriptId), Object.fromEntries(fields)).catch(
    (error) => console.error(`The content of message ${message.id} could not be written:`, error),
  );
}

/**
 * Takes the conversation back to before this message and sends the new text in its place. Fails
 * with nothing changed when the later messages are out of reach.
 */
export async function onSubmitEditingHandler(store: Store, text: string, edited: ChatMessage) {
  const user = store.get(userAtom);
  const transcriptId = store.get(transcriptIdAtom);
  const messages = store.get(chatMessagesAtom);
  const place = messages.findIndex(({ id }) => id === edited.id);
  if (!user || place === -1) throw new Error('The message is no longer in the open chat.');
  const start = getEarliestTime(messages.slice(0, place + 1));
  if (!start || !isConfirmed(edited)) throw new Error('The message is not stored yet.');
  const kept = messages.slice(place + 1);
  const fields = getTranscriptFields(kept, user.uid);

  await deleteMessagesAfterTimestamp(transcriptId, start, kept);
  if (store.get(transcriptIdAtom) !== transcriptId) return;
  updateFirestoreTranscript(fields, transcriptId);
  store.set(chatMessagesAtom, kept);
  store.set(talkingToTutorAtom, false);
  store.set(disablePartnerSwitchingAtom, false);
  announceRewind(store);
  const sent = filterMsgsUserToPartner(kept, user.uid).length;
  // What was taken back of an earlier visit is to be said again in this one.
  const sentBefore = Math.min(sent, store.get(sentBeforeAtom));
  store.set(sentBeforeAtom, sentBefore);
  const numMessagesRequired = store.get(numMessagesRequiredAtom);
  appendNewMessageToTranscript({
    user,
    talkingToTutor: false,
    latestInputMessage: text,
    transcriptId,
    chatMessages: {
      value: kept,
      valueRef: { current: kept },
      setValue: (list) => store.set(chatMessagesAtom, list),
    },
    numMessagesRequired,
    conversationCompletion: getCompletion({ sent, sentBefore, required: numMessagesRequired }),
  });
}

/** A message that was written again has a later time than those after it. */
const getEarliestTime = (messages: ChatMessage[]) =>
  messages
    .flatMap(({ createdAt }) => (createdAt && 'toMillis' in createdAt ? createdAt : []))
    .sort((a, b) => (a < b ? -1 : 1))[0];

/** What the chat's document says of its messages. */
function getTranscriptFields(messages: ChatMessage[], uid: string) {
  const countFrom = (sender: string) => messages.filter(({ from }) => from === sender).length;
  return {
    temporaryTranscriptMessages: toTranscriptWindow(messages),
    numberOfMessages: {
      total: messages.length,
      [uid]: countFrom(uid),
      [aiInChat.AI_CONVERSATIONPARTNER]: countFrom(aiInChat.AI_CONVERSATIONPARTNER),
    },
  };
}
