/*
 * Measures how long a learner waits in the browser to open a chat, to see a sent message and to
 * see a reply. `writeChat` puts chats straight into the local database, and the page has to pick
 * them up as it would real ones. Each reply is also timed in a page with only the database client,
 * which shows how much of the wait is the app's own. `measureConversation` repeats all this in
 * rounds and removes its chats after use.
 */
import { createChat } from '~/services/src/backend/chat/creation.ts';
import { PARTNER } from '~/services/src/partner/conversation.ts';
import { now, timeClick, watchFor } from './stopwatch.mjs';

/**
 * Seven rounds give 7 openings of each length and, with three turns a round, 21 values each for
 * sending, reply and bare reply.
 */
const ROUNDS = 7;
/** Fewer than complete a conversation. */
const TURNS = 3;
/** Before each step, as a quick learner takes to read what the last one has shown. */
export const PAUSE = 700;

const scene = {
  conversationType: 'personalized',
  learnLanguage: 'esES',
  knownLanguage: 'enUS',
  conversationLevel: 'A1',
  topic: 'travel',
};

/**
 * The number makes each text unique, and the full stop keeps "número 1." from being found in
 * "número 10.".
 */
const textOf = (number) => `Me gusta mucho viajar en tren con mis amigos, número ${number}.`;

/** A chat in the database that ends with a message of the partner; `reply` adds another. */
export function writeChat({ records }, uid, length) {
  const id = createChat({ records, caller: { uid }, chats: 'chatsNBT' }, scene);
  const path = `chatsNBT/${id}`;
  const message = (number, isOwn) => ({
    set: `${path}/messages/message${number}`,
    data: {
      id: `message${number}`,
      from: isOwn ? uid : PARTNER,
      to: isOwn ? PARTNER : uid,
      content: { textLearn: textOf(number), ...(isOwn && { correctionStatus: 'correct' }) },
      createdAt: new Date(),
      updatedAt: new Date(),
      totalMsgsAtGeneration: number,
      isUnsafe: false,
    },
  });
  // Clears what lies below the new chat, then writes messages numbered from 0. Counting parity
  // from the end makes the last one the partner's: of 10 messages, number 9 gives 1 and is the
  // partner's, number 8 gives 0 and is the learner's.
  records.write(
    ...records.below(path).map((remove) => ({ remove })),
    ...Array.from({ length }, (_, number) => message(number, (length - number) % 2 === 0)),
    { update: path, data: { conversationName: `Chat of ${length}` } },
  );
  return {
    path,
    length,
    // The number must be higher than those before it: it forms the id, and listeners sort by it to
    // find the newest message.
    reply: (number) => records.write(message(number, false)),
    remove: () => records.write({ remove: path }),
  };
}

const inList = (text) => ({ selector: '[role=log]', text });
const button = (page, name) => page.getByRole('button', { name, exact: true });

/** Both waits on the way into a chat: for the question whether to go on, then for messages and field. */
async function timeOpening(page, { length }) {
  await page.goto(new URL('/home', page.url()).href);
  // Waits until Home knows this very chat, since the button pressed next does not name one.
  await page.getByText(`Chat of ${length}`).waitFor();
  await page
    .getByRole('button', { name: /^(Start|Continue)$/ })
    .first()
    .click();
  const start = button(page, 'Start Conversation');
  await start.waitFor();
  await page.waitForTimeout(PAUSE);
  const question = await timeClick(start, inList('pick up where you left off'));
  await page.waitForTimeout(PAUSE);
  const field = { selector: '[data-testid=messageField]:enabled' };
  // The last message has number `length - 1`, 499 in a chat of 500. The clock stops only when it
  // is shown and the field can be used.
  const messages = await timeClick(button(page, 'Continue'), inList(textOf(length - 1)), field);
  // The pauses lie outside both measured spans.
  return question + messages;
}

async function timeSending(page, text) {
  await page.getByTestId('messageField').fill(text);
  await page.waitForTimeout(PAUSE);
  return timeClick(button(page, 'Send message'), inList(text));
}

async function timeReply(page, chat, number) {
  await page.waitForTimeout(PAUSE);
  // The watch is set up before the write, so that a quick reply cannot slip by unseen.
  const shownAt = await watchFor(page, inList(textOf(number)));
  const writtenAt = now();
  chat.reply(number);
  return (await shownAt()) - writtenAt;
}

/** Signs in a page that holds nothing but the database client. */
export const signInBareClient = (page, login) =>
  page.evaluate(async ({ email, password }) => {
    await window.fb.signInWithEmailAndPassword(window.client.auth, email, password);
  }, login);

/** From the write until a listener with the conversation screen's query is called. */
async function timeBareListener(page, chat, number) {
  await page.evaluate(
    ({ path, id }) =>
      new Promise((isListening) => {
        const { collection, limit, onSnapshot, orderBy, query } = window.fb;
        const messages = collection(window.client.db, path, 'messages');
        const newest = query(messages, orderBy('totalMsgsAtGeneration', 'desc'), limit(6));
        // Kept on `window` because it has to outlive this call; the second `evaluate` below awaits
        // it.
        window.heardAt = new Promise((resolve) => {
          const stop = onSnapshot(newest, ({ docs }) => {
            // The first snapshot lacks the message and only reports that the listener is live. The
            // id must not exist yet, or `isListening` would never be called.
            if (docs[0]?.id !== id) return isListening();
            // Adding `timeOrigin` turns the page's relative time into an absolute one, from which
            // `writtenAt` can be subtracted.
            resolve(performance.timeOrigin + performance.now());
            stop();
          });
        });
      }),
    { path: chat.path, id: `message${number}` },
  );
  await page.waitForTimeout(PAUSE);
  const writtenAt = now();
  chat.reply(number);
  return (await page.evaluate(() => window.heardAt)) - writtenAt;
}

/** Milliseconds of each opening, sending and receiving. What is compared takes turns. */
export async function measureConversation({ page, bareClient, services, uid }) {
  const times = { openShort: [], openLong: [], send: [], reply: [], bareReply: [] };
  for (let round = 0; round < ROUNDS; round += 1) {
    const short = writeChat(services, uid, 10);
    times.openShort.push(await timeOpening(page, short));
    short.remove();

    const twin = writeChat(services, uid, 500);
    // Both chats are called "Chat of 500". Another language sets the twin apart from the one that
    // Home is to open.
    services.records.write({ update: twin.path, data: { learnLanguage: 'frFR' } });
    const long = writeChat(services, uid, 500);
    times.openLong.push(await timeOpening(page, long));
    for (let turn = 0; turn < TURNS; turn += 1) {
      // In a chat of 500 the replies get 501, 503 and 505, which leaves 500, 502 and 504 free for
      // the learner's messages.
      const number = long.length + 2 * turn + 1;
      times.send.push(await timeSending(page, `Y yo prefiero el avión ${number}`));
      times.reply.push(await timeReply(page, long, number));
      await page.waitForTimeout(PAUSE);
      // Same number and same length of chat as for the app, so the two times differ by the client
      // and not by the data.
      times.bareReply.push(await timeBareListener(bareClient, twin, number));
    }
    long.remove();
    twin.remove();
  }
  return times;
}
