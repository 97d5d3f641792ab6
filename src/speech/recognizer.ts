import type { SpeechRecognizer } from 'microsoft-cognitiveservices-speech-sdk';
import {
  type AudioInput,
  type LevelListener,
  openAudioInput,
  SESSION_LIMIT,
} from './recognition/audioInput';
import {
  createRecognizer,
  loadSpeechClient,
  type SpeechSettings,
} from './recognition/speechClient';
import { forgetToken, getTokenOrRefresh } from './speechToken';

export type RecognitionOptions = SpeechSettings & {
  /** Ends after one utterance, not when it is stopped. */
  once?: boolean;
  /** The microphone is on and the service is being asked. */
  onStart?: () => void;
  /** What has been understood so far; the next one replaces it. */
  onPartial?: (text: string) => void;
  /** An utterance, and the service's details about it as JSON. */
  onFinal?: (text: string, details: string) => void;
  onLevel?: LevelListener;
  /** The service has ended the session, or somebody else has taken the microphone. It is off. */
  onEnd?: () => void;
  /** Nothing was started, or it broke off. The microphone is off. */
  onError?: (error: unknown) => void;
};

/** Someone listens, or is about to. */
export type Recognition = {
  /** Turns the microphone off. A last `onFinal` may follow; nothing else does. */
  stop: () => void;
  /** Turns the microphone off, and nothing follows. */
  cancel: () => void;
  /** Also while the microphone is about to open. */
  isOn: () => boolean;
};

type Session = Recognition & { end: () => void };

/** Milliseconds that the client, the backend's token and the service's first word each may take. */
export const ANSWER_LIMIT = 10_000;

let current: Session | undefined;

/** Listens to the learner. There is one microphone: whoever has it gives it up. */
export function startRecognition(options: RecognitionOptions): Recognition {
  current?.end();
  current = openSession(options);
  return current;
}

/** Ends the session of whoever listens, for sounds that must not be taken for the learner's voice. */
export const endRecognition = () => current?.end();

/** Whether somebody has the microphone, or is about to have it. */
export const isRecognizing = () => current?.isOn() ?? false;

function openSession(options: RecognitionOptions): Session {
  let isOver = false;
  let isStopping = false;
  let input: AudioInput | undefined;
  let recognizer: SpeechRecognizer | undefined;
  let limit: ReturnType<typeof setTimeout> | undefined;

  const closeInput = () => {
    clearTimeout(limit);
    input?.close();
    input = undefined;
  };
  const cancel = () => {
    if (isOver) return;
    isOver = true;
    closeInput();
    recognizer?.close(undefined, (error) => console.warn('A recognition did not close', error));
  };
  const end = (tell = options.onEnd) => {
    const isWanted = !isOver && !isStopping;
    cancel();
    if (isWanted) tell?.();
  };
  const fail = (error: unknown) =>
    end(() => {
      console.warn('Speech recognition failed', error);
      forgetToken();
      options.onError?.(error);
    });

  const watch = (who: string, milliseconds: number) => {
    clearTimeout(limit);
    limit = setTimeout(() => fail(new Error(`${who} is silent.`)), milliseconds);
  };

  const listen = async () => {
    watch('The line', ANSWER_LIMIT);
    const asksForToken = getTokenOrRefresh();
    const client = await loadSpeechClient();
    if (isOver) return;
    clearTimeout(limit); // the browser may ask the learner first
    const opened = await openAudioInput(client, { onLost: () => end(), onLevel: options.onLevel });
    if (isOver) {
      opened.close();
      return;
    }
    input = opened;
    watch('The backend', ANSWER_LIMIT);
    const token = await asksForToken;
    if (isOver) return;
    if (!token.token) throw token.error;

    // Whoever dictates hears soon that it is for nothing; a reading can wait for a slow line.
    watch('The speech service', options.once ? ANSWER_LIMIT : SESSION_LIMIT);
    const onMessage = () => clearTimeout(limit);
    recognizer = createRecognizer(client, { ...options, token, input: opened.config, onMessage });
    // The client has a socket now. On a slow line it takes a while until somebody answers there.
    recognizer.sessionStarted = () => watch('The speech service', ANSWER_LIMIT);
    recognizer.recognizing = (_, { result }) => {
      if (!isOver && !isStopping) options.onPartial?.(result.text);
    };
    recognizer.recognized = (_, { result }) => {
      if (!isOver && result.text) options.onFinal?.(result.text, result.json);
    };
    recognizer.sessionStopped = () => end();
    recognizer.canceled = (_, { reason, errorDetails }) => {
      if (reason === client.CancellationReason.Error) fail(new Error(errorDetails));
    };
    if (options.once) recognizer.recognizeOnceAsync(undefined, fail);
    else recognizer.startContinuousRecognitionAsync(undefined, fail);
    options.onStart?.();
  };
  listen().catch(fail);

  return {
    cancel,
    end: () => end(),
    isOn: () => !isOver && !isStopping,
    stop() {
      if (!recognizer) cancel();
      if (isOver || isStopping) return;
      isStopping = true;
      closeInput();
      recognizer?.stopContinuousRecognitionAsync(cancel, cancel);
    },
  };
}
