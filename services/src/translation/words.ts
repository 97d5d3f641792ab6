import { getAzureLanguageRecognitionCode } from '@/core/utils/account.ts';

/** The name by which the platform knows the language of an accent: "deDE" is "de-DE". */
export const localeOf = (accent: string): string => getAzureLanguageRecognitionCode(accent);

const segmenters = new Map<string, Intl.Segmenter>();

/** A text in pieces that give it again when joined: words, and what stands between them. */
export function segmentsOf(text: string, accent: string): Intl.SegmentData[] {
  const segmenter =
    segmenters.get(accent) ?? new Intl.Segmenter(localeOf(accent), { granularity: 'word' });
  segmenters.set(accent, segmenter);
  return [...segmenter.segment(text)];
}

/** A word as it is tapped in a sentence, without the marks around it. */
export const withoutMarks = (word: string): string => word.replace(/^[\s\p{P}]+|[\s\p{P}]+$/gu, '');

export const wordsOf = (text: string, accent: string): string[] =>
  segmentsOf(text, accent)
    .filter((segment) => segment.isWordLike)
    .map((segment) => segment.segment);
