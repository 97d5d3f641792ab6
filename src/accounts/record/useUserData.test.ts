import { act, renderHook } from '@testing-library/react-native';
import type { Auth } from 'firebase/auth';
import { useState } from 'react';
import * as database from '@/core/platform/cloud/database';
import type { AuthUser, UserAccount } from '@/core/records/account';
import type { LegalState } from '@/core/state/appAtoms';
import { getString } from '@/core/storage/keyValueStore';
import { trackIdentify, trackPeopleSet } from '../tracking/tracking';
import { createUserAccount } from './userAccountWriters';
import { useUserData } from './useUserData';

const mockAuth = { currentUser: null as AuthUser | null };
let reportSignIn: (user: AuthUser | null) => void = () => {};

jest.mock('@/core/backend/backend', () => ({
  get authFB() {
    return mockAuth;
  },
}));
jest.mock('@/core/platform/cloud/app', () => ({ platformDB: () => ({}) }));
jest.mock('@/core/platform/cloud/database');
jest.mock('../tracking/tracking');

Object.assign(mockAuth, {
  onIdTokenChanged: (listener: typeof reportSignIn) => {
    reportSignIn = listener;
    return () => {};
  },
} as Partial<Auth>);

function createUser(uid: string, fields: Partial<AuthUser> = {}) {
  return { uid, isAnonymous: false, ...fields } as AuthUser;
}

/** Signs in, or out with null, as the sign-in service reports it. */
async function signIn(user: AuthUser | null) {
  mockAuth.currentUser = user;
  await act(async () => reportSignIn(user));
}

const listeners = () => jest.mocked(database.platformOnSnapshotDocument).mock;
const latestListener = () =>
  listeners().lastCall?.[1] as Parameters<typeof database.platformOnSnapshotDocument>[1];

const deliver = (record: Partial<UserAccount> | null, fromCache = false) =>
  act(async () =>
    latestListener().next({
      exists: record !== null,
      fromCache,
      data: () => record ?? undefined,
    } as database.PlatformSnapshot),
  );

function useLoader(legalState: LegalState) {
  const [atomUser, setUser] = useState<AuthUser | null>(null);
  const [userAccount, setUserAccount] = useState<UserAccount | null>(null);
  const [userLoading, setUserLoading] = useState(true);
  const account = { userAccount, setUserAccount, userLoading, setUserLoading };
  const context = { platform: 'web', legalState, remoteConfig: {} };
  const publish = (user: AuthUser | null) => {
    if (user?.uid !== atomUser?.uid) setUserLoading(true); // as `endLearnerAtom` does
    setUser(user);
  };
  return { ...useUserData({ setUser: publish, ...account, ...context }), atomUser, setUserLoading };
}

const start = (legalState: LegalState = -1) => renderHook(() => useLoader(legalState)).result;

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  jest.mocked(database.platformOnSnapshotDocument).mockImplementation(() => jest.fn());
  jest.mocked(database.platformGetDoc).mockResolvedValue({ data: () => ({}) } as never);
});
afterEach(() => jest.useRealTimers());

test('a learner is followed by their record, with what it lacks filled in', async () => {
  const result = start();
  await signIn(createUser('ada'));
  expect(result.current).toMatchObject({ atomUser: { uid: 'ada' }, userLoading: true });
  expect(getString('isLoggedIn')).toBe('true');

  await deliver({ userId: 'ada', isAnonymous: true });
  expect(result.current.userLoading).toBe(false);
  expect(result.current.userAccount).toEqual({
    userId: 'ada',
    knownLanguage: 'enUS',
    score: 0,
    goal: 'casual',
    isAnonymous: false,
    streak: { current: 0, longest: 0 },
    lastLoginPlatform: 'web',
  });
  const stored = jest.mocked(database.platformDocUpdate).mock.calls.map(([, fields]) => fields);
  expect(stored).toMatchObject([{ isAnonymous: false }, { streak: { current: 0, longest: 0 } }]);
});

