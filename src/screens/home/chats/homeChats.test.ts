import { createStore, type PrimitiveAtom, type SetStateAction } from 'jotai';
import { fetchNewPlacementChat } from '@/conversation/data/chatCreation';
import { platformGetDocs, platformOnSnapshotQuery } from '@/core/platform/cloud/database';
import type { useAtomStateRef } from '@/core/state/atomRefs';
import { fetchedChatsAtom } from '@/core/state/chatListAtoms';
import { homeChatsAtom, loadChats } from './homeChats';

jest.mock('@/conversation/data/chatCreation', () => ({ fetchNewPlacementChat: jest.fn() }));
jest.mock('@/conversation/data/chatQueries', () => ({
  getIncompleteChatsListener: () => 'open',
  getHistoryChatsQuery: () => 'history',
}));
jest.mock('@/core/platform/cloud/database', () => ({
  platformGetDocs: jest.fn(),
  platformOnSnapshotQuery: jest.fn(),
}));

type Listener = { query: string; next: (result: object) => void; isStopped: boolean };
let listeners: Listener[];

/** Small letters are finished chats. */
const result = (ids: string, fromCache = false) => ({
  docs: [...ids].map((id) => ({
    id,
    data: () => ({
      completed: id === id.toLowerCase(),
      created: { seconds: id.charCodeAt(0), nanoseconds: 0, toMillis() {} },
    }),
  })),
  metadata: { fromCache },
});
/** Answers the listeners that are still on. */
const answer = (query: 'open' | 'history', ids: string, fromCache?: boolean) => {
  for (const listener of listeners.filter((one) => one.query === query && !one.isStopped)) {
    listener.next(result(ids, fromCache));
  }
};
const isFollowed = (query: string) =>
  listeners.some((listener) => listener.query === query && !listener.isStopped);

const learner = { userId: 'ann', learnLanguage: 'esES', knownLanguage: 'enUS' };
let store: ReturnType<typeof createStore>;
const live = <Value>(atom: PrimitiveAtom<Value>): ReturnType<typeof useAtomStateRef<Value>> => [
  store.get(atom),
  (update: SetStateAction<Value>) => store.set(atom, update),
  {
    get current() {
      return store.get(atom);
    },
  },
];
const load = () =>
  loadChats(learner, {
    history: live(fetchedChatsAtom),
    others: live(homeChatsAtom),
    account: { current: { ...learner, skillMetadata: {} } },
  });
const history = () =>
  store
    .get(fetchedChatsAtom)
    .map(({ id }) => id)
    .join('');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store = createStore();
  listeners = [];
  jest.mocked(platformOnSnapshotQuery).mockImplementation((query, { next }) => {
    const listener = { query: String(query), next, isStopped: false } as unknown as Listener;
    listeners.push(listener);
    return () => {
      listener.isStopped = true;
    };
  });
});

describe('a placement', () => {
  const requests = () => jest.mocked(fetchNewPlacementChat).mock.calls.length;

  test('is asked for once, when the server has no chats', async () => {
    jest.mocked(fetchNewPlacementChat).mockResolvedValue({ response: 'p' });
    load();
    answer('history', '', true);
    answer('open', '');
    expect(requests()).toBe(0);
    answer('history', '');
    answer('history', '');
    await jest.advanceTimersByTimeAsync(0);
    expect(requests()).toBe(1);
    expect(store.get(homeChatsAtom).placementChatId).toBe('p');
  });

  test('is asked for again after a failure, until the lists are emptied', async () => {
    jest.mocked(fetchNewPlacementChat).mockResolvedValue(undefined);
    const { unloadChats } = load();
    answer('open', '');
    answer('history', '');
    expect(requests()).toBe(1);
    await jest.advanceTimersByTimeAsync(12000);
    expect(requests()).toBe(2);
    unloadChats();
    await jest.advanceTimersByTimeAsync(60000);
    expect(requests()).toBe(2);
  });

  test.each([
    ['an open chat', 'A', '', 1],
    ["a friend's scene", '', 'A', 1],
    ['ten scenes, which may hide a finished chat', '', 'ABCDEFGHIJ', 0],
    ['a finished chat', '', 'Ba', 0],
  ])('beside %s', (_, open, past, expected) => {
    load();
    answer('open', open);
    answer('history', past);
    expect(requests()).toBe(expected);
  });
});

test('the history is followed for ten seconds after each load, and when an open chat ends', () => {
  const first = load();
  answer('history', 'a');
  jest.advanceTimersByTime(9000);
  first.unloadChats();
  load();
  answer('open', 'dc');
  answer('history', 'a');
  jest.advanceTimersByTime(9000);
  expect(isFollowed('history')).toBe(true);
  jest.advanceTimersByTime(1000);
  expect(isFollowed('history')).toBe(false);

  answer('open', 'd');
  answer('history', 'ca');
  expect(history()).toBe('ca');
  expect(store.get(homeChatsAtom).openChats?.map(({ id }) => id)).toEqual(['d']);
});

test('the history waits for a connection, and a return to the screen gives it its time anew', () => {
  const { followHistory } = load();
  answer('history', '', true);
  jest.advanceTimersByTime(60000);
  answer('history', 'a');
  expect(history()).toBe('a');

  jest.advanceTimersByTime(9000);
  followHistory();
  jest.advanceTimersByTime(9000);
  expect(isFollowed('history')).toBe(true);
});

test('what comes in after the end is dropped', async () => {
  let sendPage: (page: never) => void = () => {};
  jest.mocked(platformGetDocs).mockReturnValue(
    new Promise((resolve) => {
      sendPage = resolve;
    }),
  );
  const former = load();
  answer('history', 'b');
  former.fetchHistoryChats('b');
  former.unloadChats();
  load();
  answer('history', 'z');
  sendPage(result('a') as never);
  await jest.advanceTimersByTimeAsync(0);
  expect(history()).toBe('z');
});

test('older chats are read once at a time, again after a failure, and to the end', async () => {
  const { fetchHistoryChats } = load();
  answer('history', 'zyxwvutsrq');
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(platformGetDocs).mockRejectedValueOnce(new Error('offline'));
  await fetchHistoryChats('q');
  jest.mocked(platformGetDocs).mockResolvedValueOnce(result('', true) as never);
  await fetchHistoryChats('q');
  jest.mocked(platformGetDocs).mockResolvedValue(result('ba') as never);
  await Promise.all([fetchHistoryChats('q'), fetchHistoryChats('q')]);
  await fetchHistoryChats('a');
  expect(platformGetDocs).toHaveBeenCalledTimes(3);
  expect(history()).toBe('zyxwvutsrqba');
});

test('a list that has not drawn its chats yet gets no older ones', () => {
  const { fetchHistoryChats } = load();
  answer('history', 'zyxwvutsrq');
  fetchHistoryChats();
  fetchHistoryChats('y');
  expect(platformGetDocs).not.toHaveBeenCalled();
});
