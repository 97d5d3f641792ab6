/*
 * Runs the app's own functions for chats and messages in a real browser page and checks what they
 * leave in the server's records. The page is loaded and signed in once; before each test the chat
 * `chat` is removed and created anew. A test usually fills that chat straight in the store, calls
 * `window.chats` through `page.evaluate`, and then compares the store or the returned values.
 * Functions given to `evaluate` run in the page, so they see `window` and their arguments but no
 * variables of this process, and what they return has to be serializable.
 */
import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import type { Page } from '@playwright/test';
import type { Timestamp } from 'firebase/firestore';
import type { ChatMessage } from '@/core/records/message.ts';
import { type Services, startServices } from '../src/server.ts';
import type { Data, RecordChange } from '../src/stores/records.ts';
import { bundleApp, loadApp } from './support/appPage.ts';
import { openBrowser, type TestBrowser } from './support/browser.ts';
import { until } from './support/learner.ts';

/**
 * Joins the types of several app modules into the one object that the page offers. These imports
 * exist for the type checker alone, so no app code is loaded into Node.
 */
type Chats = typeof import('@/conversation/data/chatQueries.ts') &
  typeof import('@/conversation/data/chatRecords.ts') &
  typeof import('@/conversation/data/messageStore.ts') &
  Pick<typeof import('@/core/platform/cloud/database.ts'), 'platformGetDocs'>;

/**
 * Declares types only. The bundle loaded in `before` has to put these on `window`, and `signIn`
 * must have run before a test needs the learner.
 */
declare global {
  interface Window {
    chats: Chats;
    signIn: () => Promise<string>;
    learner: () => import('firebase/auth').User;
  }
}

let browser: TestBrowser;
let services: Services;
let page: Page;
let uid: string;

before(async () => {
  // Browser and server do not depend on each other and start side by side; the page needs both.
  [browser, services] = await Promise.all([openBrowser(), startServices({ dataFile: ':memory:' })]);
  page = await loadApp(await browser.open(), services, await bundleApp('conversationData.js'));
  // The id is that of the account signed in within the page. The records written from here carry
  // it, so that the page's calls concern the learner's own chats.
  uid = await page.evaluate(() => window.signIn());
});

after(async () => {
  await browser.close();
  await services.stop();
});

const createChat = (id: string) =>
  services.records.write({ set: `chatsNBT/${id}`, data: { userIds: [uid], userId: uid } });

// The removal must take the messages along. Otherwise a test that expects exactly one message
// would also count those of the test before.
beforeEach(() => {
  services.records.write({ remove: 'chatsNBT/chat' });
  createChat('chat');
});

const messages = () => services.records.list<ChatMessage>('chatsNBT/chat/messages');

/** Writes messages with these senders or addressees, oldest first; a minute lies between two. */
function putMessages(...speakers: string[]) {
  // The position serves as id, minute and message number, so the three orders agree:
  // `putMessages('a', 'b')` writes m0 at 12:00 with number 0 and m1 at 12:01 with number 1. Every
  // message comes from the learner, and the speaker is stored as the addressee. Minutes beyond 59
  // run on into the next hours, which the long talk further down relies on.
  const writes = speakers.map((speaker, number) => ({
    set: `chatsNBT/chat/messages/m${number}`,
    data: {
      id: `m${number}`,
      from: uid,
      to: speaker,
      content: {},
      dummy: speaker === 'dummy',
      createdAt: new Date(Date.UTC(2024, 0, 1, 12, number)),
      totalMsgsAtGeneration: number,
    },
  }));
  services.records.write(...writes);
}

