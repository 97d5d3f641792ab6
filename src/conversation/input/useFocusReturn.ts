import { useStore } from 'jotai';
import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { TextInputInstance } from 'react-native';
import { permissionResult } from '@/core/platform/permissions/permissionResult';
import { micPermissionAtom, talkingToTutorAtom } from '@/core/state/chatScreenAtoms';
import { autoRecordAtom } from '@/core/state/chatSettingsAtoms';
import { isSafari } from '@/speech/microphone/browser';
import type { MessageInput } from './messageInput';
import type { Store } from './voice/listening';

/** Whoever typed the last message goes on typing when the field opens again, without a click. */
export function useFocusReturn(
  field: RefObject<TextInputInstance | null>,
  isOpen: boolean,
  input: MessageInput,
) {
  const store = useStore();
  const returnFocus = useEffectEvent(() => {
    if (!input.isTyped() || hasScreenKeyboard() || isBusyElsewhere() || listensNext(store)) return;
    field.current?.focus();
  });
  useEffect(() => {
    if (isOpen) returnFocus();
  }, [isOpen]);
}

/** It would come up and cover the answer. */
const hasScreenKeyboard = () => matchMedia('(pointer: coarse)').matches;

/** The focus is somewhere else, or would undo what is marked on the page. */
const isBusyElsewhere = () =>
  document.activeElement !== document.body || getSelection()?.type === 'Range';

/** The partner is about to speak, and then the microphone goes on. The tutor doesn't speak. */
const listensNext = (store: Store) =>
  !isSafari &&
  store.get(autoRecordAtom) &&
  store.get(micPermissionAtom) === permissionResult.GRANTED &&
  !store.get(talkingToTutorAtom);
