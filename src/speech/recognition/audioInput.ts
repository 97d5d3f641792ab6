import type { AudioConfig } from 'microsoft-cognitiveservices-speech-sdk';
import { rootMeanSquare } from './rootMeanSquare';
import type { SpeechClient } from './speechClient';

/** A microphone that is on. It is closed once: a phone refuses a second time. */
export type AudioInput = { config: AudioConfig; close: () => void };

/** Hears how loud it is, again and again; the unit doesn't matter. */
export type LevelListener = (rootMeanSquare: number) => void;

export type AudioInputEvents = {
  /** The microphone is off without having been closed. */
  onLost: () => void;
  onLevel?: LevelListener;
};

/** Milliseconds within which the speech service has to be reached for a dictation. */
export const SESSION_LIMIT = 10_000;

/** So many measurements at the start tell how loud the room is. */
export const ROOM_MEASUREMENTS = 10;

const MEASURE_INTERVAL = 100;

/** Asks the browser for its microphone. Fails when the learner refuses. */
export async function openAudioInput(
  client: SpeechClient,
  { onLost, onLevel }: AudioInputEvents,
): Promise<AudioInput> {
  const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
  // It was unplugged or blocked.
  for (const track of stream.getTracks()) track.onended = onLost;
  const stopMeasuring = onLevel && measureLevel(stream, onLevel);
  return {
    config: client.AudioConfig.fromStreamInput(stream),
    close() {
      stopMeasuring?.();
      for (const track of stream.getTracks()) track.stop();
    },
  };
}

function measureLevel(stream: MediaStream, onLevel: LevelListener): () => void {
  const context = new AudioContext();
  const analyser = context.createAnalyser();
  analyser.fftSize = 2048;
  context.createMediaStreamSource(stream).connect(analyser);
  const samples = new Float32Array(analyser.frequencyBinCount);
  const timer = setInterval(() => {
    analyser.getFloatTimeDomainData(samples);
    onLevel(rootMeanSquare(samples));
  }, MEASURE_INTERVAL);
  return () => {
    clearInterval(timer);
    context.close().catch((error) => console.warn('The measuring did not end', error));
  };
}
