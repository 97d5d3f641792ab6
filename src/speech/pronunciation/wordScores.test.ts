import { isWellRead, scoreWords, type WordEntry, type WordStatus } from './wordScores';

const open = (text: string): WordEntry[] =>
  text.split(' ').map((word) => ({ word, status: 'default' }));

const details = (scores: [word: string, score: number][]) => {
  const Words = scores.map(([Word, AccuracyScore]) => ({
    Word,
    PronunciationAssessment: { AccuracyScore },
  }));
  return JSON.stringify({ NBest: [{ Words }] });
};

/** Every word gets 100 but those that are named. */
const hear = (text: string, scores: Record<string, number>) =>
  details(text.split(' ').map((word) => [word, scores[word] ?? 100]));

const statuses = (words?: WordEntry[]): Record<string, WordStatus> =>
  Object.fromEntries((words ?? []).map(({ word, status }) => [word, status]));

const nine = 'a b c d e f g h i';
const five = 'a b c d e';

test.each<[string, string, Record<string, number>, boolean, Record<string, WordStatus>]>([
  ['one slip in five words is forgiven', five, { a: 10 }, false, { a: 'success' }],
  ['two are not', five, { a: 10, b: 92 }, false, { a: 'danger', b: 'warning', c: 'success' }],
  ['phones are judged mildly', nine, { a: 72, b: 68, c: 60 }, true, { a: 'warning', b: 'danger' }],
  ['browsers are not', nine, { a: 72, b: 68, c: 60 }, false, { a: 'danger', b: 'danger' }],
  ['a single word always passes', 'a', { a: 0 }, false, { a: 'success' }],
])('%s', (_, text, scores, isPhone, expected) => {
  expect(statuses(scoreWords(open(text), hear(text, scores), isPhone))).toMatchObject(expected);
});

test('a word that comes twice is judged twice, and one that was not judged passes', () => {
  const heard = details([
    ['Ich', 100],
    ['ich', 10],
    ['du', 20],
  ]);
  const words = scoreWords(open('ich ich du er, sie'), heard, false);
  expect(words?.map(({ status }) => status)).toEqual([
    'success',
    'danger',
    'danger',
    'success',
    'success',
  ]);
});

test('the last words of a long sentence need no second chance', () => {
  const text = Array.from({ length: 20 }, (_, at) => `w${at}`).join(' ');
  const failing = { w0: 0, w1: 0, w2: 0, w3: 0 };
  const first = scoreWords(open(text), hear(text, failing), false) ?? [];
  expect(isWellRead(first)).toBe(false);
  expect(isWellRead(scoreWords(first, hear(text, failing), false) ?? [])).toBe(true);
});

test('without scores nothing changes', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  for (const nothing of ['no JSON', '{}', '{"NBest":[]}']) {
    expect(scoreWords(open(five), nothing, false)).toBeUndefined();
  }
});

test('words with a closing mark or a gap never stand in the way', () => {
  const failed = (word: string): WordEntry => ({ word, status: 'danger' });
  expect(isWellRead(['dir?', 'los!', '__', '[name]', 'und...'].map(failed))).toBe(true);
  expect(isWellRead([failed('dir.')])).toBe(false);
});
