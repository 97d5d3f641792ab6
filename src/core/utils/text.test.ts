import type { Timestamp } from 'firebase/firestore';
import { EMOJIS, LETTERS } from './characterTables';
import {
  approximateTokens,
  capitalizeAllLetters,
  capitalizeFirstLetter,
  checkEmailValidity,
  compareAccountLegalTimestamps,
  containsNonWhitespace,
  getDiffOfType,
  getRegexMatches,
  hashString,
  isJsonString,
  levenshtein,
  makeSureStartsWithThe,
  matchWords,
  nameIsValid,
  prependThe,
  removeAAnThe,
  removeBracketContent,
  removeDoubleWhitespace,
  removeEmojis,
  removeTutorMessages,
  replaceStringRandom,
  shortenString,
  stringMaxLength,
  transformPosTag,
  translateify,
} from './text';

test('the tables hold the characters of Unicode 15.1', () => {
  const count = (table: string) =>
    table
      .split(' ')
      .reduce((total, number, at) => total + (at % 2 ? Number.parseInt(number, 36) + 1 : 0), 0);
  expect(count(EMOJIS)).toBe(3537);
  expect(count(LETTERS)).toBe(136726);
});

test('hashes stay what they were: stored ids depend on them', () => {
  expect(hashString('')).toBe(3338908027751811);
  expect(hashString('abc')).toBe(5059922895146125);
  expect(hashString('abc', 1)).not.toBe(hashString('abc'));
});

describe('names', () => {
  test.each([
    'Anna Maria',
    'José Luis Pérez',
    'a'.repeat(19),
    'Ελένη',
    'Анна',
    'שרה',
    '王秀英',
    'さくら',
  ])('%s is one', (name) => expect(nameIsValid(name)).toBe(true));

  test.each([
    'Anna-Maria',
    "O'Neil",
    ' Anna',
    'Anna ',
    'Anna  Maria',
    'A B C D',
    'R2D2',
    '',
    'a'.repeat(20),
    'Jose\u0301',
    'राम',
    'Anna\nMaria',
  ])('%j is none', (name) => expect(nameIsValid(name)).toBe(false));
});

describe('e-mail addresses', () => {
  test.each([
    'anna@example.com',
    'write to anna.b+c@mail.example.com, please',
    'Anna@example.com',
    'anna@example.cOM',
    '"anna!b"@example.com',
    '"a\\ b"@example.com',
    'anna@[192.168.001.255]',
    'anna@[1.2.3.ipv6:abc]',
  ])('%s holds one', (text) => expect(checkEmailValidity(text)).toBe(true));

  test.each([
    '',
    'ANNA@example.com',
    'anna@Example.com',
    'anna@exaMple.com',
    'anna@example.Com',
    'anna@example',
    'anna.@example.com',
    'anna@-example.com',
    'annä@example.com',
    '"anna b"@example.com',
    'anna@[192.168.1.256]',
  ])('%j holds none', (text) => expect(checkEmailValidity(text)).toBe(false));
});

test('legal documents count as accepted from the second of their change on', () => {
  const at = (seconds: number) => ({ seconds }) as Timestamp;
  const legal = { PRIVACY_POLICY_MODIFIED: 1000, TERMS_OF_SERVICE_MODIFIED: 1000 };
  const compare = (terms?: Timestamp, privacy?: Timestamp) =>
    compareAccountLegalTimestamps(
      { termsAcceptedDate: terms, privacyAcceptedDate: privacy },
      legal,
    );

  expect(compare(at(1000), at(1000)).accepted).toBe(true);
  expect(compare(at(999), at(1000)).accepted).toBe(false);
  expect(compare(at(1000))).toEqual({
    accepted: false,
    privacyTimeStamp: 1000,
    termsTimeStamp: 1000,
  });
  const unknown = { accepted: false, privacyTimeStamp: 0, termsTimeStamp: 0 };
  expect(compareAccountLegalTimestamps(null, legal)).toEqual(unknown);
  expect(compareAccountLegalTimestamps({}, { PRIVACY_POLICY_MODIFIED: 1000 })).toEqual(unknown);
});

