import { processFlags } from '@/core/config/flags';
import { platformDocUpdate } from '@/core/platform/cloud/database';
import { updateFirestoreTranscript } from './chatRecords';

jest.mock('@/core/backend/backend', () => ({ db: {} }));
jest.mock('@/core/platform/cloud/database', () => ({
  platformDoc: (_db: object, path: string, id: string) => `${path}/${id}`,
  platformDocUpdate: jest.fn(async () => {}),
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
