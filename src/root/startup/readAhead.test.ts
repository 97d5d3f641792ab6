import type { UserAccount } from '@/core/records/account';

type Listener = { query: string; next: (result: object) => void };

const mockOutside = {
  reportUser: (_user: object | null) => {},
  reportRecord: (_record: Partial<UserAccount>) => {},
  listeners: new Set<Listener>(),
};

jest.mock('@/core/backend/backend', () => ({
  authFB: {
    onAuthStateChanged(listener: typeof mockOutside.reportUser) {
      mockOutside.reportUser = listener;
      return () => {};
    },
  },
}));
jest.mock('@/accounts/record/followAccount', () => ({
  followAccount(_uid: string, listener: typeof mockOutside.reportRecord) {
    mockOutside.reportRecord = listener;
    return () => {};
  },
}));
jest.mock('@/screens/home/chats/homeQueries', () => ({
  getHomeQueries: ({ learnLanguage }: { learnLanguage: string }) => ({
    openChats: `open ${learnLanguage}`,
    history: `past ${learnLanguage}`,
  }),
}));
jest.mock('@/core/platform/cloud/database', () => ({
  platformOnSnapshotQuery(query: string, { next }: Listener) {
    const listener = { query, next };
    mockOutside.listeners.add(listener);
    return () => mockOutside.listeners.delete(listener);
  },
}));

const asked = () => [...mockOutside.listeners].map(({ query }) => query);
function answer(fromCache = false) {
  for (const { next } of mockOutside.listeners) next({ docs: ['b', 'a'], metadata: { fromCache } });
}

/** Starts the app for someone who learnt Spanish at the last visit; gives what Home could draw. */
function start(user: object) {
  jest.useFakeTimers();
  jest.resetModules();
  mockOutside.listeners.clear();
  const { earlyChatsAtom, rememberLanguages } = require('@/screens/home/chats/earlyChats');
  rememberLanguages({ knownLanguage: 'enUS', learnLanguage: 'esES' });
  require('./readAhead').readAhead();
  mockOutside.reportUser(user);
  return () => require('jotai').getDefaultStore().get(earlyChatsAtom);
}

test('the chats are asked for before the record, and anew when that names another language', () => {
  const earlyChats = start({ uid: 'ann' });
  answer(true);
  expect(earlyChats()).toBeUndefined();
  answer();
  mockOutside.reportRecord({ knownLanguage: 'enUS', mainLanguage: 'esES' });
  expect(earlyChats()).toMatchObject({ openChats: ['a', 'b'], history: ['b', 'a'] });

  mockOutside.reportRecord({ knownLanguage: 'enUS', mainLanguage: 'frFR' });
  expect(earlyChats()).toBeUndefined();
  expect(asked()).toEqual(['open frFR', 'past frFR']);
});

test.each([
  ['a logout', () => mockOutside.reportUser(null)],
  ['another learner', () => mockOutside.reportUser({ uid: 'bob' })],
  ['the time for a start', () => jest.runOnlyPendingTimers()],
])('nothing is followed or kept after %s', (_, happen) => {
  const earlyChats = start({ uid: 'ann' });
  answer();
  happen();
  expect([asked(), earlyChats()]).toEqual([[], undefined]);
});

test('a visitor without an account has no home screen to read for', () => {
  start({ uid: 'guest', isAnonymous: true });
  mockOutside.reportRecord({ knownLanguage: 'enUS', mainLanguage: 'esES' });
  expect(asked()).toEqual([]);
});
