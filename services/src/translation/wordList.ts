import { readFileSync } from 'node:fs';
import { accentLanguages } from '@/i18n/languages.ts';
import { tagOfEnglish } from './wordKinds.ts';
import { localeOf } from './words.ts';

/** The two directions of one language; words are sought in small letters. */
interface Dictionary {
  toEnglish: Map<string, string>;
  fromEnglish: Map<string, string>;
}

const accents = Object.keys(accentLanguages);

const dictionaries: Record<string, Dictionary> = Object.fromEntries(
  accents.map((accent) => [accent, { toEnglish: new Map(), fromEnglish: new Map() }]),
);

const lower = (text: string, accent: string): string => text.toLocaleLowerCase(localeOf(accent));

/** The first translation of a word is kept. */
function add(accent: string, word: string, english: string): void {
  const { toEnglish, fromEnglish } = dictionaries[accent] as Dictionary;
  const sought = lower(word, accent);
  const soughtInEnglish = english.toLowerCase();
  if (!toEnglish.has(sought)) toEnglish.set(sought, english);
  if (!fromEnglish.has(soughtInEnglish)) fromEnglish.set(soughtInEnglish, word);
}

const readLines = (file: string): string[] =>
  readFileSync(new URL(file, import.meta.url), 'utf8')
    .trim()
    .split('\n');

/** What the words of the partner's lines mean there. */
function addGlosses(): void {
  let accent = '';
  for (const line of readLines('glosses.txt')) {
    if (line.startsWith('# ')) accent = line.slice(2);
    else {
      for (const entry of line.split('; ')) {
        const [word = '', english = ''] = entry.split('=');
        add(accent, word, english);
      }
    }
  }
}

function addPictureWords(): void {
  const [head = '', ...rows] = readLines('pictureWords.tsv');
  const columns = head.split('\t');
  for (const row of rows) {
    const words = row.split('\t');
    for (const [place, accent] of columns.entries()) {
      if (words[place]) add(accent, words[place], words[0] ?? '');
    }
  }
}

/** Days, months, languages and countries, as the platform names them. */
function addNames(): void {
  const days = Array.from({ length: 7 }, (_, day) => new Date(2024, 0, day + 1));
  const months = Array.from({ length: 12 }, (_, month) => new Date(2024, month, 1));
  const codes = accents.map(localeOf);
  const namesIn = (locale: string) => {
    const weekday = new Intl.DateTimeFormat(locale, { weekday: 'long' });
    const monthName = new Intl.DateTimeFormat(locale, { month: 'long' });
    const languages = new Intl.DisplayNames(locale, { type: 'language' });
    const countries = new Intl.DisplayNames(locale, { type: 'region' });
    return [
      ...days.map((day) => weekday.format(day)),
      ...months.map((month) => monthName.format(month)),
      ...codes.map((code) => languages.of(code.slice(0, 2)) ?? code),
      ...codes.map((code) => countries.of(code.slice(3)) ?? code),
    ];
  };
  const english = namesIn('en-US');
  for (const accent of accents) {
    const names = namesIn(localeOf(accent));
    for (const [place, name] of names.entries()) add(accent, name, english[place] ?? '');
  }
}

addGlosses();
addPictureWords();
addNames();

const toEnglish = (word: string, accent: string): string | undefined =>
  accent === 'enUS' ? word : dictionaries[accent]?.toEnglish.get(lower(word, accent));

/** Explanations that stand in for one another where a language lacks the exact one. */
const nearWords = [
  'think|thinks|believe|believes|finds',
  'say|tell|talk',
  "talk|let's talk|conversation",
  'nice|great|good|beautiful|well',
  'little|a little',
  'have|has|I have',
  'there is|there are|here is',
  'important|most important|is important',
  'in|in the|at|at the',
  'to|to the',
  'of|of the',
  'about|about it|about this',
  'which|which one|what kind of|what',
  'soon|in a moment|right away',
  'want|would like',
  'difficult|not easy|is difficult',
  'different|differently|is different',
  'friends|your friends|my friends|with friends',
  'topic|our topic',
  'question|questions|is a question',
  'answer|answers|your answer',
  'need|needed',
  'like|gladly|pleases',
  'this|that|it',
  'weekend|for the weekend|on the weekend',
  'a moment|moment',
  'depends|depending',
  'plans|your plans|plan',
].map((group) => group.split('|'));

/** The word in the other language, if the list has it or nearly so; by way of English. */
export function translateWord(word: string, from: string, to: string): string | undefined {
  const english = toEnglish(word, from);
  if (english === undefined || to === 'enUS') return english;
  const near = nearWords.filter((group) => group.includes(english)).flat();
  const words = [english, ...near].map((explanation) => explanation.toLowerCase());
  const found = words.find((explanation) => dictionaries[to]?.fromEnglish.has(explanation));
  return found && dictionaries[to]?.fromEnglish.get(found);
}

/** The word's part of speech; "" for phrases and words that the list doesn't have. */
export function tagOf(word: string, accent: string): string {
  const english = toEnglish(word, accent) ?? '';
  const isListed = accent !== 'enUS' || dictionaries.enUS?.toEnglish.has(english.toLowerCase());
  return tagOfEnglish(english) ?? (isListed && /^\S+$/.test(english) ? 'NOUN' : '');
}
