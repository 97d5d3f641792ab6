import { fullApiRoutes } from '@/core/backend/apiRoutes';
import { fetchFromAPI } from '@/core/backend/fetchFromAPI';
import type { AccentCode, UserAccount } from '@/core/records/account';
import {
  accentToLanguage,
  languageToLocale,
  nonLatinAlphabetLanguages,
  nonWhitespaceTokenizedLanguages,
} from '@/i18n/languages';

/** The words of a text, and how each is said. `pronunciation` is empty when there is no help. */
export type Segmentation = { segmentation: string[]; pronunciation: string[] };

/** Whether the language is written in letters that a learner may not be able to read. */
export const defaultPronunciationValue = (accent: AccentCode): boolean =>
  nonLatinAlphabetLanguages.includes(accent);

/** Whether words show with their pronunciation: where the learner wants it and the language has it. */
export const pronunciationWrapper = (
  userAccount: Pick<UserAccount, 'mainLanguage'> | null | undefined,
  setting: boolean,
): boolean => setting && defaultPronunciationValue(userAccount?.mainLanguage ?? '');

/** The words of a text. Languages without spaces need the backend for that. */
export async function extractSingleExpressions({
  userMainLanguage,
  contentText = '',
}: {
  userMainLanguage: AccentCode;
  contentText?: string;
}): Promise<string[]> {
  if (!nonWhitespaceTokenizedLanguages.includes(userMainLanguage)) return contentText.split(' ');
  try {
    const body = { text: contentText, language: userMainLanguage };
    const response = await fetchFromAPI(fullApiRoutes.POST_CHAT_UTIL_SEGMENT, { body });
    const { segments } = await response.json();
    if (segments) return segments;
    console.error('No segments found in response.');
  } catch (error) {
    console.error('Error in fetching segmentation ', error);
  }
  return [];
}

export async function getSegmentationAndPronunciation({
  lang,
  text,
  shouldGetPronunciation = true,
}: {
  lang: AccentCode;
  text: string;
  shouldGetPronunciation?: boolean;
}): Promise<Segmentation> {
  if (!shouldGetPronunciation || !defaultPronunciationValue(lang)) {
    const words = await extractSingleExpressions({ userMainLanguage: lang, contentText: text });
    return { segmentation: words, pronunciation: [] };
  }
  try {
    const answer = await fetchPronunciation({ isSegmented: false, text, language: lang });
    return { segmentation: answer.segments ?? [], pronunciation: answer.pronunciation ?? [] };
  } catch (error) {
    console.error('Error in fetching segmentations and pronunciations ', error);
    return { segmentation: [], pronunciation: [] };
  }
}

/** How each of the words is said. */
export async function getPronunciation(
  language: AccentCode,
  segments: string[],
): Promise<string[]> {
  if (!defaultPronunciationValue(language)) {
    console.log('Currently no pronuncation support for this language.');
    return [];
  }
  try {
    const { pronunciation } = await fetchPronunciation({ isSegmented: true, segments, language });
    if (pronunciation) return pronunciation;
    console.error('No pronunciation found in response.');
  } catch (error) {
    console.error('Error in fetching pronunciations ', error);
  }
  return [];
}

type PronunciationRequest = { language: AccentCode } & (
  | { isSegmented: true; segments: string[] }
  | { isSegmented: false; text: string }
);

async function fetchPronunciation(
  body: PronunciationRequest,
): Promise<{ segments?: string[]; pronunciation?: string[] }> {
  const response = await fetchFromAPI(fullApiRoutes.POST_CHAT_UTIL_PRONUNCIATION, { body });
  return response.json();
}

/** Speech markup in which another language's voice reads what stands in double quotes. */
export function wrapQuotationsInDifferentLanguage(
  accent: AccentCode,
  text: string,
  gender?: string,
): string {
  const inner = /^\s*<speak>([\s\S]*)<\/speak>\s*$/.exec(text)?.[1] ?? text;
  const locale = languageToLocale(accentToLanguage[accent] ?? '');
  const voice = `<voice language="${locale}" gender="${gender?.toLowerCase() ?? 'FEMALE'}">`;
  return `<speak>${inner.replace(/"(.*?)"/g, `${voice}$1</voice>`)}</speak>`;
}
