import wordsByLanguage from 'naughty-words';
import { partnerLines } from '../../partner/lines.ts';
import { localeOf, wordsOf } from '../../words.ts';

/** The lists have one Norwegian and one Portuguese. */
const codeOf = (accent: string): string => localeOf(accent).slice(0, 2).replace('nb', 'no');

/** The words with single blanks around them, so that phrases can be found as well. */
const spaced = (text: string, accent: string): string =>
  ` ${wordsOf(text.toLowerCase(), accent).join(' ')} `;

/** Whether a learner's text suits a scene, judged by lists of words in English and the given languages. */
export function isSafe(text: string, accents: readonly string[]): boolean {
  return ['enUS', ...accents].every((accent) => {
    const { hasSpaces = true } = partnerLines[accent]?.writing ?? {};
    const said = hasSpaces ? spaced(text, accent) : text;
    return (wordsByLanguage[codeOf(accent)] ?? []).every((word) => {
      const sought = hasSpaces ? spaced(word, accent) : word;
      return sought.trim() === '' || !said.includes(sought);
    });
  });
}
