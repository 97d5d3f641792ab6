import * as device from '../platform/device/device';
import type { AuthUser, UserAccount } from '../records/account';
import {
  findRouteAfterChat,
  getNavigationAuthState,
  safeGoBack,
  safeGoHome,
  safeGoSignup,
  showHeaderBar,
} from './navigationHelpers';

jest.mock('../platform/device/device', () => ({ __esModule: true, isWeb: false }));
const setIsWeb = (isWeb: boolean) => Object.assign(device, { isWeb });
beforeEach(() => setIsWeb(false));

const account = { userId: 'ada', knownLanguage: 'enUS' } as UserAccount;

function learner(fields: Partial<AuthUser> = {}, providerId = 'password') {
  const providerData = [{ providerId }];
  return {
    uid: 'ada',
    isAnonymous: false,
    emailVerified: true,
    providerData,
    ...fields,
  } as AuthUser;
}
const unverified = learner({ emailVerified: false });

const createNavigation = (canGoBack = false) => ({
  navigate: jest.fn(),
  goBack: jest.fn(),
  canGoBack: () => canGoBack,
});

test.each([
  ['nobody', null, account, false, 'anonymous'],
  ['someone without an account', learner({ isAnonymous: true }), account, false, 'anonymous'],
  ['a learner', learner(), account, false, 'authenticated'],
  ['a learner, with null as the loading flag', learner(), account, null, 'authenticated'],
  ['a learner who is still loading', learner(), account, true, 'anonymous'],
  ['a learner without a loading flag', learner(), account, undefined, 'anonymous'],
  ['a learner whose record has yet to come', learner(), null, false, 'anonymous'],
  ['an unconfirmed address', unverified, account, false, 'emailVerification'],
  ['an unconfirmed address without a record', unverified, null, false, 'anonymous'],
  ['Google', learner({ emailVerified: false }, 'google.com'), account, false, 'authenticated'],
])('%s belongs to a stack', (_, user, userAccount, userLoading, expected) => {
  expect(getNavigationAuthState(user, userAccount, userLoading)).toBe(expected);
});

test('going back falls back to where the person belongs', () => {
  const withHistory = createNavigation(true);
  safeGoBack(withHistory, {}, null, null, false);
  expect(withHistory.goBack).toHaveBeenCalled();

  const navigation = createNavigation();
  safeGoBack(navigation, {}, learner(), account, false);
  safeGoBack(navigation, {}, unverified, account, false);
  safeGoBack(navigation, {}, null, null, false);
  expect(navigation.navigate.mock.calls.map(([route]) => route)).toEqual([
    'tab',
    'verification',
    'signup',
  ]);
});

test('on the web, a screen that was opened by its address gives its place to a new page', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const replace = jest.fn();
  Object.assign(globalThis, { location: { replace } });
  setIsWeb(true);
  const navigation = createNavigation();

  safeGoHome(navigation, { path: '/chat' });
  safeGoSignup(navigation, { path: '/chat' });
  expect(replace.mock.calls).toEqual([['/'], ['/signup']]);
  expect(navigation.navigate).not.toHaveBeenCalled();

  safeGoHome(navigation, {});
  expect(navigation.navigate).toHaveBeenCalledWith('tab', { screen: 'home' }, { pop: true });
});

test.each([
  ['personalized', 'warmup', false, 'postChat'],
  ['personalized', 'warmup', true, 'tab'],
  ['custom', 'warmup', false, 'streak'],
  ['custom', 'streak', false, 'tab'],
  ['tutor', 'empty', false, 'tab'],
  ['placement', 'empty', false, 'tab'],
] as const)('after a %s chat on a day that shows "%s" (skipped: %s) comes %s', (...args) => {
  const [chatType, mostRecentFillTypeAtChatStart, shouldSkipPostChat, expected] = args;
  const argNavigation = createNavigation();
  findRouteAfterChat({
    user: learner(),
    userAccount: account,
    userLoading: false,
    chatId: 'chat',
    chatType,
    currentRoute: {},
    argRoute: {},
    argNavigation,
    shouldSkipPostChat,
    mostRecentFillTypeAtChatStart,
  });
  expect(argNavigation.navigate.mock.calls[0][0]).toBe(expected);
});

test.each([
  [true, 1024, 'unknown', false],
  [true, 1025, 'unknown', true],
  [true, 1400, 'Android', false],
  [true, 1400, 'iOS', false],
  [false, 1400, 'unknown', false],
])('header bar (web: %s) at %s in a browser on %s: %s', (isWeb, width, browserOS, expected) => {
  setIsWeb(isWeb);
  expect(showHeaderBar(width, browserOS)).toBe(expected);
});
