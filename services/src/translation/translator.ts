import { accentToLanguage, languageToLocale } from '@/i18n/languages.ts';
import { loadLocale } from '@/i18n/text.ts';
import { partnerLines } from '../partner/lines.ts';
import { topicIds, topicTitles } from '../partner/texts/topicTitles.ts';
import { translateWord } from './wordList.ts';
import { localeOf, withoutMarks, wordsOf } from './words.ts';

/** Texts by the place in which other languages have the same text. */
type Phrases = Map<string, string>;

const groups = ['openings', 'answers', 'reactions', 'closings', 'learnerReplies'] as const;

const sentencesOf = (text: string, accent: string): string[] =>
  [...new Intl.Segmenter(localeOf(accent), { granularity: 'sentence' }).segment(text)].map(
    ({ segment }) => segment.trim(),
  );

/** Everything prepared in a language, whole and by the sentence. */
function readPhrases(accent: string): Phrases {
  const phrases: Phrases = new Map();
  for (const group of groups) {
    for (const [place, { text }] of (partnerLines[accent]?.[group] ?? []).entries()) {
      phrases.set(`${group}.${place}`, text);
      const sentences = sentencesOf(text, accent);
      for (const [at, sentence] of sentences.entries()) {
        phrases.set(`${group}.${place}.${at}/${sentences.length}`, sentence);
      }
    }
  }
  for (const topic of topicIds) phrases.set(topic, topicTitles[accent]?.[topic] ?? '');
  return phrases;
}

const phrasesByAccent = new Map<string, Phrases>();

function phrasesOf(accent: string): Phrases {
  const phrases = phrasesByAccent.get(accent) ?? readPhrases(accent);
  phrasesByAccent.set(accent, phrases);
  return phrases;
}

/** The same text whatever its marks, blanks and capital letters. */
const toKey = (text: string): string => text.toLowerCase().replace(/[\s\p{P}]+/gu, '');

function translatePhrase(text: string, from: string, to: string): string | undefined {
  const sought = toKey(text);
  if (sought === '') return undefined;
  for (const [place, phrase] of phrasesOf(from)) {
    if (toKey(phrase) === sought) {
      const translation = phrasesOf(to).get(place);
      if (translation) return translation;
    }
  }
  return translateOpening(text, from, to);
}

/** An opening names the scene, which has a translation of its own or stays as its maker wrote it. */
function translateOpening(text: string, from: string, to: string): string | undefined {
  for (const [place, { text: opening }] of (partnerLines[from]?.openings ?? []).entries()) {
    const [start = '', end = ''] = opening.split('{{scene}}');
    if (!text.startsWith(start) || !text.endsWith(end)) continue;
    const scene = text.slice(start.length, text.length - end.length);
    const translation = translatePhrase(scene, from, to) ?? scene;
    return partnerLines[to]?.openings[place]?.text.replace('{{scene}}', () => translation);
  }
  return undefined;
}

/**
 * The meaning of a word. Where the other language has no word of its own for one of the partner's,
 * the shortest prepared sentence or title in which it stands explains it: "Ya veo. = Ach so."
 */
export function explainWord(text: string, from: string, to: string): string | undefined {
  const word = withoutMarks(text);
  if (word === '') return undefined;
  const translation = translateWord(word, from, to);
  if (translation) return translation;
  const sought = word.toLowerCase();
  const holdsWord = (phrase: string) =>
    phrase.includes(sought) &&
    [...wordsOf(phrase, from), ...phrase.split(/\s/).map(withoutMarks)].includes(sought);
  const [shortest] = [...phrasesOf(from)]
    .filter(([place, phrase]) => holdsWord(phrase.toLowerCase()) && phrasesOf(to).has(place))
    .sort(([, a], [, b]) => a.length - b.length);
  if (!shortest) return undefined;
  const [place, phrase] = shortest;
  return `${phrase} = ${phrasesOf(to).get(place)}`.replaceAll('{{scene}}', '…');
}

type Texts = { [name: string]: string | Texts };

/** The texts of the app's interface, where both languages have them. */
async function translateInterfaceText(text: string, from: string, to: string) {
  const [source, target] = await Promise.all(
    [from, to].map((accent) => {
      const language = accentToLanguage[accent];
      return language ? loadLocale(languageToLocale(language)) : undefined;
    }),
  );
  if (!source || !target || source === target) return undefined;
  return findSameText(source as unknown as Texts, target as unknown as Texts, text.trim());
}

function findSameText(source: Texts, target: Texts, text: string): string | undefined {
  for (const [name, found] of Object.entries(source)) {
    const other = target[name];
    if (typeof found === 'string') {
      if (found === text && typeof other === 'string') return other;
    } else if (typeof other === 'object') {
      const deeper = findSameText(found, other, text);
      if (deeper) return deeper;
    }
  }
  return undefined;
}

/** The text in the other language, as far as it is prepared: whole, sentence by sentence, or a word. */
export async function translate(
  text: string,
  from: string,
  to: string,
): Promise<string | undefined> {
  const whole =
    translatePhrase(text, from, to) ??
    translateWord(withoutMarks(text), from, to) ??
    (await translateInterfaceText(text, from, to)) ??
    explainWord(text, from, to);
  if (whole) return whole;
  const sentences = sentencesOf(text, from).map((part) => translatePhrase(part, from, to));
  const isComplete = sentences.length > 1 && sentences.every((part) => part !== undefined);
  return isComplete ? sentences.join(' ') : undefined;
}
