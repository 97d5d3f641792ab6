import { aiInChat } from '@/core/config/dataNames';
import { platformDocUpdate } from '@/core/platform/cloud/database';
import type { ChatMessage } from '@/core/records/message';
import { userAtom } from '@/core/state/appAtoms';
import {
  chatMessagesAtom,
  conversationCompletionAtom,
  numMessagesRequiredAtom,
  talkingToTutorAtom,
  transcriptIdAtom,
} from '@/core/state/chatScreenAtoms';
import { freeModeAtom } from '@/core/state/chatSettingsAtoms';
import { createTypedMessage, getMessageDocument, textFieldOf } from '../data/chatRecords';
import { appendChatMessages } from '../data/messageStore';
import { isLearnersTurnAtom } from './inputRules';
import type { Store } from './voice/listening';

export const isLearnersTurn = (store: Store) => store.get(isLearnersTurnAtom);

/** Gives the id of the new message, or nothing while it isn't the learner's turn. */
export function sendText(store: Store, text: string): string | undefined {
  const user = store.get(userAtom);
  if (!user || !text || !isLearnersTurn(store)) return undefined;

  const messages = store.get(chatMessagesAtom);
  const message = createTypedMessage(user.uid, text, store.get(talkingToTutorAtom), messages);
  sendMessage(store, message);
  return message.id;
}

/** Shows the learner's message, stores it and asks for the answer. */
export function sendMessage(store: Store, message: ChatMessage) {
  const user = store.get(userAtom);
  if (!user) return;
  const newMessages = appendChatMessages({
    ...{ message, user },
    messages: store.get(chatMessagesAtom),
    freeMode: store.get(freeModeAtom),
    conversationCompletion: store.get(conversationCompletionAtom),
    numMessagesRequired: store.get(numMessagesRequiredAtom),
    transcriptId: store.get(transcriptIdAtom),
  });
  store.set(chatMessagesAtom, newMessages);
}

/** A message that was just sent may still be put right until the partner has answered. */
function findCorrectable(messages: ChatMessage[], id: string): ChatMessage | undefined {
  const [newest, second] = messages;
  const last = newest?.from === aiInChat.AI_TUTOR ? second : newest;
  return last?.id === id ? last : undefined;
}

/** The speech service has its last word on what was said only after it has been sent. */
export function updateLastMessage(store: Store, id: string, text: string) {
  const messages = store.get(chatMessagesAtom);
  const message = findCorrectable(messages, id);
  if (!message) return;
  const field = textFieldOf(message.to);
  if (message.content[field] === text) return;

  const corrected = { ...message, content: { ...message.content, [field]: text } };
  store.set(
    chatMessagesAtom,
    messages.map((other) => (other === message ? corrected : other)),
  );
  platformDocUpdate(getMessageDocument(message, store.get(transcriptIdAtom)), {
    [`content.${field}`]: text,
  }).catch((error) => console.error('The last words of a message were not stored:', error));
}
