import { act, renderHook } from '@testing-library/react-native';
import { Timestamp } from 'firebase/firestore';
import { createStore, Provider } from 'jotai';
import {
  platformDocUpdate,
  platformGetDocs,
  platformOnSnapshotQuery,
  platformSetDoc,
  platformWriteAll,
} from '@/core/platform/cloud/database';
import type { AuthUser } from '@/core/records/account';
import type { Chat } from '@/core/records/chat';
import type { ChatMessage, ChatMessageAction } from '@/core/records/message';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import {
  chatMessagesAtom,
  conversationCompletionAtom,
  disablePartnerSwitchingAtom,
  sentBeforeAtom,
  shouldDisableChatInputAtom,
} from '@/core/state/chatScreenAtoms';
import { sendText } from '../input/sentMessage';
import { onSubmitEditingHandler } from '../messages/messageUpdates';
import { getIdOfLineAfter } from '../script/mockMessage';
import { useEnding } from './endings/useEnding';
import { createChatSession } from './session/chatSession';
import { conversationSetup } from './session/conversationSetup';
import { useMessageListener } from './session/useMessageListener';
import { useSavedVisit } from './session/visit';
import { type ChatProps, useLeaving } from './useLeaving';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/core/backend/backend', () => ({ db: 'db' }));
jest.mock('@/speech/playback', () => ({ stopAllTTS: jest.fn() }));
jest.mock('../script/onboarding', () => ({}));
jest.mock('./endings/reminderQuestion', () => ({}));
jest.mock('./endings/endPlacement', () => ({ endPlacement: async () => {} }));
jest.mock('@/accounts/tracking/tracking', () => ({ mxTrack: jest.fn(), trackActivity: jest.fn() }));
jest.mock('@/accounts/record/userAccountWriters', () => ({
  updateLastConversationFinishedUserAccount: async () => {},
}));
jest.mock('@/core/platform/cloud/database', () => ({
  platformDoc: (_db: unknown, collection: string, id: string) => ({ path: `${collection}/${id}` }),
  platformCollection: jest.fn(),
  platformQuery: (description: object) => description,
  platformOnSnapshotQuery: jest.fn(),
  platformGetDocs: jest.fn(async () => ({ docs: [], metadata: {} })),
  platformSetDoc: jest.fn(async () => {}),
  platformDocUpdate: jest.fn(async () => {}),
  platformWriteAll: jest.fn(async () => {}),
  platformIncrement: jest.fn(),
  platformServerTimestamp: () => ({}),
}));

const PARTNER = 'ai_conversationpartner';
const TUTOR = 'ai_tutor';

/** The chat on the server, oldest first. */
let stored: ChatMessage[];

function add(from: string, to: string, content: ChatMessage['content'] = {}) {
  const totalMsgsAtGeneration = stored.length;
  const id = `${from}${totalMsgsAtGeneration}`;
  const createdAt = Timestamp.fromMillis(1000);
  stored.push({ id, from, to, content, createdAt, totalMsgsAtGeneration } as ChatMessage);
}

/** So many messages of the learner, each with its reply. */
function addTurns(count: number) {
  for (let turn = 0; turn < count; turn += 1) {
    add('ann', PARTNER);
    add(PARTNER, 'ann');
  }
}

const written = () => jest.mocked(platformSetDoc).mock.calls.map(([, data]) => data as ChatMessage);
const settle = () => act(() => jest.runAllTimersAsync());

function getSnapshot(limit?: number) {
  const docs = [...stored]
    .sort((a, b) => a.totalMsgsAtGeneration - b.totalMsgsAtGeneration)
    .reverse()
    .slice(0, limit)
    .map((message) => ({ id: message.id, data: () => message }));
  return { docs, metadata: {} } as never;
}

/** Answers the listener, and the one that takes its place. */
async function deliver() {
  const { calls } = jest.mocked(platformOnSnapshotQuery).mock;
  const count = calls.length;
  const [query, { next }] = calls[count - 1] as (typeof calls)[number];
  const [limit] = (query as unknown as { limitConstraints: [number?] }).limitConstraints;
  act(() => next(getSnapshot(limit)));
  await (calls.length > count ? deliver() : settle());
}

