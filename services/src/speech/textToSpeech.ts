import { firebaseStorageBuckets } from '@/core/config/dataNames.ts';
import { sha256 } from '../auth/tokens.ts';
import type { Body } from '../backend/bodies.ts';
import type { RouteContext } from '../backend/route.ts';
import { askSpeechWorker } from './speechWorker.ts';
import { toWav } from './wav.ts';

/** Where the synthesiser doesn't go by the first two letters of the accent. */
const languages: Record<string, string> = { enUS: 'en-us', ptBR: 'pt-br', cmnCN: 'cmn' };

/** Variants that sound like different people. */
const people = {
  FEMALE: ['+f2', '+f4', '+f1', '+f3'],
  MALE: ['+m3', '+m1', '+m7', '+m4'],
};

const WORDS_PER_MINUTE = 170;

/** Speaks a text. The same text in the same voice is spoken once and kept. */
export async function createSpeech({
  body,
  files,
  address,
}: RouteContext<'speech'>): Promise<object> {
  const speech = readSpeech(body);
  const fileName = `${sha256(JSON.stringify(speech))}.wav`;
  const bucket = firebaseStorageBuckets.chatTTS;
  if (!files.downloadPath(bucket, fileName)) {
    const { samples, rate } = await askSpeechWorker('say', speech);
    files.put(bucket, fileName, { type: 'audio/wav', content: toWav(samples, rate) });
  }
  return { url: address + files.downloadPath(bucket, fileName), fileName };
}

function readSpeech(body: Body<'speech'>) {
  const { accent, ssml, text = '', speakingRate, ssmlGender, voiceSessionHash } = body;
  return {
    markup: ssml ?? toMarkup(text),
    voice: (languages[accent] ?? accent.slice(0, 2)) + personOf(ssmlGender, voiceSessionHash),
    rate: Math.round(WORDS_PER_MINUTE * speakingRate),
    pitch: 50,
  };
}

const toMarkup = (text: string): string =>
  `<speak>${text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;')}</speak>`;

/** One conversation keeps its voice; another one may have another. */
function personOf(gender: string | undefined, session: Body<'speech'>['voiceSessionHash']): string {
  const voices = gender === 'FEMALE' || gender === 'MALE' ? people[gender] : [];
  const number = Number.parseInt(sha256(String(session ?? '')).slice(0, 8), 16);
  return (session === undefined ? voices[0] : voices[number % voices.length]) ?? '';
}
