import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ComponentProps } from 'react';
import type { PreChatParams } from '@/core/navigation/routeParams';
import { platformGetDoc } from '@/core/platform/cloud/database';
import type { AuthUser, UserAccount } from '@/core/records/account';
import type { Chat } from '@/core/records/chat';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { copyChat } from '../data/chatCreation';
import { deleteConversation } from '../data/messageStore';
import { PreChat } from './PreChat';

type MockListener = { next: (snapshot: unknown) => void };
const mockListeners = new Map<string, MockListener>();

jest.mock('@/core/backend/backend', () => ({ db: 'db' }));
jest.mock('@/core/chat/imageDownloadUrl', () => ({
  getImageDownloadUrl: async () => 'http://pictures/park.png',
}));
jest.mock('../data/chatCreation', () => ({ copyChat: jest.fn() }));
jest.mock('../data/messageStore', () => ({
  deleteConversation: jest.fn().mockResolvedValue(undefined),
}));
jest.mock('@/core/platform/cloud/database', () => {
  const listen = (target: string, listener: MockListener) => {
    mockListeners.set(target, listener);
    return () => mockListeners.delete(target);
  };
  return {
    platformDoc: (_db: unknown, _collection: string, id: string) => id,
    platformCollection: () => 'chats',
    platformQuery: () => 'search',
    platformGetDoc: jest.fn(),
    platformOnSnapshotDocument: listen,
    platformOnSnapshotQuery: listen,
  };
});

const navigate = jest.fn();
let savedParams: PreChatParams | undefined;
const backListeners = new Set<(event: { preventDefault: () => void }) => void>();

/** Whether the navigator may go back. */
function requestBack() {
  const preventDefault = jest.fn();
  for (const listener of backListeners) listener({ preventDefault });
  return preventDefault.mock.calls.length === 0;
}

function addListener(_event: string, listener: (event: { preventDefault: () => void }) => void) {
  backListeners.add(listener);
  return () => backListeners.delete(listener);
}

const chat = { conversationName: 'a park', conversationType: 'personalized' } as Chat;
const preparedChat: Chat = { ...chat, img: 'park', tasks: [{ taskText: 'Wave', achieved: false }] };

async function open(params: PreChatParams, account: Partial<UserAccount> = {}) {
  const store = createStore();
  const isAnonymous = account.isAnonymous ?? false;
  store.set(userAtom, { uid: 'ann', isAnonymous, emailVerified: true } as AuthUser);
  const record = { userId: 'ann', mainLanguage: 'frFR', knownLanguage: 'enUS', ...account };
  store.set(userAccountAtom, record);
  render(screenWith(params), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await settle();
}

function screenWith(params: PreChatParams) {
  const props = {
    route: { key: 'k', name: 'preChat', params },
    navigation: {
      navigate,
      addListener,
      setParams: (changed: PreChatParams) => {
        savedParams = changed;
        screen.rerender(screenWith(changed));
      },
    },
  } as unknown as ComponentProps<typeof PreChat>;
  return <PreChat {...props} />;
}

const settle = (milliseconds = 0) =>
  act(async () => {
    await jest.advanceTimersByTimeAsync(milliseconds);
  });

const publish = (target: string, snapshot: unknown) =>
  act(async () => mockListeners.get(target)?.next(snapshot));

const storeChat = (data?: Chat) =>
  jest.mocked(platformGetDoc).mockResolvedValue({ data: () => data } as never);

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

const isReady = () => !screen.getByTestId('prechatStartButton').props.accessibilityState?.disabled;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockListeners.clear();
  backListeners.clear();
  navigate.mockReset();
});

test('a prepared chat starts at once, without listening for more', async () => {
  await open({ chatId: 'c', chat: preparedChat, backScreen: 'home' });
  expect(mockListeners.size).toBe(0);
  expect(screen.getByRole('heading')).toHaveTextContent('A park');
  await press('Start Conversation');
  const transcript = preparedChat;
  expect(navigate).toHaveBeenCalledWith('chat', {
    backScreen: 'home',
    isTrial: false,
    transcript,
    transcriptId: 'c',
  });
  expect(requestBack()).toBe(true);
});

