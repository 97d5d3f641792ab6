import { processFlags } from '@/core/config/flags';
import { platformDocUpdate } from '@/core/platform/cloud/database';
import { createNewMessage, updateFirestoreTranscript } from './chatRecords';

jest.mock('@/core/backend/backend', () => ({ db: {} }));
jest.mock('@/core/platform/cloud/database', () => ({
  platformDoc: (_db: object, path: string, id: string) => `${path}/${id}`,
  platformDocUpdate: jest.fn(async () => {}),
  platformServerTimestamp: () => 'now',
}));

test('writes chat fields in the name of the app, where the chats of the build lie', () => {
  updateFirestoreTranscript({ messageState: 'loading', lastEditedBy: 'backend' }, 'chat');
  jest.replaceProperty(processFlags, 'useDevApi', true);
  updateFirestoreTranscript({}, 'chat');
  expect(jest.mocked(platformDocUpdate).mock.calls).toEqual([
    ['chatsNBT/chat', { messageState: 'loading', lastEditedBy: 'clientSide' }],
    ['chatsDev/chat', { lastEditedBy: 'clientSide' }],
  ]);
});

test('messages that two devices send in the same millisecond have ids of their own', () => {
  jest.spyOn(Date, 'now').mockReturnValue(1_700_000_000_000);
  const send = () => createNewMessage('ann', 'ai_conversationpartner', {}, 3).id;
  const ids = [send(), send()];
  expect(ids).toEqual([expect.stringMatching(/^ann-?\d+$/), expect.stringMatching(/^ann-?\d+$/)]);
  expect(ids[0]).not.toBe(ids[1]);
});
