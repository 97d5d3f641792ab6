import { NavigationContext } from '@react-navigation/native';
import { useStore } from 'jotai';
import { type RefObject, use, useEffect, useEffectEvent } from 'react';
import type { TextInputInstance } from 'react-native';
import { permissionResult } from '@/core/platform/permissions/permissionResult';
import { isFocusByKeyboard, isFocusByTab } from '@/core/platform/views/focusOrigin';
import { goneDialogsAtom } from '@/core/state/appAtoms';
import {
  inputMessageAtom,
  learnerTypesAtom,
  micIsListeningAtom,
  micPermissionAtom,
  talkingToTutorAtom,
} from '@/core/state/chatScreenAtoms';
import { autoRecordAtom } from '@/core/state/chatSettingsAtoms';
import { isSafari } from '@/speech/microphone/browser';
import { isTyping } from './isTyping';
import { isWriting } from './isWriting';
import type { Store } from './voice/listening';

/**
 * Whoever typed last goes on typing without a click: when the field opens again, when a dialog or a
 * tip has closed, and from anywhere else with the next letter.
 */
export function useFocusReturn(field: RefObject<TextInputInstance | null>, isOpen: boolean) {
  const store = useStore();
  const navigation = use(NavigationContext);

  const isTypist = () => store.get(learnerTypesAtom) && navigation?.isFocused() !== false;
  const returnFocus = useEffectEvent(() => {
    if (!isOpen || !isTypist() || hasScreenKeyboard() || isBusyElsewhere()) return;
    if (!isListening(store)) field.current?.focus();
  });
  useEffect(() => returnFocus(), [isOpen]);
  useEffect(() => store.sub(goneDialogsAtom, () => returnFocus()), [store]);

  const takeLetter = useEffectEvent((event: KeyboardEvent) => {
    if (!isWriting(event) || !isTypist() || isTyping() || isFocusByTab()) return;
    const isReachable = isOpen && !document.querySelector('[aria-modal="true"]');
    const hasDraft = isReachable && store.get(inputMessageAtom) !== '';
    const isMicrophoneOff = store.get(micIsListeningAtom) === 'stopped';
    // Else a blank presses the button with the focus, or turns the microphone on or off, once.
    const goesOn = hasDraft && isMicrophoneOff && !isFocusByKeyboard() && !event.repeat;
    if (event.key === ' ' && !goesOn) return;
    event.stopPropagation();
    // The browser writes the letter where the focus is after this.
    if (isReachable) field.current?.focus();
  });
  useEffect(() => {
    const listener = (event: KeyboardEvent) => takeLetter(event);
    // Before the shortcuts, which listen on the document.
    window.addEventListener('keydown', listener, true);
    return () => window.removeEventListener('keydown', listener, true);
  }, []);
}

/** It would come up and cover the answer. */
const hasScreenKeyboard = () => matchMedia('(pointer: coarse)').matches;

/** The focus is somewhere else, or would undo what is marked on the page. */
const isBusyElsewhere = () =>
  document.activeElement !== document.body || getSelection()?.type === 'Range';

/**
 * The microphone is on, or will be: the partner is about to speak, and then it goes on. The tutor
 * doesn't speak.
 */
const isListening = (store: Store) =>
  store.get(micIsListeningAtom) !== 'stopped' ||
  (!isSafari &&
    store.get(autoRecordAtom) &&
    store.get(micPermissionAtom) === permissionResult.GRANTED &&
    !store.get(talkingToTutorAtom));
