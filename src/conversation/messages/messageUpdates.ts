import type { createStore } from 'jotai';
import { isConfirmed } from '@/core/chat/messageOrder';
import { aiInChat } from '@/core/config/dataNames';
import { DATABASE_WAIT_MS } from '@/core/config/waits';
import { platformDocUpdate, type Write } from '@/core/platform/cloud/database';
import { reportError } from '@/core/platform/reports/crashReporter';
import type { ChatMessage, ChatMessageContent } from '@/core/records/message';
import { userAtom } from '@/core/state/appAtoms';
import {
  chatMessagesAtom,
  disablePartnerSwitchingAtom,
  mendedMessageAtom,
  numMessagesRequiredAtom,
  sentBeforeAtom,
  talkingToTutorAtom,
  transcriptIdAtom,
} from '@/core/state/chatScreenAtoms';
import { withTimeout } from '@/core/utils/timing';
import { filterMsgsUserToPartner, getChatDocument, getMessageDocument } from '../data/chatRecords';
import { appendNewMessageToTranscript, findMessagesAfterTimestamp } from '../data/messageStore';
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
 * Takes the conversation back to before this message and sends the new text in its place: both, or
 * neither when the later messages are out of reach. Until then the message shows that something is
 * coming, and leaving the chat takes the wish back.
 */
export async function onSubmitEditingHandler(store: Store, text: string, edited: ChatMessage) {
  const transcriptId = store.get(transcriptIdAtom);
  const { kept, takenBack } = splitBefore(edited, store.get(chatMessagesAtom));
  const start = getEarliestTime(takenBack);
  if (!start || !isConfirmed(edited)) throw new Error('The message is not stored yet.');

  const wish = { id: edited.id };
  const isWanted = () => store.get(mendedMessageAtom) === wish;
  store.set(mendedMessageAtom, wish);
  try {
    const later = findMessagesAfterTimestamp(transcriptId, start, kept);
    const gone = await withTimeout(later, DATABASE_WAIT_MS);
    if (isWanted()) sendInPlaceOf(edited, { store, text, gone });
  } catch (error) {
    if (isWanted()) throw error;
  } finally {
    if (isWanted()) store.set(mendedMessageAtom, null);
  }
}

/** Both newest first. */
function splitBefore({ id }: ChatMessage, messages: ChatMessage[]) {
  const end = messages.findIndex((message) => message.id === id) + 1;
  if (end === 0) throw new Error('The message is no longer in the open chat.');
  return { takenBack: messages.slice(0, end), kept: messages.slice(end) };
}

type Replacement = { store: Store; text: string; gone: Write[] };

function sendInPlaceOf(edited: ChatMessage, { store, text, gone }: Replacement) {
  const user = store.get(userAtom);
  if (!user) return;
  const transcriptId = store.get(transcriptIdAtom);
  const { kept, takenBack } = splitBefore(edited, store.get(chatMessagesAtom));
  const found = new Set(gone.map(({ ref }) => ref.id));
  const arrivedSince = takenBack.filter(({ id }) => !found.has(id));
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
    change: [
      ...gone,
      ...arrivedSince.map((message) => ({ ref: getMessageDocument(message, transcriptId) })),
      { ref: getChatDocument(transcriptId), fields: { [partnerCount]: countOfPartner(kept) } },
    ],
  });
}

const partnerCount = `numberOfMessages.${aiInChat.AI_CONVERSATIONPARTNER}`;
const countOfPartner = (messages: ChatMessage[]) =>
  messages.filter(({ from }) => from === aiInChat.AI_CONVERSATIONPARTNER).length;

/** A message that was written again has a later time than those after it. */
const getEarliestTime = (messages: ChatMessage[]) =>
  messages
    .flatMap(({ createdAt }) => (createdAt && 'toMillis' in createdAt ? createdAt : []))
    .sort((a, b) => (a < b ? -1 : 1))[0];