test('each change of the one user object reaches the screens', async () => {
  const result = start();
  const ada = createUser('ada', { isAnonymous: true });
  await signIn(ada);
  const before = result.current.user;
  Object.assign(ada, { isAnonymous: false });
  await signIn(ada);
  expect(result.current.user).not.toBe(before);
  expect(result.current.user?.isAnonymous).toBe(false);
});

test('the next learner is waited for, whatever still comes of the one before', async () => {
  const result = start();
  await signIn(createUser('ada'));
  await deliver({ userId: 'ada' });
  const lateNews = latestListener();

  await signIn(createUser('bob'));
  expect(result.current).toMatchObject({ atomUser: { uid: 'bob' }, userLoading: true });
  await deliver({ userId: 'bob' });
  const late = { exists: true, fromCache: false, data: () => ({ userId: 'ada' }) };
  await act(async () => lateNews.next(late as unknown as database.PlatformSnapshot));
  expect(result.current.userAccount?.userId).toBe('bob');
});

test('a sign-up that fails late does not show the screens before the next learner is there', async () => {
  const result = start();
  let fail = () => {};
  const slow = new Promise<never>((_, reject) => {
    fail = () => reject(new Error('no network'));
  });
  jest.mocked(database.platformGetDoc).mockReturnValueOnce(slow);
  createUserAccount(createUser('ada'), null, 'esES', 'enUS').catch(() => {});
  await signIn(createUser('ada'));
  await deliver(null);
  await signIn(createUser('bob'));
  await act(async () => fail());
  expect(result.current).toMatchObject({ user: { uid: 'bob' }, userLoading: true });
});

test('signing out stops the record, and a reset that comes after it does not block the app', async () => {
  const result = start();
  const stop = jest.fn();
  jest.mocked(database.platformOnSnapshotDocument).mockReturnValue(stop);
  await signIn(createUser('ada'));
  await deliver({ userId: 'ada' });
  await signIn(null);
  expect(stop).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ userAccount: null, userLoading: false });
  expect(getString('isLoggedIn')).toBe('false');

  await act(async () => result.current.setUserLoading(true));
  expect(result.current.userLoading).toBe(false);
});

test('the profile of someone who has signed out is not sent after them', async () => {
  const cancel = jest.fn();
  jest.mocked(trackPeopleSet).mockReturnValueOnce(cancel);
  start(0);
  await signIn(createUser('ada'));
  await deliver({ userId: 'ada' });
  await signIn(null);
  expect(cancel).toHaveBeenCalledTimes(1);
});

test('only the server can say that there is no record', async () => {
  const result = start();
  await signIn(createUser('ada'));
  await deliver(null, true);
  expect(result.current.userLoading).toBe(true);

  const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
  const getDoc = jest.mocked(database.platformGetDoc);
  getDoc.mockRejectedValueOnce(new Error('offline'));
  await pass(1000);
  expect(result.current.userLoading).toBe(true);
  getDoc.mockResolvedValueOnce({ exists: false } as never);
  await pass(2000);
  expect(result.current).toMatchObject({ userAccount: null, userLoading: false });
  await deliver({ userId: 'ada' });
  expect(result.current.userAccount?.userId).toBe('ada');
});

test('a record that was missing a moment ago arrives, also after a failure', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const result = start();
  await signIn(createUser('ada'));
  await act(async () => latestListener().error?.(new Error('unavailable')));
  await act(async () => jest.advanceTimersByTime(1000));
  expect(listeners().calls).toHaveLength(2);

  await deliver(null, true);
  expect(listeners().results[1]?.value).not.toHaveBeenCalled();
  await deliver({ userId: 'ada' });
  expect(result.current.userAccount?.userId).toBe('ada');
});

test.each([
  [-1, 0],
  [1, 0],
  [0, 1],
] as const)(
  'with the legal state %s the analytics hear %s times of the learner',
  async (state, times) => {
    start(state);
    await signIn(createUser('ada'));
    await deliver({ userId: 'ada', streak: { current: 0, longest: 0 } });
    expect(trackIdentify).toHaveBeenCalledTimes(times);
    expect(trackPeopleSet).toHaveBeenCalledTimes(times);
  },
);
