import { accentLanguages } from '@/i18n/languages.ts';
import { partnerLines } from '~/services/src/partner/lines.ts';
import { localeOf, segmentsOf } from '~/services/src/translation/words.ts';
import { splitText } from '../readings.ts';

/** How long a word takes to say, in milliseconds. */
const WORD = 300;

const accentOf = (locale: string): string =>
  Object.keys(accentLanguages).find((accent) => localeOf(accent) === locale) ?? 'enUS';

let linesUsed = 0;

/** One of the lines that fit into nearly every conversation, each time another one. */
export function nextLine(locale: string): string {
  const replies = partnerLines[accentOf(locale)]?.learnerReplies ?? [];
  linesUsed += 1;
  return replies[linesUsed % replies.length]?.text ?? '';
}

/** What of a text has been said after so many milliseconds of speech. */
export function beginningOf(text: string, locale: string, spoken: number): string {
  const words = segmentsOf(text, accentOf(locale)).filter((segment) => segment.isWordLike);
  const next = words[Math.ceil(spoken / WORD)];
  return text.slice(0, next?.index).trim().toLowerCase();
}

/** The service's answer to an utterance. */
export const phraseOf = (text: string, details: object = {}): object => ({
  RecognitionStatus: 'Success',
  DisplayText: text,
  NBest: [
    {
      Confidence: 0.9,
      Lexical: text.toLowerCase(),
      ITN: text,
      MaskedITN: text,
      Display: text,
      ...details,
    },
  ],
});

/**
 * Judges how a text was read. Nobody here can hear that: a word counts as well said when the learner
 * has talked long enough to get there, and as left out otherwise.
 */
export async function assess(text: string, locale: string, spoken: number): Promise<object> {
  const pieces = await splitText(text, accentOf(locale));
  const words = pieces
    .map((piece) => piece.replace(/^[^\p{L}\p{N}]+|[^\p{L}\p{N}]+$/gu, ''))
    .filter((word) => word !== '');
  const said = Math.min(words.length, Math.ceil(spoken / WORD));
  return {
    PronunciationAssessment: { AccuracyScore: words.length > 0 ? (97 * said) / words.length : 0 },
    Words: words.map((word, place) => ({
      Word: word,
      PronunciationAssessment:
        place < said
          ? { AccuracyScore: 97, ErrorType: 'None' }
          : { AccuracyScore: 0, ErrorType: 'Omission' },
    })),
  };
}
