import { Keyboard } from 'react-native';
import { RECOGNIZED_TIMEOUT } from '@/core/config/constants';
import {
  inputMessageAtom,
  latestInputMessageAtom,
  learnerTypesAtom,
  sendButtonClickedAtom,
  talkingToTutorAtom,
} from '@/core/state/chatScreenAtoms';
import { autoSubmitAtom } from '@/core/state/chatSettingsAtoms';
import { containsNonWhitespace } from '@/core/utils/text';
import { isTyping } from './isTyping';
import { isLearnersTurn, sendText, updateLastMessage } from './sentMessage';
import {
  beginDictation,
  type Caret,
  continueAfter,
  type Dictation,
  endOfSpoken,
  hearFinal,
  hearPartial,
  textOf,
} from './voice/dictation';
import { createListening, type Store } from './voice/listening';

export type MessageInput = ReturnType<typeof createMessageInput>;

type Utterance = {
  dictation: Dictation;
  isForTutor: boolean;
  /** Sent as soon as it is over. */
  isSentByItself: boolean;
  /** The message that it was sent as before the service had its last word. */
  sentAs?: string;
};

/** Milliseconds in which a second press sends nothing after a message that was still being spoken. */
const PAUSE_AFTER_SPEECH = 3000;
/** Milliseconds after an utterance in which the first words of another are taken for its echo. */
const PAUSE_AFTER_FINAL = 1500;

/**
 * What the learner types and says before it is sent. Pauses are measured with a clock that nobody
 * can set back.
 */
export function createMessageInput(store: Store) {
  const listening = createListening(store);
  let isOpen = false;
  /** The learner is about to type. */
  let isFocused = false;
  /** Where the learner has put it; without one, the end of the text. */
  let caret: Caret | undefined;
  /** What may still write into the field. */
  let utterance: Utterance | undefined;
  let sent = { time: 0, pause: 0 };
  let timeOfFinal = Number.NEGATIVE_INFINITY;

  const getText = () => store.get(inputMessageAtom);

  const write = (dictation: Dictation) => {
    const end = endOfSpoken(dictation);
    caret = { start: end, end };
    store.set(inputMessageAtom, textOf(dictation));
  };
  const isAddressed = ({ isForTutor }: Utterance) => isForTutor === store.get(talkingToTutorAtom);

  const listen = ({
    isForTutor = store.get(talkingToTutorAtom),
    pressedAt,
  }: {
    isForTutor?: boolean;
    pressedAt?: number;
  } = {}) => {
    if (!isOpen) return;
    const own: Utterance = {
      dictation: beginDictation(getText(), caret),
      isForTutor,
      isSentByItself: store.get(autoSubmitAtom) > 0,
    };
    utterance = own;
    listening.startRecording({
      isForTutor,
      pressedAt,
      onPartial: (words) => onRecognizing(own, words),
      onFinal: (words) => onRecognized(own, words),
    });
  };

  const onRecognizing = (own: Utterance, words: string) => {
    if (own !== utterance || !isAddressed(own)) return;
    if (performance.now() < timeOfFinal + PAUSE_AFTER_FINAL || store.get(sendButtonClickedAtom))
      return;
    own.dictation = hearPartial(own.dictation, words);
    write(own.dictation);
  };

  const onRecognized = (own: Utterance, words: string) => {
    const dictation = hearFinal(own.dictation, words);
    own.dictation = continueAfter(dictation);
    if (own.sentAs) {
      updateLastMessage(store, own.sentAs, textOf(dictation));
      timeOfFinal = performance.now();
      return;
    }
    if (own !== utterance) return;
    listening.stopRecording(true);
    if (!isAddressed(own)) return;
    write(dictation);
    timeOfFinal = performance.now();
    if (own.isSentByItself && containsNonWhitespace(getText())) send();
  };

  /** The learner goes on by hand: what was said stays, and isn't sent by itself. */
  const stopByHand = () => {
    if (utterance) utterance.isSentByItself = false;
    listening.stopRecording();
  };

  const enter = (text: string) => {
    if (text === getText()) return;
    stopByHand();
    utterance = undefined;
    store.set(inputMessageAtom, text);
  };

  const send = () => {
    if (!containsNonWhitespace(getText()) || performance.now() < sent.time + sent.pause) return;
    const id = sendText(store, store.get(latestInputMessageAtom));
    if (!id) return;
    const pause = listening.isOn() ? PAUSE_AFTER_SPEECH : RECOGNIZED_TIMEOUT;
    sent = { time: performance.now(), pause };
    if (utterance) {
      utterance.sentAs = id;
      store.set(learnerTypesAtom, false);
    }
    utterance = undefined;
    caret = undefined;
    listening.stopRecording();
    store.set(sendButtonClickedAtom, true);
    store.set(inputMessageAtom, '');
    Keyboard.dismiss();
  };

  return {
    /** The microphone opens by itself. */
    listen: () => listen(),
    /** What shows decides: one that is about to open, or has only just done so by itself, stays on. */
    pressMicrophone() {
      if (!listening.isOn()) listen({ pressedAt: performance.now() });
      else if (listening.isKnown()) stopByHand();
    },
    send,
    stopByHand,
    isListening: listening.isOn,
    /** Nobody types, here or in a helper, or speaks, and nothing waits to be sent. */
    isIdle: () => !isTyping() && !listening.isOn() && !getText(),

    open() {
      isOpen = true;
    },
    close() {
      isOpen = false;
      utterance = undefined;
      if (listening.isOn()) listening.cancel();
    },

    type(text: string) {
      // Into a closed field only a keyboard writes: some hand back what was sent, with a blank more.
      if (!isLearnersTurn(store)) return;
      store.set(learnerTypesAtom, true);
      enter(text);
    },
    /** Takes a text from elsewhere on the screen; spoken words go to its end. */
    replace(text: string) {
      enter(text);
      caret = undefined;
    },
    clear() {
      enter('');
      caret = undefined;
    },

    focus() {
      isFocused = true;
      stopByHand();
    },
    blur() {
      isFocused = false;
    },
    /** Text that is written while somebody speaks moves the caret, too: that doesn't count. */
    moveCaret(next: Caret) {
      if (!isFocused) return;
      if (listening.isOn()) stopByHand();
      // A late last word would tear the text from under the learner's hands.
      if (utterance && next.end !== endOfSpoken(utterance.dictation)) utterance = undefined;
      caret = next;
    },

    /** What was said so far is sent by itself if that is wished. */
    stop: listening.stopRecording,

    /** Somebody who listens, or is about to, does so in the other language, or no more. */
    switchLanguage(isForTutor: boolean, isOver = false) {
      utterance = undefined;
      if (isOver) listening.cancel();
      else if (listening.isOn()) listen({ isForTutor });
    },
  };
}
