import type { UserAccount } from '@/core/records/account';
import type { Chat } from '@/core/records/chat';
import {
  type ChatEntry,
  carouselKeys,
  followEntries,
  HISTORY_PAGE,
  mergeHistory,
  needsPlacement,
  withoutDeleted,
} from './chatLists';

/** "b7" is the chat "b", created in second 7. */
const chats = (text: string): ChatEntry[] =>
  text.split(' ').flatMap((word) => {
    const seconds = Number(word.slice(1));
    return word
      ? { id: word, data: () => ({ created: { seconds, nanoseconds: 0, toMillis() {} } }) }
      : [];
  });
const text = (entries: ChatEntry[]) => entries.map(({ id }) => id).join(' ');

test.each([
  ['the first page', '', 'c9 b8', 'c9 b8'],
  ['an older page', 'c9 b8', 'a7 z6', 'c9 b8 a7 z6'],
  ['a new chat above held ones', 'b8 a7', 'c9 b8', 'c9 b8 a7'],
  ['chats of the same second', 'b8 a7', 'c8 d7', 'c8 b8 d7 a7'],
  ['nothing new', 'b8 a7', '', 'b8 a7'],
])('the history takes in %s', (_, held, batch, expected) => {
  expect(text(mergeHistory(chats(held), chats(batch)))).toBe(expected);
});

test('a chat read again takes the place of its older copy', () => {
  const [held] = chats('b8');
  const [again] = chats('b8');
  expect(mergeHistory([held as ChatEntry], [again as ChatEntry])[0]).toBe(again);
});

test('a deleted chat goes, one that newer ones have pushed off the page stays', () => {
  expect(text(withoutDeleted(chats('c9 b8 a7'), chats('c9 a7')))).toBe('c9 a7');
  const fullPage = Array.from({ length: HISTORY_PAGE }, (_, at) => `n${30 - at}`).join(' ');
  expect(text(withoutDeleted(chats(`x25 ${fullPage} b8`), chats(fullPage)))).toBe(`${fullPage} b8`);
});

const friendsScene = { conversationType: 'personalized', isShared: true, completed: true } as const;
const ownScene = { conversationType: 'custom', completed: true } as const;
const backendsChat = { conversationType: 'personalized', completed: true } as const;

const tenScenes = [friendsScene, ...Array(10).fill(ownScene)];
const early = { created: { seconds: 1_700_000_000 } } as UserAccount;

test.each<[string, Partial<UserAccount>, Partial<Chat>[], boolean]>([
  ["a newcomer with finished scenes, a friend's and ten own ones", {}, tenScenes, true],
  ['an early account that has played as many', early, tenScenes, false],
  ['an account without skills that has learnt before', {}, [ownScene, backendsChat], false],
  ['another language with a finished scene', { skillMetadata: {} }, [friendsScene], false],
])('the placement of %s', (_, known, history, expected) => {
  const account = { userId: 'ann', ...known } as UserAccount;
  const entries = history.map((chat, id) => ({ id: String(id), data: () => chat }));
  expect(needsPlacement(entries, account)).toBe(expected);
});

test('the carousel shows the open chats, or waits for one, and always offers a scene', () => {
  expect(carouselKeys(chats('a1 b2'))).toEqual(['a1', 'b2', '']);
  expect(carouselKeys([])).toEqual(['loading', '']);
  expect(carouselKeys(undefined)).toEqual(['loading', '']);
  expect(carouselKeys(chats('a1'), true)).toEqual(['a1', 'placement', '']);
  expect(carouselKeys([], true)).toEqual(['placement', '']);
});

const waiting = ['loading', ''];
test.each([
  ['the first chats take the place of the waiting card', waiting, 0, ['a', 'b', ''], { index: 1 }],
  ['a new chat slides in', ['a', ''], 0, ['a', 'b', ''], { index: 0, slideTo: 1 }],
  [
    'what is looked at stays where it is when an older chat goes',
    ['a', 'b', 'c', ''],
    2,
    ['b', 'c', 'd', ''],
    { index: 1, slideTo: 2 },
  ],
  ['the next chat takes the place of a finished one', ['a', 'b', ''], 1, ['a', ''], { index: 0 }],
  ['a learner who makes a scene is left alone', waiting, 1, ['a', 'b', ''], { index: 2 }],
])('%s', (_, before, index, after, expected) => {
  expect(followEntries(before, index, after)).toEqual(expected);
});