test.each([
  ['Good 😀 day', 'Good  day'],
  ['©2024', '2024'],
  ['👋🏽', '🏽'],
  ['🇩🇪', '🇩🇪'],
  ['❤\uFE0F', '\uFE0F'],
  ['1 * 2 # 3', '1 * 2 # 3'],
])('%s is spoken as "%s"', (text, spoken) => expect(removeEmojis(text)).toBe(spoken));

test.each([
  ['kitten', 'sitting', 3],
  ['flaw', 'lawn', 2],
  ['', 'abc', 3],
  ['abc', '', 3],
  ['a', 'A', 1],
  ['same', 'same', 0],
])('%j is %j after %d changes', (a, b, changes) => {
  expect(levenshtein(a, b)).toBe(changes);
  expect(levenshtein(b, a)).toBe(changes);
});

test.each([
  ['Hello (world) there', 'Hello  there'],
  ['a [b] c {d} e', 'a  c  e'],
  ['(a (b) c)', ' c)'],
  ['[open', '[open'],
  ['(two\nlines)', '(two\nlines)'],
])('%j without brackets is %j', (text, rest) => expect(removeBracketContent(text)).toBe(rest));

test('messages and differences are filtered', () => {
  const messages = [
    { from: 'me', to: 'ai_tutor' },
    { from: 'ai_tutor', to: 'me' },
    { from: 'me', to: 'ai_conversationpartner' },
  ];
  expect(removeTutorMessages(messages)).toEqual([messages[2]]);

  const parts = [{ value: 'a' }, { value: 'b', added: true }, { value: 'c', added: true }];
  expect(getDiffOfType(parts, 'added')).toBe(parts[1]);
  expect(getDiffOfType(parts, 'removed')).toBeUndefined();
});

test('kinds of words', () => {
  const kinds = ['DET', '', undefined, 'PROPN', 'SCONJ', 'X'].map(transformPosTag);
  expect(kinds).toEqual(['none', 'none', 'none', 'noun', 'conjunction', 'X']);
});

test.each(['42', 'true', 'null', '"word"', '{"a":1}'])('%s is JSON', (text) =>
  expect(isJsonString(text)).toBe(true),
);
test.each(['{a:1}', 'word', ''])('%j is no JSON', (text) => expect(isJsonString(text)).toBe(false));

test.each([
  [capitalizeFirstLetter('élan vital'), 'Élan vital'],
  [capitalizeFirstLetter(undefined), undefined],
  [capitalizeAllLetters('ab'), 'AB'],
  [makeSureStartsWithThe('a cat'), 'the cat'],
  [makeSureStartsWithThe('An owl '), 'The owl'],
  [makeSureStartsWithThe('the cat'), 'the cat'],
  [makeSureStartsWithThe('cat', true), 'The cat'],
  [makeSureStartsWithThe('Cat'), 'The Cat'],
  [makeSureStartsWithThe(''), 'The '],
  [prependThe('Alps'), 'The Alps'],
  [prependThe('sea'), 'the sea'],
  [removeAAnThe(' An  owl '), 'owl'],
  [removeAAnThe('theatre'), 'theatre'],
  [removeDoubleWhitespace('a \n b c'), 'a b c'],
  [containsNonWhitespace(' \n'), false],
  [stringMaxLength('12345678', 10), '1234567...'],
  [stringMaxLength('1234567', 10), '1234567'],
  [shortenString('1234567890', 10), '1234567890'],
  [shortenString('12345678901', 10), '1234567...'],
  [approximateTokens('12345'), 2],
  [translateify('hola', true), { textLearn: 'hola', textKnown: '' }],
  [translateify('hello', false), { textKnown: 'hello' }],
  [getRegexMatches('a1b2', /([a-z])(\d)|x/g), ['a1', 'a', '1', 'b2', 'b', '2']],
])('small helpers: %j is %j', (result, expected) => expect(result).toEqual(expected));

test('words are matched once, with or without their punctuation', () => {
  const matched = (text: string, other: string) =>
    matchWords(text, other).map((word) => word.matched);
  expect(matched('yes, yes no', 'yes no')).toEqual([true, false, true]);
  expect(matchWords('ab', 'b', true)).toEqual([
    { value: 'a', matched: false },
    { value: 'b', matched: true },
  ]);
});

test('random letters keep the shape of the text', () => {
  expect(replaceStringRandom('Ab 1')).toMatch(/^[A-Z][a-z] [A-Z]$/);
});