type Opening = {
  chat?: Partial<Chat>;
  sentBefore?: number;
  isTrial?: boolean;
  isReopened?: boolean;
};

async function openChat({ chat = {}, sentBefore = 0, isTrial = false, isReopened }: Opening = {}) {
  const store = createStore();
  store.set(userAtom, { uid: 'ann' } as AuthUser);
  store.set(userAccountAtom, { userId: 'ann', knownLanguage: 'enUS' });
  const opened = { transcriptId: 'chat', chat: chat as Chat, isTrial, isReopened };
  const session = createChatSession(store, opened, { current: [] });
  session.open();
  session.isUnused.current = stored.length === 1;
  store.set(sentBeforeAtom, sentBefore);
  const navigation = {
    addListener: jest.fn(),
    navigate: jest.fn(),
    isFocused: jest.fn(() => true),
  };
  const screen = { route: {}, navigation };
  const { result } = renderHook(
    () => {
      const ending = useEnding(session, { congratulate() {}, leave() {} });
      useMessageListener(session, {
        isReady: true,
        onFinalFeedback: ending.endReview,
        onFailure: jest.fn(),
        onEmpty: jest.fn(),
      });
      useSavedVisit('chat', { ...ending, isReady: true });
      return { ending, leaving: useLeaving(session, screen as unknown as ChatProps) };
    },
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  if (isReopened) {
    jest.mocked(platformGetDocs).mockResolvedValueOnce(getSnapshot());
    await act(() => conversationSetup(session, () => {}));
  }
  await deliver();
  const messages = () => store.get(chatMessagesAtom);
  return {
    store,
    result,
    navigation,
    close: session.close,
    messages,
    answers: () =>
      ((messages()[0]?.content.actions ?? []) as ChatMessageAction[]).map(({ text }) => text),
    async mendLastTurn() {
      const turn = messages().find(({ to }) => to === PARTNER) as ChatMessage;
      await act(() => onSubmitEditingHandler(store, 'Mejor.', turn));
      await settle();
    },
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(platformDocUpdate).mockImplementation(async ({ path }, fields) => {
    const createdAt = fields.createdAt && Timestamp.fromMillis(3000);
    const message = stored.find(({ id }) => path.endsWith(`/${id}`));
    if (message) Object.assign(message, fields, createdAt && { createdAt });
  });
  stored = [];
  add(PARTNER, 'ann');
});

test('what another device has added meanwhile is all there, and the next message follows it', async () => {
  const chat = await openChat();
  addTurns(8);
  await deliver();
  expect(chat.messages().map(({ id }) => id)).toEqual(stored.map(({ id }) => id).reverse());
  expect(chat.result.current.ending.footerAction?.text).toBe('Review');

  // The numbers of a chat may have holes.
  add('ann', PARTNER);
  add(PARTNER, 'ann');
  stored.splice(-2, 1);
  await deliver();
  act(() => void sendText(chat.store, 'Hola.'));
  expect(written().map(({ totalMsgsAtGeneration }) => totalMsgsAtGeneration)).toEqual([19]);
});

/** The server has got a message of this device, at a time when those of others had 1000. */
const receive = (message: ChatMessage, time: number) => {
  const createdAt = Timestamp.fromMillis(time);
  stored.push({ ...message, createdAt, updatedAt: createdAt });
};

const talkAndReview = () => {
  addTurns(3);
  add('ann', TUTOR);
  Object.assign(stored.at(-1) ?? {}, { id: getIdOfLineAfter('ann5', 'ann') });
};

const moving = [{ totalMsgsAtGeneration: 7 }, { messageState: 'loading', lastSender: 'ann' }];

test.each([
  ['goes to the end when the talk has gone on without it', 2000, () => addTurns(3), 0, moving],
  ['stays when it was stored before the others', 500, () => addTurns(3), 6, []],
  ['stays when nothing has followed the other one', 2000, () => add('ann', PARTNER), 0, []],
  ['stays while the tutor looks back on the others', 2000, talkAndReview, 6, []],
])('a message with the number of another %s', async (_, time, talk, place, expected) => {
  const chat = await openChat();
  act(() => void sendText(chat.store, 'Hola.'));
  const [sent] = written() as [ChatMessage];
  talk();
  receive(sent, time);
  jest.mocked(platformDocUpdate).mockClear();
  await deliver();
  expect(chat.messages()[place]?.id).toBe(sent.id);
  const updates = jest.mocked(platformDocUpdate).mock.calls.map(([, fields]) => fields);
  expect(updates).toMatchObject(expected);
});

test('a message that was written again after its answer stays before it', async () => {
  const chat = await openChat();
  act(() => void sendText(chat.store, 'Hola.'));
  receive(written()[0] as ChatMessage, 2000);
  add(PARTNER, 'ann');
  jest.mocked(platformDocUpdate).mockClear();
  await deliver();
  expect(chat.messages().map(({ from }) => from)).toEqual([PARTNER, 'ann', PARTNER]);
  expect(platformDocUpdate).not.toHaveBeenCalled();
});

test('on its way to the end, a message may be overtaken again, or deleted', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const chat = await openChat();
  act(() => void sendText(chat.store, 'Hola.'));
  const [sent] = written() as [ChatMessage];
  addTurns(1);
  receive(sent, 2000);
  await deliver();
  stored.push(
    ...['ann', PARTNER].map((from, place) => ({
      ...(stored[place] as ChatMessage),
      id: `${from}Later`,
      from,
      totalMsgsAtGeneration: 3 + place,
    })),
  );
  jest.mocked(platformDocUpdate).mockClear();
  jest.mocked(platformDocUpdate).mockRejectedValueOnce(new Error('It is deleted.'));
  await deliver();
  const [[, place]] = jest.mocked(platformDocUpdate).mock.calls as [[unknown, object]];
  expect(place).toMatchObject({ totalMsgsAtGeneration: 5 });
  expect(chat.messages()[0]?.id).toBe(`${PARTNER}Later`);
});

