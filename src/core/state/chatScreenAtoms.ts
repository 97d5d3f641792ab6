import { atom, type WritableAtom } from 'jotai';
import { atomWithReset, RESET } from 'jotai/utils';
import { createRef, type RefObject } from 'react';
import { type PlacementConversationType, placementConversationType } from '../config/constants';
import { type PermissionState, permissionResult } from '../platform/permissions/permissionResult';
import type { ChatMessage, ChatMessageAction } from '../records/message';

/** What other parts of the conversation screen may ask of the input row. */
export type ChatInputHandle = {
  /** Takes the text as if the learner had typed it. */
  onInputMessageChange: (text: string) => void;
  toggleListening: () => void;
  startListening: () => void;
  stopListening: (withStopSound?: boolean) => void;
  /** Listens in the learnt language when the first flag is true, else in the known one. */
  switchRecognizerAndRestartRecognition: (inLearnLanguage?: boolean, noRestart?: boolean) => void;
};

const atomsOfOpenChat: WritableAtom<unknown, [typeof RESET], void>[] = [];

/** An atom that starts anew with each chat. */
function atomOfOpenChat<Value>(initialValue: Value) {
  const created = atomWithReset(initialValue);
  atomsOfOpenChat.push(created);
  return created;
}

const emptyInputRef = (): RefObject<ChatInputHandle | null> => createRef<ChatInputHandle>();

export const isCorrectionModalOpenAtom = atomOfOpenChat(false);
export const sendButtonClickedAtom = atomOfOpenChat(false);
/** The learner's message whose better sentence is about to take its place. */
export const mendedMessageAtom = atomOfOpenChat<{ id: string } | null>(null);
const isInputClosedAtom = atomOfOpenChat(false);
/** An extra reason to disable the input, beside a reply that is awaited. */
export const shouldDisableChatInputAtom = atom(
  (get) => get(isInputClosedAtom) || get(mendedMessageAtom) !== null,
  (_get, set, isClosed: boolean) => set(isInputClosedAtom, isClosed),
);
export const inputMessageAtom = atomOfOpenChat('');
/**
 * The learner has typed, and sent nothing spoken since: letters are meant for the message then. What the
 * microphone hears by itself may be noise.
 */
export const learnerTypesAtom = atomOfOpenChat(false);
/** What a send puts into the message. */
export const latestInputMessageAtom = atom((get) => get(inputMessageAtom));
/** "stopped", "recognizing" or "recognized". */
export const micIsListeningAtom = atomOfOpenChat('stopped');
export const micPopoverVisibleAtom = atomOfOpenChat(false);
export const conversationPartnerImageUrlAtom = atomOfOpenChat('');
export const tutorImageUrlAtom = atomOfOpenChat('');
export const talkingToTutorAtom = atomOfOpenChat(false);
export const chatWidthAtom = atomOfOpenChat(0);
/** Id of the open chat. */
export const transcriptIdAtom = atomOfOpenChat('');
export const disablePartnerSwitchingAtom = atomOfOpenChat(false);
export const showMicInputHintAtom = atomOfOpenChat(false);
export const chatInputRefAtom = atom(emptyInputRef());
/** Where the chat's frame stands on big screens. */
export const bigWrapperPaddingAtom = atomOfOpenChat({ left: 0, top: 0 });
/** Share of the required messages that are done, 0 to 1. */
export const conversationCompletionAtom = atomOfOpenChat(0);
export const helperToolTipVisibleAtom = atomOfOpenChat(false);
export const textInputIsEnabledAtom = atomOfOpenChat(true);
/** The messages of the open chat, newest first. */
export const chatMessagesAtom = atomOfOpenChat<ChatMessage[]>([]);
export const hideHelpersAtom = atomOfOpenChat(true);
/** Ids of the messages whose reward has been shown. */
export const rewardedMessagesAtom = atomOfOpenChat<string[]>([]);
export const micPermissionAtom = atomOfOpenChat<PermissionState>(permissionResult.DENIED);
export const microphonePressedAtom = atomOfOpenChat(false);
export const chatSettingsVisibleAtom = atomOfOpenChat(false);
export const autoRecordTipVisibleAtom = atomOfOpenChat(false);
export const guidedModalVisibleAtom = atomOfOpenChat(false);
export const numMessagesRequiredAtom = atomOfOpenChat(0);
/** How many messages to the partner earlier visits to the open chat have left. */
export const sentBeforeAtom = atomOfOpenChat(0);
/** The answer controls of scripted messages, by message id. */
export const messageActionsDictAtom = atomOfOpenChat<
  Record<string, { actions: ChatMessageAction[] }>
>({});
export const placementConvoVersionAtom = atomOfOpenChat<PlacementConversationType>(
  placementConversationType.NOPLACEMENT,
);

/** The input gets a new reference, so that a closed screen can't write into the next one's. */
export const resetAtom = atom(null, (_get, set) => {
  for (const ofOpenChat of atomsOfOpenChat) set(ofOpenChat, RESET);
  set(chatInputRefAtom, emptyInputRef());
});