test('a turn: the message, and what the backend needs to answer it', async () => {
  // The partner's answer comes later, when the other chat belongs to another test.
  createChat('turn');
  const changes: RecordChange[] = [];
  // Collects the writes that come from the app, in order of arrival; the returned function ends
  // this.
  const stopListening = services.records.onAppWrite((change) => changes.push(change));
  const ids = await page.evaluate(async () => {
    const { appendChatMessages, createNewMessage } = window.chats;
    const user = window.learner();
    const progress = { user, conversationCompletion: 0, numMessagesRequired: 5 };
    const send = (messages: ChatMessage[], freeMode: boolean, completion = 0) => {
      const content = { type: user.uid, textLearn: `Number ${messages.length}` };
      const to = 'ai_conversationpartner';
      const message = createNewMessage(user.uid, to, content, messages.length);
      // The turns follow each other at once, so the list length is added to keep the ids apart.
      message.id += `-${messages.length}`;
      const turn = { ...progress, conversationCompletion: completion, messages, freeMode };
      // The new list is returned at once, newest first, and feeds the next turn, while the writes
      // reach the server later.
      return appendChatMessages({ ...turn, message, transcriptId: 'turn' });
    };
    let list: ChatMessage[] = [];
    for (let number = 0; number < 3; number++) list = send(list, true);
    // The fourth turn differs: not in free mode, and with a completion of 0.8. It ends as `loaded`
    // with a predefined message, whereas the first, in free mode, leaves the chat `loading`.
    list = send(list, false, 0.8);
    return list.map(({ id }) => id);
  });
  // Four turns with two writes each, the message and then the chat, make eight changes.
  while (changes.length < 8) await new Promise((resolve) => setTimeout(resolve, 10));
  stopListening();

  const [message, chat] = changes.slice(-2).map(({ after }) => after as Data);
  // The ids are newest first, so number 0 is found at `ids[3]` and number 3 at `ids[0]`.
  const entry = (number: number) => ({
    id: ids[3 - number],
    from: uid,
    to: 'ai_conversationpartner',
    content: { type: uid, textLearn: `Number ${number}` },
    totalMsgsAtGeneration: number,
    isUnsafe: false,
  });
  // The times differ from run to run, so they are split off and checked by type alone.
  const { createdAt, updatedAt, ...rest } = message ?? {};
  assert.deepEqual(rest, { ...entry(3), isPredefinedMessage: true });
  assert.ok(createdAt instanceof Date && updatedAt instanceof Date);
  // The transcript runs oldest first, the reverse of the app's list, and its entries carry no
  // times.
  assert.deepEqual(chat, {
    userIds: [uid],
    userId: uid,
    lastEditedBy: 'clientSide',
    lastSender: uid,
    currentReceiver: 'ai_conversationpartner',
    messageState: 'loaded',
    isLastUserMessagePredefined: true,
    numberOfMessages: { [uid]: 4, total: 4 },
    temporaryTranscriptMessages: [
      entry(0),
      entry(1),
      entry(2),
      { ...entry(3), isPredefinedMessage: true },
    ],
  });
  // Index 1 is the chat write of the first turn; index 0 is its message.
  assert.equal(changes[1]?.after?.messageState, 'loading');
  assert.equal(changes[1]?.after?.isLastUserMessagePredefined, false);
});

// The list is numbered 25 down to 1, newest first. The window drops 5 to 1 and turns the rest
// round, giving 6 to 25.
test('the window holds the newest twenty, oldest first', async () => {
  const numbers = await page.evaluate(() => {
    const list = Array.from({ length: 25 }, (_, at) =>
      window.chats.createNewMessage('a', 'b', {}, 25 - at),
    );
    return window.chats.toTranscriptWindow(list).map((entry) => entry.totalMsgsAtGeneration);
  });
  assert.deepEqual(
    numbers,
    [...Array(20).keys()].map((at) => at + 6),
  );
});