test.each([
  ['the offer', undefined, []],
  ['the wish to go on', 'Continue', [{ messageState: 'loading', currentReceiver: PARTNER }]],
  ['the wish for a review', 'Review', []],
])('a turn that completed the chat takes %s to the end with it', async (_, answer, requests) => {
  addTurns(4);
  const chat = await openChat();
  act(() => void sendText(chat.store, 'Hola.'));
  await settle();
  const offered = (chat.messages()[0]?.content.actions ?? []) as ChatMessageAction[];
  act(() => offered.find(({ text }) => text === answer)?.action());
  await settle();
  const underway = written();
  addTurns(2);
  const createdAt = Timestamp.fromMillis(2000);
  stored.push(...underway.map((message) => ({ ...message, createdAt, updatedAt: createdAt })));
  jest.mocked(platformDocUpdate).mockClear();
  await deliver();

  const ids = chat.messages().map(({ id }) => id);
  expect(ids).toHaveLength(stored.length);
  expect(ids.slice(0, underway.length).reverse()).toEqual(underway.map(({ id }) => id));
  const updates = jest.mocked(platformDocUpdate).mock.calls.map(([, fields]) => fields);
  expect(updates.filter(({ messageState }) => messageState)).toMatchObject(requests);
});

test('the offer to finish is one message for all devices, and either may answer it', async () => {
  addTurns(4);
  add('ann', PARTNER);
  await openChat();
  const [offer] = written() as [ChatMessage];
  const now = Timestamp.fromMillis(1000);
  stored.push({ ...offer, createdAt: now, updatedAt: now });

  const second = await openChat();
  expect(written()).toHaveLength(1);
  expect(second.messages()).toHaveLength(stored.length);
  expect(second.answers()).toEqual(['Continue', 'Review']);

  add('ann', TUTOR);
  await deliver();
  expect(second.result.current.ending.footerAction?.text).toBe('Review');
  expect(second.store.get(disablePartnerSwitchingAtom)).toBe(false);
});

/** The server has got what the app has written. */
function confirmWrites() {
  const now = Timestamp.fromMillis(1000);
  stored.push(...written().map((message) => ({ ...message, createdAt: now, updatedAt: now })));
  jest.mocked(platformSetDoc).mockClear();
  return deliver();
}

