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

const emptyInputRef = (): RefObject<ChatInputHandle | null> => createRef<ChatInputHandle>();

export const isCorrectionModalOpenAtom = atomWithReset(false);
export const sendButtonClickedAtom = atomWithReset(false);
/** An extra reason to disable the input, beside a reply that is awaited. */
export const shouldDisableChatInputAtom = atomWithReset(false);
export const inputMessageAtom = atomWithReset('');
/** The last text that was taken from the input, typed or recognised. */
export const latestInputMessageAtom = atomWithReset('');
/** "stopped", "recognizing" or "recognized". */
export const micIsListeningAtom = atomWithReset('stopped');
export const micPopoverVisibleAtom = atomWithReset(false);
export const conversationPartnerImageUrlAtom = atomWithReset('');
export const tutorImageUrlAtom = atomWithReset('');
export const talkingToTutorAtom = atomWithReset(false);
export const chatWidthAtom = atomWithReset(0);
/** Id of the open chat. */
export const transcriptIdAtom = atomWithReset('');
export const disablePartnerSwitchingAtom = atomWithReset(false);
export const showMicInputHintAtom = atomWithReset(false);
export const chatInputRefAtom = atom(emptyInputRef());
/** Where the chat's frame stands on big screens. */
export const bigWrapperPaddingAtom = atomWithReset({ left: 0, top: 0 });
/** Share of the required messages that are done, 0 to 1. */
export const conversationCompletionAtom = atomWithReset(0);
export const helperToolTipVisibleAtom = atomWithReset(false);
export const textInputIsEnabledAtom = atomWithReset(true);
/** The messages of the open chat, newest first. */
export const chatMessagesAtom = atomWithReset<ChatMessage[]>([]);
export const hideHelpersAtom = atomWithReset(true);
/** Ids of the messages whose reward has been shown. */
export const rewardedMessagesAtom = atomWithReset<string[]>([]);
export const micPermissionAtom = atomWithReset<PermissionState>(permissionResult.DENIED);
export const microphonePressedAtom = atomWithReset(false);
export const chatSettingsVisibleAtom = atomWithReset(false);
export const autoRecordTipVisibleAtom = atomWithReset(false);
export const guidedModalVisibleAtom = atomWithReset(false);
export const numMessagesRequiredAtom = atomWithReset(0);
/** How many messages to the partner earlier visits to the open chat have left. */
export const sentBeforeAtom = atomWithReset(0);
/** The answer controls of scripted messages, by message id. */
export const messageActionsDictAtom = atomWithReset<
  Record<string, { actions: ChatMessageAction[] }>
>({});
export const placementConvoVersionAtom = atomWithReset<PlacementConversationType>(
  placementConversationType.NOPLACEMENT,
);

const atomsOfOpenChat: WritableAtom<unknown, [typeof RESET], void>[] = [
  isCorrectionModalOpenAtom,
  sendButtonClickedAtom,
  shouldDisableChatInputAtom,
  inputMessageAtom,
  latestInputMessageAtom,
  micIsListeningAtom,
  micPopoverVisibleAtom,
  conversationPartnerImageUrlAtom,
  tutorImageUrlAtom,
  talkingToTutorAtom,
  chatWidthAtom,
  transcriptIdAtom,
  disablePartnerSwitchingAtom,
  showMicInputHintAtom,
  bigWrapperPaddingAtom,
  conversationCompletionAtom,
  helperToolTipVisibleAtom,
  textInputIsEnabledAtom,
  chatMessagesAtom,
  hideHelpersAtom,
  rewardedMessagesAtom,
  micPermissionAtom,
  microphonePressedAtom,
  chatSettingsVisibleAtom,
  autoRecordTipVisibleAtom,
  guidedModalVisibleAtom,
  numMessagesRequiredAtom,
  sentBeforeAtom,
  messageActionsDictAtom,
  placementConvoVersionAtom,
];

/** The input gets a new reference, so that a closed screen can't write into the next one's. */
export const resetAtom = atom(null, (_get, set) => {
  for (const atomOfOpenChat of atomsOfOpenChat) set(atomOfOpenChat, RESET);
  set(chatInputRefAtom, emptyInputRef());
});
