import { AudioModule, type AudioStreamBuffer } from 'expo-audio';
import { takeMicrophone } from '../sounds/audioMode';
import type { AudioInput, AudioInputEvents } from './audioInput';
import { rootMeanSquare } from './rootMeanSquare';
import type { SpeechClient } from './speechClient';

/** Milliseconds within which the speech service has to be reached for a dictation. */
export const SESSION_LIMIT = 2000;

/** So many measurements at the start tell how loud the room is. */
export const ROOM_MEASUREMENTS = 3;

const BITS = 16;
/** Chunks come several times a second; every third one is measured. */
const MEASURED_CHUNK = 3;
/** Milliseconds without a chunk, after which the recorder is dead. */
const DEAD_AFTER = 2000;

/** Records the microphone and hands the audio on while it comes. */
export async function openAudioInput(
  client: SpeechClient,
  { onLost, onLevel }: AudioInputEvents,
): Promise<AudioInput> {
  const { recorder, stopRecording } = await startRecording();
  // Some devices record at another rate than they are asked for.
  const { AudioInputStream, AudioStreamFormat } = client;
  const format = AudioStreamFormat.getWaveFormatPCM(recorder.sampleRate, BITS, recorder.channels);
  const audio = AudioInputStream.createPushStream(format);

  let chunks = 0;
  const listening = recorder.addListener('audioStreamBuffer', ({ data }: AudioStreamBuffer) => {
    audio.write(data);
    chunks += 1;
    if (chunks % MEASURED_CHUNK === 0) onLevel?.(rootMeanSquare(new Int16Array(data)));
  });
  // An iPhone doesn't say that a call, Siri or new headphones have ended its recording.
  let chunksBefore = 0;
  const watching = setInterval(() => {
    if (chunks === chunksBefore) onLost();
    chunksBefore = chunks;
  }, DEAD_AFTER);
  return {
    config: client.AudioConfig.fromStreamInput(audio),
    close() {
      clearInterval(watching);
      listening.remove();
      stopRecording();
    },
  };
}

async function startRecording() {
  const recorder = new AudioModule.AudioStream({
    sampleRate: 16_000,
    channels: 1,
    encoding: 'int16',
  });
  const giveBack = await takeMicrophone();
  const stopRecording = () => {
    giveBack();
    recorder.stop();
    recorder.release();
  };
  try {
    await recorder.start();
  } catch (error) {
    stopRecording();
    throw error;
  }
  return { recorder, stopRecording };
}