test('an offer that is cleared away, as opening the chat elsewhere does, frees the input', async () => {
  addTurns(4);
  add('ann', PARTNER);
  const chat = await openChat();
  await confirmWrites();
  stored.pop();
  add(PARTNER, 'ann');
  await deliver();
  expect(chat.result.current.ending.footerAction?.text).toBe('Review');
  expect(chat.store.get(disablePartnerSwitchingAtom)).toBe(false);
});

test.each([
  ['answered', () => add('ann', TUTOR), 'Finish'],
  ['cleared away with the review', () => stored.splice(-2), 'Review'],
])('a goodbye that is %s on another device leaves a way on', async (_, change, button) => {
  addTurns(6);
  add(TUTOR, 'ann', { finalShitSandwhich: true });
  const chat = await openChat();
  await confirmWrites();
  expect(chat.answers()).toContain('Finish');
  change();
  await deliver();
  const { ending } = chat.result.current;
  expect(ending).toMatchObject({ isReviewing: false, footerAction: { text: button } });
});

test('a reload goes on at the offer, in the review and at the goodbye', async () => {
  addTurns(9);
  add('ann', PARTNER);
  await openChat({ sentBefore: 5 });
  await confirmWrites();
  const atOffer = await openChat({ isReopened: true });
  expect(atOffer.answers()).toEqual(['Continue', 'Review']);

  const [, review] = (atOffer.messages()[0]?.content.actions ?? []) as ChatMessageAction[];
  act(() => review?.action());
  await settle();
  await confirmWrites();
  const inReview = await openChat({ isReopened: true });
  expect(inReview.result.current.ending.footerAction?.text).toBe('Skip');

  add(TUTOR, 'ann', { finalShitSandwhich: true });
  await deliver();
  await confirmWrites();
  const atGoodbye = await openChat({ isReopened: true });
  expect(atGoodbye.answers()).toContain('Finish');
  expect(written()).toEqual([]);
});

test.each([
  ['nothing', 0, ['the wish'], ['giveFeedback']],
  ['the wish', 1, [], ['giveFeedback']],
  ['a part', 2, [], ['giveFeedback']],
  ['the end', 3, [TUTOR], []],
  ['a part, to be forgotten on another device', 4, [], []],
])('a reload in a review of which %s has arrived', async (_, arrived, lines, requests) => {
  addTurns(4);
  add('ann', PARTNER);
  const chat = await openChat();
  const [, review] = (chat.messages()[0]?.content.actions ?? []) as ChatMessageAction[];
  act(() => review?.action());
  await settle();
  const wish = written()[1]?.id;
  if (arrived > 0) await confirmWrites();
  if (arrived > 1) add(TUTOR, 'ann', { stayLoading: true });
  if (arrived === 3) add(TUTOR, 'ann', { finalShitSandwhich: true });
  if (arrived === 4) add('ann', PARTNER);
  jest.mocked(platformSetDoc).mockClear();
  jest.mocked(platformDocUpdate).mockClear();

  const { result } = await openChat({ isReopened: true });
  expect(result.current.ending.isReviewing).toBe(arrived < 4);
  expect(written().map(({ id, from }) => (id === wish ? 'the wish' : from))).toEqual(lines);
  const { calls } = jest.mocked(platformDocUpdate).mock;
  expect(calls.map(([, { messageState }]) => messageState)).toEqual(requests);
});

test('a conversation that is started anew on another device leaves nothing of the old one', async () => {
  addTurns(2);
  const chat = await openChat();
  stored = [{ ...(stored[0] as ChatMessage), id: 'anew' }];
  await deliver();
  expect(chat.messages().map(({ id }) => id)).toEqual(['anew']);
});

test.each(['here', 'on another device'])(
  'a message beyond the required ones that is mended %s takes the review back',
  async (where) => {
    addTurns(6);
    const chat = await openChat();
    act(() => chat.result.current.ending.footerAction?.action());
    await settle();
    expect(chat.result.current.ending).toMatchObject({ isReviewing: true, hasReviewed: true });

    if (where === 'here') await chat.mendLastTurn();
    else {
      stored.splice(-2, 2, { ...(stored.at(-2) as ChatMessage), id: 'mended' });
      await deliver();
    }
    const { ending } = chat.result.current;
    expect(ending).toMatchObject({ isReviewing: false, footerAction: { text: 'Review' } });
    act(() => ending.footerAction?.action());
    expect(chat.result.current.ending.isReviewing).toBe(true);
  },
);

