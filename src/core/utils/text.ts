import type { Timestamp } from 'firebase/firestore';
import { aiInChat } from '../config/dataNames';
import type { UserAccount } from '../records/account';
import { EMOJIS, LETTERS } from './characterTables';

/** The inside of a character class for a table of ranges. */
function toCharacterClass(table: string): string {
  const numbers = table.split(' ').map((number) => Number.parseInt(number, 36));
  let position = 0;
  return numbers
    .map((distance, at) => {
      position += distance;
      return `${at % 2 === 0 ? '' : '-'}\\u{${position.toString(16)}}`;
    })
    .join('');
}

const NAME = (() => {
  const word = `[${toCharacterClass(LETTERS)}]+`;
  return new RegExp(`^${word}(?: ${word}){0,2}$`, 'u');
})();

const EMOJI = new RegExp(`[${toCharacterClass(EMOJIS)}]`, 'gu');

/** An address as mail servers take it, in small letters. */
const EMAIL_ADDRESS = (() => {
  const atom = "[a-z0-9!#$%&'*+/=?^_`{|}~-]+";
  const escaped = '\\\\[\\x01-\\x09\\x0b\\x0c\\x0e-\\x7f]';
  const quoted = `"(?:[\\x01-\\x08\\x0b\\x0c\\x0e-\\x1f\\x21\\x23-\\x5b\\x5d-\\x7f]|${escaped})*"`;
  const label = '[a-z0-9](?:[a-z0-9-]*[a-z0-9])?';
  const byte = '(?:25[0-5]|2[0-4][0-9]|[01]?[0-9]?[0-9])';
  const tagged = `[a-z0-9-]*[a-z0-9]:(?:[\\x01-\\x08\\x0b\\x0c\\x0e-\\x1f\\x21-\\x7f]|${escaped})+`;
  const literal = `\\[(?:${byte}\\.){3}(?:${byte}|${tagged})\\]`;
  return new RegExp(`(?:${atom}(?:\\.${atom})*|${quoted})@(?:(?:${label}\\.)+${label}|${literal})`);
})();

/** The 53-bit hash cyrb53: ids, storage keys and the detection of changes rest on it. */
export function hashString(text: string, seed = 0, trace = false): number {
  let h1 = 0xdeadbeef ^ seed;
  let h2 = 0x41c6ce57 ^ seed;
  if (trace) console.log('Hashing');
  for (let at = 0; at < text.length; at++) {
    if (trace) console.log(text[at]);
    const unit = text.charCodeAt(at);
    h1 = Math.imul(h1 ^ unit, 2654435761);
    h2 = Math.imul(h2 ^ unit, 1597334677);
  }
  h1 = Math.imul(h1 ^ (h1 >>> 16), 2246822507) ^ Math.imul(h2 ^ (h2 >>> 13), 3266489909);
  h2 = Math.imul(h2 ^ (h2 >>> 16), 2246822507) ^ Math.imul(h1 ^ (h1 >>> 13), 3266489909);
  return 4294967296 * (2097151 & h2) + (h1 >>> 0);
}

/** One to three words of letters in any script, shorter than 20. */
export const nameIsValid = (name: string) => name.length < 20 && NAME.test(name);

/** Whether the text holds an e-mail address. */
export const checkEmailValidity = (text: string) => EMAIL_ADDRESS.test(text);

type LegalTimestamps = { PRIVACY_POLICY_MODIFIED?: number; TERMS_OF_SERVICE_MODIFIED?: number };

/** Whether the learner has accepted the legal documents since they last changed. */
export function compareAccountLegalTimestamps(
  account: Pick<UserAccount, 'termsAcceptedDate' | 'privacyAcceptedDate'> | null | undefined,
  legal: LegalTimestamps | null | undefined,
) {
  const { PRIVACY_POLICY_MODIFIED: privacy, TERMS_OF_SERVICE_MODIFIED: terms } = legal ?? {};
  if (!account || privacy === undefined || terms === undefined) {
    return { accepted: false, privacyTimeStamp: 0, termsTimeStamp: 0 };
  }
  const isSince = (date: Timestamp | undefined, change: number) =>
    date ? date.seconds >= change : false;
  return {
    accepted:
      isSince(account.termsAcceptedDate, terms) && isSince(account.privacyAcceptedDate, privacy),
    privacyTimeStamp: privacy,
    termsTimeStamp: terms,
  };
}

/** Speech would read emoji aloud. Joiners and skin tones stay behind; they are silent. */
export const removeEmojis = (text: string) => text.replace(EMOJI, '');

/** The least number of typed changes that make one text the other. */
export function levenshtein(a: string, b: string): number {
  if (a === b) return 0;
  const row = Array.from({ length: a.length + 1 }, (_, at) => at);
  for (let line = 1; line <= b.length; line++) {
    let diagonal = line - 1;
    row[0] = line;
    for (let at = 1; at <= a.length; at++) {
      const replaced = diagonal + (a[at - 1] === b[line - 1] ? 0 : 1);
      diagonal = row[at] ?? 0;
      row[at] = Math.min(replaced, diagonal + 1, (row[at - 1] ?? 0) + 1);
    }
  }
  return row[a.length] ?? 0;
}

