import { createStore } from 'jotai';
import { postTutorLine } from '@/conversation/script/mockMessage';
import { platformDocUpdate } from '@/core/platform/cloud/database';
import type { AuthUser, UserAccount } from '@/core/records/account';
import type { Chat } from '@/core/records/chat';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { chatMessagesAtom, talkingToTutorAtom } from '@/core/state/chatScreenAtoms';
import { getTimeInSeconds } from '@/core/utils/timing';
import { createChatSession } from './chatSession';

jest.mock('@/core/backend/backend', () => ({ db: 'db' }));
jest.mock('@/core/platform/cloud/database', () => ({
  platformDoc: (_db: unknown, collection: string, id: string) => ({ path: `${collection}/${id}` }),
  platformSetDoc: jest.fn().mockResolvedValue(undefined),
  platformDocUpdate: jest.fn().mockResolvedValue(undefined),
  platformServerTimestamp: () => 'now',
}));

test('a line that comes late belongs to the chat that was left, not to the next one', async () => {
  const store = createStore();
  store.set(userAtom, { uid: 'ann' } as AuthUser);
  store.set(userAccountAtom, { userId: 'ann', knownLanguage: 'enUS' });
  const open = (transcriptId: string) => {
    const session = createChatSession(
      store,
      { transcriptId, chat: {} as Chat, isTrial: false },
      { current: [] },
    );
    session.open();
    return session;
  };

  const left = open('left');
  await postTutorLine(left.getContext(), 'Hello');
  const late = postTutorLine(left.getContext(), 'Bye');
  left.close();
  const next = open('next');
  await postTutorLine(next.getContext(), 'Welcome');
  store.set(talkingToTutorAtom, false);
  await late;

  expect(store.get(chatMessagesAtom).map(({ content }) => content.textKnown)).toEqual(['Welcome']);
  const toLeft = jest
    .mocked(platformDocUpdate)
    .mock.calls.filter(([{ path }]) => /left/.test(path));
  expect(toLeft.at(-1)?.[1].temporaryTranscriptMessages).toMatchObject([
    { content: { textKnown: 'Hello' }, totalMsgsAtGeneration: 0 },
    { content: { textKnown: 'Bye' }, totalMsgsAtGeneration: 1 },
  ]);
});

const created = { seconds: getTimeInSeconds() - 100_000 } as UserAccount['created'];
const tutor = { name: 'Milo', imageName: 'milo.png' };

test.each<[string, boolean, Partial<UserAccount>]>([
  ['signup', true, {}],
  ['newLang', false, { tutor, skillMetadata: {} }],
  ['legacy', false, { created, skillMetadata: {} }],
  ['legacy', true, { created }],
])(
  'the reason for a placement is %s; the learner is new: %s',
  (placement, isNewLearner, account) => {
    const store = createStore();
    store.set(userAccountAtom, { userId: 'ann', knownLanguage: 'enUS', ...account });
    const opened = { transcriptId: 'chat', chat: {} as Chat, isTrial: true };
    const session = createChatSession(store, opened, { current: [] });
    expect(session).toMatchObject({ placement, isNewLearner });
  },
);