test('going back to a message deletes it and what came later, but for what is kept', async () => {
  putMessages('a', 'b', 'c', 'd', 'kept');
  services.records.write({ set: 'chatsNBT/chat/predefinedMessages/p', data: {} });
  const left = await page.evaluate(async () => {
    const { snapshot } = await window.chats.getMessagesFromConversation('chat', 3);
    // The newest three arrive as kept, d, c. The middle one is skipped, so `writtenAgain` is
    // "kept" and `edited` is "c".
    const [writtenAgain, , edited] = window.chats.toChatMessages(snapshot.docs);
    await window.chats.deleteMessagesAfterTimestamp(
      'chat',
      edited?.createdAt as Timestamp,
      writtenAgain && [writtenAgain],
    );
    // Deletion starts with the edited message itself, so c and d go. "kept" is later still but was
    // passed as an exception, which leaves kept, b, a.
    const rest = await window.chats.getMessagesFromConversation('chat');
    return window.chats.toChatMessages(rest.snapshot.docs).map(({ to }) => to);
  });
  assert.deepEqual(left, ['kept', 'b', 'a']);
  // The prepared replies go as well, but possibly only after the call has returned, hence the
  // wait.
  await until(() => services.records.list('chatsNBT/chat/predefinedMessages').length === 0);
});

test('a chat is deleted with its messages, but not when the learner has talked in it', async () => {
  const deleteChat = () => page.evaluate(() => window.chats.deleteConversation('chat'));
  // `putMessages` names the learner as sender, so this message counts as the learner having talked
  // and the deletion must leave it alone.
  putMessages('ai_conversationpartner');
  await deleteChat();
  assert.equal(messages().length, 1);

  // The same message now comes from the partner. Nothing of the learner's is left, and the second
  // attempt removes both message and chat.
  services.records.write({
    update: 'chatsNBT/chat/messages/m0',
    data: { from: 'ai_conversationpartner' },
  });
  await deleteChat();
  assert.deepEqual(messages(), []);
  assert.equal(services.records.get('chatsNBT/chat'), undefined);
});

test('a chat out of reach is not taken for an empty one', async () => {
  putMessages('a');
  await page.context().setOffline(true);
  const failures = await page.evaluate(() => {
    const { deleteConversation, getMessagesFromConversation } = window.chats;
    const calls = [getMessagesFromConversation('chat'), deleteConversation('chat')];
    // Rejections are turned into text, so both outcomes can be returned from the page. An empty
    // result taken from the cache would show up as "done".
    return Promise.all(calls.map((call) => call.then(() => 'done', String)));
  });
  // Back online before the assertions, so that a failing one does not leave the shared page cut
  // off for later tests.
  await page.context().setOffline(false);
  for (const failure of failures) assert.match(failure, /out of reach/);
  assert.equal(messages().length, 1);
});

test('past and unfinished chats, page by page', async () => {
  const kinds = ['custom', 'personalized', 'placement', 'tutor'];
  // Each kind comes unfinished and then finished, which gives places 0 to 7. Places 8 to 10 are
  // unfinished custom chats that differ in known language, learned language or owner.
  const chats = kinds.flatMap((conversationType) => [
    { conversationType, completed: false },
    { conversationType, completed: true },
  ]);
  const learner = { userIds: [uid], learnLanguage: 'frFR', knownLanguage: 'enUS' };
  const listed = [
    ...chats.map((chat) => ({ ...learner, ...chat })),
    { ...learner, conversationType: 'custom', completed: false, knownLanguage: 'deDE' },
    { ...learner, conversationType: 'custom', completed: false, learnLanguage: 'deDE' },
    { ...learner, conversationType: 'custom', completed: false, userIds: ['someone'] },
  ];
  // The place leads the id and each chat is a day younger than the one before, so the order of the
  // results can be read off the ids.
  const name = (chat: (typeof listed)[number], at: number) =>
    `${at}-${chat.conversationType}${chat.completed ? '-done' : ''}`;
  services.records.write(
    ...listed.map((chat, at) => ({
      set: `chatsNBT/${name(chat, at)}`,
      data: { ...chat, created: new Date(Date.UTC(2024, 0, 1 + at)) },
    })),
  );
  const found = await page.evaluate(async (userId) => {
    const { getHistoryChatsQuery, getIncompleteChatsListener, platformGetDocs } = window.chats;
    const languages = { learnLanguage: 'frFR', knownLanguage: 'enUS' };
    const history = { userId, learnLanguage: 'frFR', limit: 3 };
    const first = await platformGetDocs(getHistoryChatsQuery(history));
    const lastConversationSnapshot = first.docs.at(-1);
    // The last document of the first page is the cursor: after 3-personalized-done the second page
    // goes on with 1 and 0.
    const second = await platformGetDocs(
      getHistoryChatsQuery({ ...history, lastConversationSnapshot }),
    );
    const open = await platformGetDocs(getIncompleteChatsListener({ userId, ...languages }));
    const all = await platformGetDocs(
      getIncompleteChatsListener({ userId, ...languages, withCustomChats: true }),
    );
    return [first, second, open, all].map(({ docs }) => docs.map(({ id }) => id));
  }, uid);
  // The history takes custom chats in either state but personalized and placement chats only when
  // finished, and it ignores the known language, so 8 is in. The unfinished list does heed that
  // language; without custom chats it shows just the personalized one, with them also tutor and
  // placement. Chats 9 and 10 appear nowhere.
  assert.deepEqual(found, [
    ['8-custom', '5-placement-done', '3-personalized-done'],
    ['1-custom-done', '0-custom'],
    ['2-personalized'],
    ['6-tutor', '4-placement', '2-personalized', '0-custom'],
  ]);
});

