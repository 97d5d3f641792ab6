import wordsByLanguage from 'naughty-words';
import { localeOf, wordsOf } from '~/services/src/translation/words.ts';
import { everydayWords } from './everydayWords.ts';

/** The lists have one Norwegian and one Portuguese. */
const codeOf = (accent: string): string => localeOf(accent).slice(0, 2).replace('nb', 'no');

/** The words with single blanks around them, so that phrases can be found as well. */
const spaced = (text: string, accent: string): string =>
  ` ${wordsOf(text.toLowerCase(), accent).join(' ')} `;

/** Such a word of one language is often an everyday word of another: "am", "bite", "fan". */
const isShort = (word: string): boolean => /^[a-z]{1,4}$/i.test(word);

const listOf = (accent: string): string[] => wordsByLanguage[codeOf(accent)] ?? [];

/** Whether a learner's text suits a scene, judged by lists of words in their languages and English. */
export function isSafe(
  text: string,
  knownLanguage: string,
  learnLanguage = knownLanguage,
): boolean {
  const harmless = new Set(
    [knownLanguage, learnLanguage].flatMap((accent) => everydayWords[codeOf(accent)]?.split(', ')),
  );
  const holdsAny = (words: readonly string[], accent: string): boolean => {
    const said = spaced(text, accent);
    return words
      .filter((word) => !harmless.has(word.toLowerCase()))
      .map((word) => spaced(word, accent))
      .some((word) => word.trim() !== '' && said.includes(word));
  };
  const foreignWords = listOf(learnLanguage).filter((word) => !isShort(word));
  return (
    !holdsAny(listOf('enUS'), 'enUS') &&
    !holdsAny(listOf(knownLanguage), knownLanguage) &&
    !holdsAny(foreignWords, learnLanguage)
  );
}
