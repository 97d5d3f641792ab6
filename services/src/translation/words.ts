import { getAzureLanguageRecognitionCode } from '@/core/utils/account.ts';

/** The name by which the platform knows the language of an accent: "deDE" is "de-DE". */
export const localeOf = (accent: string): string => getAzureLanguageRecognitionCode(accent);

const segmenters = new Map<string, Intl.Segmenter>();

/** The platform copies the whole text for each piece, so a long one is handed over in portions. */
const PORTION = /.{1,500}(?:\s|$)|.{1,500}/gsu;

type Segment = Omit<Intl.SegmentData, 'input'>;

/** A text in pieces that give it again when joined: words, and what stands between them. */
export function segmentsOf(text: string, accent: string): Segment[] {
  const locale = localeOf(accent);
  const segmenter = segmenters.get(locale) ?? new Intl.Segmenter(locale, { granularity: 'word' });
  segmenters.set(locale, segmenter);
  return [...text.matchAll(PORTION)].flatMap((portion) =>
    Array.from(segmenter.segment(portion[0]), ({ segment, index, isWordLike }) => ({
      segment,
      index: portion.index + index,
      isWordLike,
    })),
  );
}

/** A word as it is tapped in a sentence, without the marks around it. */
export const withoutMarks = (word: string): string =>
  /[^\s\p{P}](?:.*[^\s\p{P}])?/su.exec(word)?.[0] ?? '';

export const wordsOf = (text: string, accent: string): string[] =>
  segmentsOf(text, accent)
    .filter((segment) => segment.isWordLike)
    .map((segment) => segment.segment);
