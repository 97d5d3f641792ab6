import { firebaseStorageBuckets } from '@/core/config/dataNames.ts';
import { sha256 } from '../auth/tokens.ts';
import { type RouteContext, readAccent, readText } from '../backend/route.ts';
import type { Data } from '../stores/records.ts';
import { ServiceError } from '../wire/http.ts';
import { askSpeechWorker } from './speechWorker.ts';
import { toWav } from './wav.ts';

/** Where the synthesiser doesn't go by the first two letters of the accent. */
const languages: Record<string, string> = { enUS: 'en-us', ptBR: 'pt-br', cmnCN: 'cmn' };

/** Variants that sound like different people. */
const people: Record<string, string[]> = {
  FEMALE: ['+f2', '+f4', '+f1', '+f3'],
  MALE: ['+m3', '+m1', '+m7', '+m4'],
};

const WORDS_PER_MINUTE = 170;
const MAX_LENGTH = 5000;

/** Speaks a text. The same text in the same voice is spoken once and kept. */
export async function createSpeech({ body, files, address }: RouteContext): Promise<object> {
  const speech = readSpeech(body);
  const fileName = `${sha256(JSON.stringify(speech))}.wav`;
  const bucket = firebaseStorageBuckets.chatTTS;
  if (!files.downloadPath(bucket, fileName)) {
    const { samples, rate } = await askSpeechWorker('say', speech);
    files.put(bucket, fileName, { type: 'audio/wav', content: toWav(samples, rate) });
  }
  return { url: address + files.downloadPath(bucket, fileName), fileName };
}

function readSpeech(body: Data) {
  const accent = readAccent(body, 'accent');
  const markup = body.ssml ? readText(body, 'ssml') : toMarkup(readText(body, 'text'));
  if (markup.length > MAX_LENGTH) {
    throw new ServiceError('INVALID_ARGUMENT', `The text is longer than ${MAX_LENGTH} characters.`);
  }
  const { speakingRate, ssmlGender, voiceSessionHash } = body;
  return {
    markup,
    voice: (languages[accent] ?? accent.slice(0, 2)) + personOf(ssmlGender, voiceSessionHash),
    rate: Math.round(WORDS_PER_MINUTE * (typeof speakingRate === 'number' ? speakingRate : 1)),
    pitch: 50,
  };
}

const toMarkup = (text: string): string =>
  `<speak>${text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;')}</speak>`;

/** One conversation keeps its voice; another one may have another. */
function personOf(gender: unknown, session: unknown): string {
  const voices = people[String(gender)] ?? [];
  const number = Number.parseInt(sha256(String(session ?? '')).slice(0, 8), 16);
  return (session === undefined ? voices[0] : voices[number % voices.length]) ?? '';
}