test('without the lines of the tutor the others are counted anew, however often', async () => {
  const partner = 'ai_conversationpartner';
  const talk = [partner, partner, 'ai_tutor', partner, 'dummy', partner];
  const long = Array.from({ length: 520 }, () => partner);
  // The second round reuses the ids from m0 on, so the messages left from the first are
  // overwritten. Of its 526 messages 524 stay, numbered 0 to 523.
  for (const speakers of [talk, [...talk, ...long]]) {
    putMessages(...speakers);
    // Two tabs open the chat at once, and a later device once more.
    await page.evaluate(async () => {
      const clear = () => window.chats.deleteTutorMessages('chat');
      await Promise.all([clear(), clear()]);
      await clear();
    });
    const left = messages()
      .map(({ data }) => data)
      .sort((a, b) => a.totalMsgsAtGeneration - b.totalMsgsAtGeneration);
    const kept = speakers.filter((speaker) => speaker === partner);
    // Tutor and dummy lines are gone and the numbers have no gaps. From the short talk, m0, m1, m3
    // and m5 become 0, 1, 2 and 3, and the repeated calls must not shift them again.
    assert.deepEqual(
      left.map(({ to, totalMsgsAtGeneration }) => [to, totalMsgsAtGeneration]),
      kept.map((speaker, place) => [speaker, place]),
    );
    // Sorted by number, the messages must also be in order of time, so the new numbers kept the
    // sequence.
    const times = left.map(({ createdAt }) => Number(createdAt));
    assert.deepEqual(
      times,
      [...times].sort((a, b) => a - b),
    );
  }
});

test('a reply that was on its way meanwhile stays the last, also where numbers begin below 0', async () => {
  const partner = 'ai_conversationpartner';
  const talk = [partner, partner, 'ai_tutor', partner, partner];
  putMessages(...talk);
  const number = (place: number, totalMsgsAtGeneration: number) =>
    services.records.write({
      update: `chatsNBT/chat/messages/m${place}`,
      data: { totalMsgsAtGeneration },
    });
  // The five messages now carry -3 to 1, and the tutor's line has -1.
  for (const place of talk.keys()) number(place, place - 3);
  await page.evaluate(() => window.chats.deleteTutorMessages('chat'));
  // The late reply has the number that followed before the deletion. Had the four remaining
  // messages been counted from 0, m4 would hold 3 and stand after this 2.
  services.records.write({
    set: 'chatsNBT/chat/messages/m5',
    data: { totalMsgsAtGeneration: 2 },
  });
  const order = messages().sort(
    (a, b) => a.data.totalMsgsAtGeneration - b.data.totalMsgsAtGeneration,
  );
  // The last character of the path is enough to tell the messages apart, as the ids end in a
  // single digit.
  assert.deepEqual(
    order.map(({ path }) => path.at(-1)),
    ['0', '1', '3', '4', '5'],
  );
});