/** Takes out what stands in brackets, which is no part of what is to be said. */
export const removeBracketContent = (text: string) => text.replace(/\[.*?\]|\(.*?\)|\{.*?\}/g, '');

export const removeTutorMessages = <Message extends { from: string; to: string }>(
  messages: Message[],
): Message[] =>
  messages.filter(({ from, to }) => from !== aiInChat.AI_TUTOR && to !== aiInChat.AI_TUTOR);

type DiffPart = { value: string; added?: boolean; removed?: boolean };

export const getDiffOfType = <Part extends DiffPart>(parts: Part[], type: 'added' | 'removed') =>
  parts.find((part) => part[type]);

const WORD_KINDS: Record<string, string | undefined> = {
  ADJ: 'adjective',
  ADP: 'preposition',
  ADV: 'adverb',
  AUX: 'verb',
  CCONJ: 'conjunction',
  DET: 'none',
  INTJ: 'interjection',
  NOUN: 'noun',
  NUM: 'numeral',
  PART: 'particle',
  PRON: 'pronoun',
  PROPN: 'noun',
  PUNCT: 'punctuation',
  SCONJ: 'conjunction',
  SYM: 'symbol',
  VERB: 'verb',
};

/** The key of the localized name for a word's kind; "none" shows nothing. */
export const transformPosTag = (tag: string | null | undefined): string =>
  tag ? (WORD_KINDS[tag] ?? tag) : 'none';

export function capitalizeFirstLetter<Text extends string | null | undefined>(
  text: Text,
): Text extends string ? string : Text;
export function capitalizeFirstLetter(text: string | null | undefined) {
  return text ? text.charAt(0).toUpperCase() + text.slice(1) : text;
}

export function isJsonString(text: string): boolean {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}

/** The whole match and its groups, for every match of a global pattern, in one list. */
export const getRegexMatches = (text: string, pattern: RegExp) =>
  [...text.matchAll(pattern)].flatMap((match): (string | undefined)[] => [...match]);

const isSameText = (a: string, b: string) => a.trim().localeCompare(b.trim()) === 0;

/** Says for each word (or character) of a text whether the other text has it too. */
export function matchWords(text: string, other: string, perCharacter = false) {
  const separator = perCharacter ? '' : ' ';
  const unused = other.split(separator);
  return text.split(separator).map((value) => {
    const bare = value.replace(/[,;.!]/g, '');
    const found = unused.findIndex((word) => isSameText(word, value) || isSameText(word, bare));
    if (found >= 0) unused.splice(found, 1);
    return { value, matched: found >= 0 };
  });
}

/** "a cat" and "cat" become "the cat"; a capital at the start stays one. */
export function makeSureStartsWithThe(text: string, capitalize = false): string {
  const trimmed = text.trim();
  const first = trimmed.charAt(0);
  const bare = trimmed.replace(/^[Aa]n? /, '');
  const result = /^[Tt]he /.test(trimmed) ? trimmed : `the ${bare}`;
  return capitalize || first === first.toUpperCase() ? capitalizeFirstLetter(result) : result;
}

export const prependThe = (text: string) => `${text.startsWith('A') ? 'The' : 'the'} ${text}`;

export const removeAAnThe = (text: string) =>
  text
    .trim()
    .replace(/^(?:[Aa]n?|[Tt]he) \s*/, '')
    .trim();

const ALPHABET = 'abcdefghijklmnopqrstuvwxyz';

/** Random letters in the shape of the text. */
export const replaceStringRandom = (text: string) =>
  text.replace(/[^ ]/g, (unit) => {
    const letter = ALPHABET.charAt(Math.floor(Math.random() * ALPHABET.length));
    return unit === unit.toUpperCase() ? letter.toUpperCase() : letter;
  });

export const containsNonWhitespace = (text: string) => /\S/.test(text);

export const removeDoubleWhitespace = (text: string) => text.replace(/\s{2,}/g, ' ');

export const capitalizeAllLetters = (text: string | null | undefined) =>
  text ? text.toUpperCase() : text;

/** Cuts a text that leaves no room for three dots. */
export const stringMaxLength = (text: string, length: number) =>
  text.length > length - 3 ? `${text.slice(0, length - 3)}...` : text;

/** Cuts a text that is too long. */
export const shortenString = (text: string, length: number) =>
  text.length > length ? `${text.slice(0, length - 3)}...` : text;

export const approximateTokens = (text: string) => Math.ceil(text.length / 4);

/** The content of a message to the partner (in the learnt language) or to the tutor. */
export const translateify = (text: string, isLearn: boolean) =>
  isLearn ? { textLearn: text, textKnown: '' } : { textKnown: text };
