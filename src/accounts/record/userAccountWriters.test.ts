import { renderHook } from '@testing-library/react-native';
import { fetchFromAPI } from '@/core/backend/fetchFromAPI';
import { useChatVisit } from '@/core/chat/chatVisits';
import { platformDocUpdate } from '@/core/platform/cloud/database';
import type { AuthUser, StreakRecord, UserAccount } from '@/core/records/account';
import {
  updateConversationLevelUserAccount,
  updateLanguageUserAccount,
  updateLastOpenedUserAccount,
} from './userAccountWriters';

jest.mock('@/core/platform/cloud/app', () => ({ platformDB: () => 'db' }));
jest.mock('@/core/platform/cloud/database', () => ({
  platformDoc: jest.fn(),
  platformDocUpdate: jest.fn(),
  platformServerTimestamp: () => 'now',
}));
jest.mock('@/learning/skillProgress', () => ({ getAllActiveUserProgressSkills: async () => [] }));
jest.mock('@/core/backend/fetchFromAPI', () => ({ fetchFromAPI: jest.fn(async () => {}) }));

const user = { uid: 'ada' } as AuthUser;
const written = () => jest.mocked(platformDocUpdate).mock.calls.map(([, changes]) => changes);

const learner = (): UserAccount => ({
  userId: 'ada',
  knownLanguage: 'deDE',
  mainLanguage: 'enUS',
  skillMetadata: {
    enUS: {
      activeLevel: 'A1',
      activeSkills: {},
      lowestActivePackIndex: 0,
      lowestActivePackIndexWillUpgradeLevel: false,
      chatsFinished: 7,
    },
  },
});

beforeEach(() => jest.clearAllMocks());

test('a new language gets its first skills and leaves the others as the backend has them', async () => {
  const account = learner();
  await updateLanguageUserAccount(user, account, 'deDE', 'frFR');
  expect(Object.keys(written()[0] ?? {})).toEqual(['mainLanguage', 'skillMetadata.frFR']);
  expect(Object.keys(account.skillMetadata ?? {})).toEqual(['enUS', 'frFR']);
});

test('a new level gets its skills, keeps the count of chats and asks for a chat', async () => {
  const account = learner();
  await updateConversationLevelUserAccount({
    user,
    userAccount: account,
    conversationLevel: 'A1',
  });
  expect(written()).toEqual([]);

  await updateConversationLevelUserAccount({
    user,
    userAccount: account,
    conversationLevel: 'A2',
    chatsFinished: 1,
  });
  expect(written()).toEqual([
    { 'skillMetadata.enUS': expect.objectContaining({ activeLevel: 'A2', chatsFinished: 7 }) },
  ]);
  expect(fetchFromAPI).toHaveBeenCalledWith('/v3/chat/magicWoods', {
    user,
    body: expect.objectContaining({ conversationLevel: 'A2', isGuidedConversation: true }),
  });
});

test('the chats of the old level make room, unless the learner is in one of them by then', async () => {
  const save = async () => {
    const change = { user, userAccount: learner(), conversationLevel: 'A2' } as const;
    await updateConversationLevelUserAccount(change);
    const [, request] = jest.mocked(fetchFromAPI).mock.lastCall ?? [];
    return request?.body;
  };
  const visit = renderHook(() => useChatVisit('chat'));
  expect(await save()).toMatchObject({ cleanUnfinishedConversations: false });
  visit.unmount();
  expect(await save()).toMatchObject({ cleanUnfinishedConversations: true });
});

test('a level whose first chat was refused is stored, and the caller hears of the refusal', async () => {
  jest.mocked(fetchFromAPI).mockRejectedValueOnce(new Error('refused'));
  const change = { user, userAccount: learner(), conversationLevel: 'A2' } as const;
  await expect(updateConversationLevelUserAccount(change)).rejects.toThrow('refused');
  expect(written()).toHaveLength(1);
});

test('a start writes the streak only when it has lapsed', async () => {
  const streakFrom = (daysAgo: number) =>
    ({
      current: 3,
      longest: 5,
      lastUpdated: { toMillis: () => Date.now() - daysAgo * 86400000 },
    }) as unknown as StreakRecord;
  await updateLastOpenedUserAccount(user, 'web', { ...learner(), streak: streakFrom(1) }, true);
  await updateLastOpenedUserAccount(
    user,
    'web',
    { ...learner(), streak: streakFrom(4), loops: {} },
    false,
  );
  const [current, lapsed] = written();
  expect(Object.keys(current ?? {}).sort()).toEqual([
    'lastLoginPlatform',
    'lastOpened',
    'pushNotificationSettings.stoppedSendingReminders',
    'timezoneOffset',
  ]);
  expect(lapsed).toMatchObject({
    'streak.current': 0,
    'loops.subscribedToNewsletter': false,
    'loops.deletedFromLoops': false,
  });
});
