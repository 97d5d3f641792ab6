import { accentLanguages } from '@/i18n/languages.ts';
import type { RouteContext } from '../backend/route.ts';
import { segmentsOf } from '../translation/words.ts';
import { ServiceError } from '../wire/http.ts';
import { askSpeechWorker } from './speechWorker.ts';

const { jaJP, cmnCN, koKR, ruRU, ukUA, elGR } = accentLanguages;

/** The pieces in which a text can be read and asked about. */
export async function segmentText({ body }: RouteContext<'segments'>): Promise<object> {
  return { segments: await splitText(body.text, body.language) };
}

/** How each piece of a text is said; nothing for what a learner can read as it is. */
export async function explainPronunciation({
  body,
}: RouteContext<'pronunciation'>): Promise<object> {
  const accent = body.language;
  const say = sayers[accent];
  if (!say) {
    throw new ServiceError('INVALID_ARGUMENT', 'This language is written in Latin letters.');
  }
  const segments = body.isSegmented ? body.segments : await splitText(body.text, accent);
  return { segments, pronunciation: await Promise.all(segments.map(say)) };
}

/** Joined, the pieces of Chinese and Japanese give the text again: a blank stays with its word. */
export async function splitText(text: string, accent: string): Promise<string[]> {
  if (accent !== jaJP && accent !== cmnCN) return text.split(' ');
  const words =
    accent === jaJP
      ? (await askSpeechWorker('read', { text })).map(({ word }) => word)
      : segmentsOf(text, accent).map(({ segment }) => segment);
  const pieces: string[] = [];
  for (const word of words) {
    if (word.trim() || pieces.length === 0) pieces.push(word);
    else pieces.push(pieces.pop() + word);
  }
  return pieces;
}

const HAN = /\p{Script=Han}/u;

/** Each language's way to write in letters, or in kana, how a word sounds. */
const sayers: Record<string, (word: string) => Promise<string>> = {
  [cmnCN]: async (word) => {
    const { pinyin } = await import('pinyin-pro');
    return HAN.test(word) ? pinyin(word, { nonZh: 'removed' }) : '';
  },
  [jaJP]: async (text) => {
    if (!HAN.test(text)) return '';
    const words = await askSpeechWorker('read', { text });
    return words.map(({ word, reading }) => toHiragana(reading ?? word)).join('');
  },
  [koKR]: async (word) => (await import('es-hangul')).romanize(word),
  [ruRU]: (word) => fromCyrillic(word, 'ru'),
  [ukUA]: (word) => fromCyrillic(word, 'uk'),
  [elGR]: async (word) => (await import('greek-utils')).default.toPhoneticLatin(word),
};

async function fromCyrillic(word: string, preset: 'ru' | 'uk'): Promise<string> {
  const { default: cyrillicToTranslit } = await import('cyrillic-to-translit-js');
  return cyrillicToTranslit({ preset }).transform(word);
}

const KATAKANA_TO_HIRAGANA = 'ぁ'.charCodeAt(0) - 'ァ'.charCodeAt(0);

const toHiragana = (text: string): string =>
  text.replace(/[ァ-ヶ]/g, (sign) =>
    String.fromCharCode(sign.charCodeAt(0) + KATAKANA_TO_HIRAGANA),
  );