test('a review that was asked for while a message was being mended does not come', async () => {
  addTurns(6);
  const chat = await openChat();
  let confirm = () => {};
  const storing = new Promise<void>((resolve) => {
    confirm = resolve;
  });
  jest.mocked(platformSetDoc).mockReturnValueOnce(storing);
  act(() => chat.result.current.ending.footerAction?.action());
  await settle();
  await chat.mendLastTurn();
  await act(async () => confirm());
  expect(platformDocUpdate).not.toHaveBeenCalled();
});

test('a line that passes nothing on holds up a mended message only for a while', async () => {
  addTurns(2);
  const chat = await openChat();
  jest.mocked(platformGetDocs).mockReturnValueOnce(new Promise(() => {}));
  const mending = onSubmitEditingHandler(chat.store, 'Mejor.', chat.messages()[1] as ChatMessage);
  expect(chat.store.get(shouldDisableChatInputAtom)).toBe(true);
  await Promise.all([expect(mending).rejects.toThrow('Timeout'), settle()]);
  expect(chat.store.get(shouldDisableChatInputAtom)).toBe(false);
  expect(platformWriteAll).not.toHaveBeenCalled();
});

test.each([
  ['stays', true],
  ['leaves', false],
])('who mends a message and %s meanwhile', async (_, stays) => {
  addTurns(2);
  const chat = await openChat();
  const [answer, mended] = chat.messages() as [ChatMessage, ChatMessage];
  await act(async () => {
    const mending = onSubmitEditingHandler(chat.store, 'Mejor.', mended);
    if (!stays) chat.close();
    await mending;
  });
  expect(written()).toEqual([]);
  // What goes and what comes can't be torn apart by a broken line.
  const batches = jest
    .mocked(platformWriteAll)
    .mock.calls.map(([writes]) =>
      writes.map(({ ref, data, fields }) => data?.content.textLearn ?? fields ?? ref.path),
    );
  const gone = [answer, mended].map(({ id }) => expect.stringContaining(id));
  const handedOver = expect.objectContaining({ messageState: 'loading' });
  expect(batches).toEqual(stays ? [[...gone, expect.anything(), 'Mejor.', handedOver]] : []);
});

test('the last required message of an earlier visit, once mended, completes the chat again', async () => {
  addTurns(5);
  const chat = await openChat({ sentBefore: 5 });
  await chat.mendLastTurn();
  expect(chat.answers()).toEqual(['Continue', 'Review']);
});

test.each([
  ['nobody', undefined, 1],
  ['the tutor', TUTOR, 0],
  ['the partner', PARTNER, 0],
])('leaving a new scene of their own, the learner has written to %s', async (_, to, deletions) => {
  const chat = await openChat({ chat: { conversationType: 'custom' } });
  if (to) add('ann', to);
  await deliver();
  await act(async () => chat.result.current.leaving.navigateBack(false));
  expect(platformWriteAll).toHaveBeenCalledTimes(deletions);
});

test('an unused scene that is opened again at once outlasts its late deletion', async () => {
  const ownScene = { chat: { conversationType: 'custom' } } as const;
  const chat = await openChat(ownScene);
  let answer = (_found: ReturnType<typeof getSnapshot>) => {};
  jest.mocked(platformGetDocs).mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  act(() => chat.result.current.leaving.navigateBack(false));
  await openChat(ownScene);
  answer(getSnapshot());
  await settle();
  expect(platformWriteAll).not.toHaveBeenCalled();
});

test('whoever has gone on by themselves is not led on', async () => {
  const chat = await openChat();
  chat.navigation.isFocused.mockReturnValue(false);
  act(() => chat.result.current.leaving.openNextScreen());
  expect(chat.navigation.navigate).not.toHaveBeenCalled();
});

test('a placement with all its messages promises no review', async () => {
  addTurns(7);
  const chat = await openChat({ isTrial: true });
  expect(chat.store.get(conversationCompletionAtom)).toBe(1);
  expect(chat.result.current.ending).toMatchObject({ isOver: false, footerAction: undefined });
});
