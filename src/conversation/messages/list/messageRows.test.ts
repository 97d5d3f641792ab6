import type { ChatMessage } from '@/core/records/message';
import { getMessageRows } from './messageRows';

const senders = { p: 'ai_conversationpartner', t: 'ai_tutor', l: 'ann' };

/** A chat written oldest first: p is the partner, t the tutor, l the learner, … an awaited reply. */
function rowsOf(chat: string, more: { isTrial?: boolean; talkingToTutor?: boolean } = {}) {
  const letters = [...chat.replace('…', '')] as (keyof typeof senders)[];
  const messages = letters
    .map((letter, age) => ({ id: `${letter}${age}`, from: senders[letter] }) as ChatMessage)
    .reverse();
  const loadingResponse = chat.endsWith('…');
  return getMessageRows({
    messages,
    loadingResponse,
    isTrial: false,
    talkingToTutor: false,
    ...more,
  });
}

const keysWhere = (rows: ReturnType<typeof rowsOf>, field: keyof (typeof rows)[number]) =>
  rows.filter((row) => row[field]).map(({ key }) => key);

test.each([
  ['pl', {}, 'p0'],
  ['…', {}, '-42'],
  ['', {}, undefined],
  ['ttplp', {}, 'p2'],
  ['ttpl…', {}, 'p2'],
  ['tl…', {}, '-42'],
  ['tl…', { talkingToTutor: true }, undefined],
  ['tl', {}, undefined],
  ['lp', {}, 'l0'],
  ['p…', { isTrial: true }, undefined],
  ['pl…', { isTrial: true }, 'p0'],
])('the scene picture stands where the partner comes in: "%s" %j', (chat, more, key) => {
  expect(keysWhere(rowsOf(chat, more), 'hasScenePicture')).toEqual(key ? [key] : []);
});

test('a sender is named once in a row, unless a reply is awaited', () => {
  expect(keysWhere(rowsOf('tttpp'), 'hidePersonName')).toEqual(['p4', 't2', 't1']);
  expect(keysWhere(rowsOf('tttpp…'), 'hidePersonName')).toEqual([]);
});

test('an awaited reply takes the bottom row, except before a placement chat has begun', () => {
  const rows = rowsOf('plp…');
  expect(keysWhere(rows, 'isBottomRow')).toEqual(['-42']);
  expect(keysWhere(rows, 'isInLastTwoMessages')).toEqual(['-42', 'p2']);
  expect(keysWhere(rows, 'shouldShowSingleWordTranslation')).toEqual(['p2', 'l1']);
  expect(keysWhere(rowsOf('p…', { isTrial: true }), 'isBottomRow')).toEqual(['p0']);
});
