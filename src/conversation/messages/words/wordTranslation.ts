import { translateText } from '@/core/backend/dataOperations';
import { askLanguageModel } from '@/core/backend/languageModel';
import { llmTask } from '@/core/config/constants';
import { KEYS_STRING } from '@/core/config/dataNames';
import type { AccentCode } from '@/core/records/account';
import { getString, set } from '@/core/storage/keyValueStore';
import { hashString } from '@/core/utils/text';

export type WordInContext = {
  word: string;
  /** The whole message. */
  context: string;
  learnLanguage: AccentCode;
  knownLanguage: AccentCode;
};

/** Here the language model has no better answer than a plain translation. */
const plainlyTranslated: AccentCode[] = ['jaJP'];

/** What the word means in its message, if there is a translation; asked for once while the chat is open. */
export async function getWordTranslation(request: WordInContext): Promise<string> {
  const { word, context } = request;
  const key = `${KEYS_STRING.LITERAL_TRANSLATION_PREFIX}${hashString(context + word)}`;
  const stored = getString(key);
  if (stored) return JSON.parse(stored);

  const translation = withoutQuotes(await fetchTranslation(request));
  if (translation) set(key, JSON.stringify(translation));
  return translation;
}

async function fetchTranslation(request: WordInContext): Promise<string> {
  const { word, learnLanguage, knownLanguage } = request;
  if (!plainlyTranslated.includes(learnLanguage)) {
    const answer = await translateInContext(request);
    if (!looksWrong(answer, word)) return answer;
  }
  return translateText(word, learnLanguage, knownLanguage);
}

async function translateInContext(request: WordInContext): Promise<string> {
  const { word, context, learnLanguage, knownLanguage } = request;
  const params = { wordToTranslate: word, knownLanguage, learnLanguage, contextMessage: context };
  const answer = await askLanguageModel(llmTask.contextTranslation, params);
  return (answer as { translation?: string }).translation ?? '';
}

/** The model repeated the word, or told a story about it. */
function looksWrong(answer: string, word: string): boolean {
  const isRepeated = answer.trim().toLowerCase() === word.trim().toLowerCase();
  const difference = Math.abs(answer.length - word.length);
  return isRepeated || (answer.length > 10 && difference > 2 * word.length);
}

const withoutQuotes = (text: string) =>
  text.startsWith('"') ? text.slice(1).replace(/"$/, '') : text;

/** The translation without the stand-in for the word and the punctuation around it. */
export function tidyTranslation(translation: string): string {
  const bare = translation.includes('WORD')
    ? translation.replace('WORD', '')
    : translation.replace(/[.,;:\s]+$/, '');
  return bare.replace(/^[.,;:\s]+/, '');
}