test('a chat that is still being prepared starts with its tasks, or after a while without', async () => {
  await open({ chatId: 'c' });
  await settle(6000);
  expect(isReady()).toBe(false);
  await publish('c', { data: () => chat });
  expect(isReady()).toBe(false);
  await settle(6000);
  expect(isReady()).toBe(true);
  await publish('c', { data: () => preparedChat });
  expect(mockListeners.size).toBe(0);
});

test('the trial finds its chat, and leads to the sign-up', async () => {
  await open({ isTrial: true }, { isAnonymous: true });
  await publish('search', { docs: [] });
  expect(isReady()).toBe(false);
  await settle(15000);
  expect(screen.getByText(/takes longer than expected/)).toBeOnTheScreen();

  await publish('search', { docs: [{ id: 'new', data: () => chat }] });
  await publish('new', { data: () => preparedChat });
  expect(screen.queryByText(/takes longer than expected/)).toBeNull();
  // After a reload the search might find a newer one.
  expect(savedParams).toEqual({ isTrial: true, chatId: 'new' });
  expect(isReady()).toBe(true);
  await press('Close');
  expect(navigate).toHaveBeenCalledWith('signup', undefined, { pop: true });
  expect(deleteConversation).not.toHaveBeenCalled();
});

test('the way back of the device leaves like the close button', async () => {
  await open({ chatId: 'c', isCustomScene: true });
  navigate.mockImplementation(() => expect(requestBack()).toBe(true));
  expect(requestBack()).toBe(false);
  await settle();
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(deleteConversation).toHaveBeenCalledWith('c');
});

const unused = { ...chat, numberOfMessages: { ann: 0 } };

test.each<[string, PreChatParams, boolean]>([
  ['a scene made for this visit', { isCustomScene: true }, true],
  [
    'a past scene with messages',
    { isCustomScene: true, chat: { ...chat, numberOfMessages: { ann: 2 } } },
    false,
  ],
  ['a past scene without a count', { isCustomScene: true, chat }, false],
  ['a past scene that was never used', { isCustomScene: true, chat: unused }, true],
  ['a chat that the backend has chosen', { chat: unused }, false],
])('leaving %s', async (_kind, params, isDeleted) => {
  await open({ chatId: 'c', ...params });
  await press('Close');
  expect(jest.mocked(deleteConversation).mock.calls).toEqual(isDeleted ? [['c']] : []);
  expect(navigate).toHaveBeenCalledWith('tab', { screen: 'home' }, { pop: true });
});

describe('a shared chat', () => {
  const shared: PreChatParams = { chatId: 'original', isShared: true, isCustomScene: true };

  test('is copied; only the copy is ever deleted', async () => {
    jest.mocked(copyChat).mockResolvedValue({ chatId: 'copy' });
    storeChat(preparedChat);
    await open(shared);
    expect(copyChat).toHaveBeenCalledTimes(1);
    expect(screen.getByRole('heading')).toHaveTextContent('a park');
    await press('Start Conversation');
    expect(navigate).toHaveBeenCalledWith(
      'chat',
      expect.objectContaining({ transcriptId: 'copy' }),
    );
    await press('Close');
    expect(jest.mocked(deleteConversation).mock.calls).toEqual([['copy']]);
  });

  test('takes the place of a chat that was about to start, and leaves that alone', async () => {
    jest.mocked(copyChat).mockResolvedValue({ chatId: 'copy' });
    storeChat(preparedChat);
    await open({ chatId: 'own', chat: preparedChat });
    screen.rerender(screenWith(shared));
    await settle();
    await press('Close');
    expect(jest.mocked(deleteConversation).mock.calls).toEqual([['copy']]);
  });

  test('that can not be copied says so and stays as it is', async () => {
    jest.spyOn(console, 'error').mockImplementation();
    jest.mocked(copyChat).mockRejectedValue(new Error('501'));
    await open(shared);
    expect(screen.getByText(/An error occurred/)).toBeOnTheScreen();
    expect(isReady()).toBe(false);
    await press('Close');
    expect(deleteConversation).not.toHaveBeenCalled();
  });
});
