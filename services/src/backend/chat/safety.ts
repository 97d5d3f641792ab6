import wordsByLanguage from 'naughty-words';
import { localeOf, wordsOf } from '~/services/src/translation/words.ts';

/** The lists have one Norwegian and one Portuguese. */
const codeOf = (accent: string): string => localeOf(accent).slice(0, 2).replace('nb', 'no');

/** The words with single blanks around them, so that phrases can be found as well. */
const spaced = (text: string, accent: string): string =>
  ` ${wordsOf(text.toLowerCase(), accent).join(' ')} `;

/** Listed, but needed for Troy, for rulers and for dates. */
const harmless = new Set(['troia', '支配', '13.']);

/** Such a word of one language is often an everyday word of another: "am", "bite", "fan". */
const isShort = (word: string): boolean => /^[a-z]{1,4}$/i.test(word);

const listOf = (accent: string): string[] =>
  (wordsByLanguage[codeOf(accent)] ?? []).filter((word) => !harmless.has(word));

function holdsAny(text: string, words: readonly string[], accent: string): boolean {
  const said = spaced(text, accent);
  return words
    .map((word) => spaced(word, accent))
    .some((word) => word.trim() !== '' && said.includes(word));
}

/** Whether a learner's text suits a scene, judged by lists of words in their languages and English. */
export function isSafe(
  text: string,
  knownLanguage: string,
  learnLanguage = knownLanguage,
): boolean {
  const foreignWords = listOf(learnLanguage).filter((word) => !isShort(word));
  return (
    !holdsAny(text, listOf('enUS'), 'enUS') &&
    !holdsAny(text, listOf(knownLanguage), knownLanguage) &&
    !holdsAny(text, foreignWords, learnLanguage)
  );
}
