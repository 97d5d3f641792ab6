import { act, renderHook } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import * as database from '@/core/platform/cloud/database';
import * as device from '@/core/platform/device/device';
import * as branch from '@/core/platform/linksAndPush/branch';
import type { AuthUser, UserAccount } from '@/core/records/account';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { deepLinkHandler, deepLinkHandlerWeb, redirectIfDeepLink } from './deepLinks';
import { handleNotification } from './notifications';
import { useLinkRouting } from './useLinkRouting';

jest.mock('@/core/platform/cloud/app', () => ({ platformDB: () => ({}) }));
jest.mock('@/conversation/data/chatRecords', () => ({ getChatsCollectionName: () => 'chats' }));
jest.mock('@/core/platform/linksAndPush/branch', () => ({ platformBranchSubscribe: jest.fn() }));
jest.mock('@/core/platform/cloud/database');
jest.mock('@/core/platform/device/device', () => ({
  __esModule: true,
  isWeb: false,
  isMobile: true,
}));
const mockHome = { navigate: jest.fn(), params: {} };
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => mockHome,
  useRoute: () => mockHome,
}));
const mockTrack = jest.fn();
jest.mock('@/accounts/tracking/tracking', () => ({
  mxTrack: (event: unknown) => mockTrack(event),
}));

const user = { uid: 'ada' } as AuthUser;
const account = { userId: 'ada', mainLanguage: 'esES' } as UserAccount;
const sharedChat = { backScreen: 'home', chatId: 'x', isShared: true, isCustomScene: true };

beforeEach(() => jest.clearAllMocks());

const chats = (...ids: string[]) =>
  ({ docs: ids.map((id) => ({ id, data: () => ({ img: id }) })) }) as never;

/** Opens a link on a phone and gives what the app navigated to. */
async function openLink(params: Record<string, unknown> | undefined, isFocused?: () => boolean) {
  const navigate = jest.fn();
  deepLinkHandler({ current: { navigate, isFocused } }, account, user);
  jest.mocked(branch.platformBranchSubscribe).mock.lastCall?.[0].onOpenComplete({ params });
  await new Promise(setImmediate);
  return navigate.mock.calls[0];
}

test.each([
  ['a conversation, in any case', { route: 'CHAT', conversationId: 'x' }, ['preChat', sharedChat]],
  ['a tab', { route: 'Home' }, ['home']],
  ['the settings', { route: 'accountsettings' }, ['accountSettings']],
  ['a path for an id', { route: 'chat', conversationId: 'x/messages/y' }, undefined],
  ['an empty id', { route: 'chat', conversationId: '' }, undefined],
  ['no id', { route: 'chat' }, undefined],
  ['no route', { conversationId: 'x' }, undefined],
  ['no parameters', undefined, undefined],
])('a link on a phone with %s', async (_, params, expected) => {
  expect(await openLink(params)).toEqual(expected);
});

test('the newest conversation is looked up; without one nothing opens', async () => {
  jest.mocked(database.platformGetDocs).mockResolvedValueOnce(chats('newest'));
  expect(await openLink({ route: 'preChat', conversationId: 'newest' })).toEqual([
    'preChat',
    {
      backScreen: 'home',
      chatId: 'newest',
      chat: { img: 'newest' },
      isShared: false,
      isCustomScene: false,
    },
  ]);

  jest.mocked(database.platformGetDocs).mockResolvedValueOnce(chats());
  expect(await openLink({ route: 'preChat', conversationId: 'newest' })).toBeUndefined();

  jest.mocked(database.platformGetDocs).mockResolvedValueOnce(chats('late'));
  const hasOpenedAnother = jest.fn().mockReturnValueOnce(true).mockReturnValue(false);
  const link = { route: 'preChat', conversationId: 'newest' };
  expect(await openLink(link, hasOpenedAnother)).toBeUndefined();
});

test('the newest conversation is one in the language that is learnt now', () => {
  const asked = jest.spyOn(database, 'platformQuery');
  const store = getDefaultStore();
  store.set(userAtom, user);
  store.set(userAccountAtom, account);
  renderHook(useLinkRouting);
  act(() => store.set(userAccountAtom, { ...account, mainLanguage: 'frFR' }));

  jest.mocked(database.platformGetDocs).mockResolvedValueOnce(chats());
  const params = { route: 'chat', conversationId: 'newest' };
  jest.mocked(branch.platformBranchSubscribe).mock.lastCall?.[0].onOpenComplete({ params });
  expect(asked.mock.lastCall?.[0].whereConstraints).toContainEqual(['learnLanguage', '==', 'frFR']);
});

test('a shared address goes by way of the home screen', () => {
  Object.assign(device, { isWeb: true });
  const replaced = (href: string, type = 'navigate', lastAddress = 'https://talvora.example/') => {
    const replace = jest.fn();
    Object.assign(performance, { getEntriesByType: () => [{ type }] });
    Object.assign(globalThis, {
      location: { href, replace },
      document: { addEventListener() {} },
      sessionStorage: { getItem: () => lastAddress },
    });
    redirectIfDeepLink();
    return replace.mock.calls[0]?.[0];
  };
  const query = '?deeplink=true&conversationId=x';
  const chat = `https://talvora.example/chat${query}`;
  expect(replaced(chat)).toBe(`https://talvora.example/home${query}`);
  expect(replaced(`https://talvora.example/home${query}`)).toBeUndefined();
  expect(replaced(chat, 'reload')).toBeUndefined();
  expect(replaced(chat, 'navigate', chat)).toBeUndefined();
  expect(replaced('https://talvora.example/chat?deeplink=yes')).toBeUndefined();

  const navigate = jest.fn();
  deepLinkHandlerWeb({ deeplink: 'yes', conversationId: 'x' }, { navigate }, account, user);
  deepLinkHandlerWeb({ deeplink: 'true' }, { navigate }, account, user);
  expect(navigate).not.toHaveBeenCalled();
  deepLinkHandlerWeb({ deeplink: 'true', conversationId: 'x' }, { navigate }, account, user);
  expect(navigate).toHaveBeenCalledWith('preChat', sharedChat);
});

test('an opened notification is reported and leads to its screen', async () => {
  const navigate = jest.fn();
  const message = {
    notification: { body: 'Time to talk' },
    data: { type: 'dailyReminder', route: 'preChat', conversationId: 'x' },
  };
  await handleNotification(message, account, user, { navigate });
  await handleNotification(null, account, user, { navigate });

  expect(navigate.mock.calls).toEqual([['preChat', sharedChat]]);
  expect(mockTrack.mock.calls.map(([event]) => event.properties)).toEqual([
    { notificationType: 'dailyReminder', notificationText: 'Time to talk' },
    { notificationType: 'undefined', notificationText: 'undefined' },
  ]);
});
