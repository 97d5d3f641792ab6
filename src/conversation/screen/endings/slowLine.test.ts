import { createStore } from 'jotai';
import { introduceTutor } from '@/conversation/script/placementLines';
import { fetchFromAPI } from '@/core/backend/fetchFromAPI';
import { BACKEND_WAIT_MS } from '@/core/config/waits';
import { platformDocUpdate, platformSetDoc } from '@/core/platform/cloud/database';
import { askForReview } from '@/core/platform/device/appReview';
import type { AuthUser, UserAccount } from '@/core/records/account';
import type { Chat } from '@/core/records/chat';
import type { ChatMessage } from '@/core/records/message';
import { askedMsgPermissionsAtom, userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { createChatSession } from '../session/chatSession';
import { endPlacement } from './endPlacement';
import { offerToFinish } from './finishOffer';
import { handleMsgPermission } from './reminderQuestion';
import { onLastShitsandwhichReceived } from './review';

jest.mock('@/core/backend/backend', () => ({ db: 'db' }));
jest.mock('@/core/backend/fetchFromAPI');
jest.mock('@/core/chat/imageDownloadUrl', () => ({ getImageDownloadUrl: async () => 'picture' }));
jest.mock('@/core/platform/device/appReview');
jest.mock('@/core/platform/permissions/permissions', () => ({
  ...jest.requireActual('@/core/platform/permissions/permissionResult'),
  platformCheckMsgPermission: async () => 'denied',
}));
jest.mock('@/accounts/permissionRequests');
jest.mock('@/accounts/record/userAccountWriters', () => ({
  updateConversationLevelUserAccount: async () => {},
}));
jest.mock('@/accounts/tracking/tracking');
jest.mock('@/speech/playback', () => ({}));
jest.mock('@/conversation/script/levelEstimate', () => ({
  getConversationLevelEstimate: async () => 'A1',
}));
jest.mock('@/conversation/script/placementLines', () => ({
  askForConversationLevel: async (script: { onUserSettingsDefined: (level: string) => void }) =>
    script.onUserSettingsDefined('A1'),
  introduceTutor: jest.fn(),
}));
jest.mock('@/core/platform/cloud/database', () => ({
  platformDoc: (_db: unknown, collection: string, id: string) => ({ path: `${collection}/${id}` }),
  platformSetDoc: jest.fn(),
  platformDocUpdate: jest.fn(async () => {}),
  platformServerTimestamp: () => 'now',
}));

const learner = { userId: 'ann', knownLanguage: 'enUS', skillMetadata: {} } as UserAccount;

function open(isTrial = false) {
  const store = createStore();
  store.set(userAtom, { uid: 'ann' } as AuthUser);
  store.set(userAccountAtom, learner);
  const opened = { transcriptId: 'chat', chat: {} as Chat, isTrial };
  const session = createChatSession(store, opened, { current: [] });
  session.open();
  return { store, session };
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  jest.mocked(platformSetDoc).mockReturnValue(new Promise(() => {}));
});

test.each([
  // First, since the phone asks once a week.
  ['has left before it: neither comes', true, 0],
  ['is still there: both come', false, 1],
])('the goodbye and the request for a review, when the learner %s', async (_, leaves, count) => {
  jest.mocked(platformSetDoc).mockResolvedValue();
  const { session } = open();
  const feedback = { id: 'f', from: 'ai_tutor', content: { finalShitSandwhich: true } };
  session.chatMessages.setValue([feedback as ChatMessage]);
  onLastShitsandwhichReceived(session, { id: 'g', onQuestion() {}, onFinish() {} });
  if (leaves) session.close();
  await jest.runAllTimersAsync();
  expect(platformSetDoc).toHaveBeenCalledTimes(count);
  expect(askForReview).toHaveBeenCalledTimes(count);
});

test.each([
  ['leaves the assessment to a learner who has left', 'leave', 0],
  ['does not disturb the answer to a message that was mended', 'mend', 0],
  ['asks for a correction', 'wait', 1],
])('an offer to finish that is stored late %s', async (_, step, count) => {
  const { session } = open();
  jest.mocked(platformSetDoc).mockImplementation(async () => {
    if (step === 'leave') session.close();
    if (step === 'mend') session.chatMessages.setValue([]);
  });
  offerToFinish(session, { id: 'o', onContinue() {}, onReview() {} });
  await jest.runAllTimersAsync();
  expect(platformDocUpdate).toHaveBeenCalledTimes(count);
});

test('the question about reminders counts as asked before the database has it', async () => {
  const { store, session } = open();
  handleMsgPermission(session, () => {});
  await jest.runAllTimersAsync();
  session.close();
  expect(store.get(askedMsgPermissionsAtom)).toBe(true);
});

test('a tutor whose answer is lost is known from the account', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(fetchFromAPI).mockReturnValue(new Promise(() => {}));
  const { store, session } = open(true);
  endPlacement(session, { goToSignup() {}, onFinished() {} });
  await jest.advanceTimersByTimeAsync(1000);
  store.set(userAccountAtom, { ...learner, tutor: { name: 'Milo', imageName: 'milo.png' } });
  await jest.advanceTimersByTimeAsync(BACKEND_WAIT_MS + 1000);
  expect(introduceTutor).toHaveBeenCalledWith(expect.objectContaining({ tutorName: 'Milo' }));
  expect(fetchFromAPI).toHaveBeenCalledTimes(1);
});
