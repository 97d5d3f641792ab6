/*
 * Plays learners against a running server and checks what the partner and the tutor write back:
 * replies, corrections, explanations, reviews and prepared turns. A new message or a change of the
 * chat's messageState sets the work off, and `until` waits for the result to show up in the
 * messages. Where nothing may come, a test sleeps for REPLY_MS and then counts. The tests share
 * one server, but those that talk open chats of their own; two call the partner's functions
 * directly.
 */
import assert from 'node:assert/strict';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, before, test } from 'node:test';
import type { StoredMessage } from '../src/partner/conversation.ts';
import { partnerLines } from '../src/partner/lines.ts';
import { replyTo } from '../src/partner/replies.ts';
import { createTasks, findFulfilledTask } from '../src/partner/tasks.ts';
import { topicTitles } from '../src/partner/texts/topicTitles.ts';
import { tutorTexts } from '../src/partner/texts/tutorTexts.ts';
import { type Services, startServices } from '../src/server.ts';
import { type Learner, meetLearner, sleep, until } from './support/learner.ts';
import { closeClients, loadClient } from './support/nodeClient.ts';
import type { Tools } from './support/page.ts';

/** Longer than any reply takes. */
const REPLY_MS = 2000;

let fb: Tools;
let services: Services;
let ann: Learner;

before(async () => {
  fb = await loadClient();
  services = await startServices({ dataFile: ':memory:' });
  ann = await meetLearner(fb, services, 'ann');
});

after(async () => {
  await closeClients(fb);
  await services.stop();
});

/**
 * Gives what others wrote after the message `id`, in the order of the list. If the message is not
 * there, findIndex gives -1 and the slice starts at 0, so the opening of the chat would count as a
 * reply too.
 */
const repliesTo = (learner: Learner, path: string, id: string) => {
  const messages = learner.messagesOf(path);
  const place = messages.findIndex((message) => message.id === id);
  return messages.slice(place + 1).filter(({ from }) => from !== learner.uid);
};

test('in each language a turn gets a reply, a correction and an explanation', async () => {
  const accents = Object.keys(partnerLines);
  assert.equal(accents.length, 23);
  await Promise.all(
    accents.map(async (learnLanguage, place) => {
      // Takes the next accent in the list, and the first one after the last: place 22 gives 23 %
      // 23 = 0. So each language is learned once and serves once as the known one.
      const knownLanguage = accents[(place + 1) % accents.length] ?? '';
      const path = await ann.createChat({ learnLanguage, knownLanguage });
      const lines = partnerLines[learnLanguage];
      const right = lines?.learnerReplies[0]?.text ?? '';
      // Makes two mistakes in a correct line: "Ich mag Kaffee." would become "ich mag Kaffee". In
      // scripts without capitals the missing end mark is still there to correct.
      const id = await ann.say(
        path,
        right.slice(0, -1).replace(/^./u, (a) => a.toLowerCase()),
      );

      const reply = await until(() => repliesTo(ann, path, id)[0]);
      // Values that differ from run to run are taken out, so that the rest can be compared
      // exactly; an additional field in the reply would fail the test.
      const { id: replyId, content, createdAt, updatedAt, ...fields } = reply;
      assert.ok(lines?.reactions.some(({ text }) => text === content.textLearn));
      assert.ok(replyId && createdAt instanceof Date && updatedAt instanceof Date);
      const [from, to] = ['ai_conversationpartner', ann.uid];
      assert.deepEqual(fields, { from, to, isUnsafe: false, totalMsgsAtGeneration: 2 });
      assert.deepEqual(ann.chatOf(path).numberOfMessages, { total: 2, [ann.uid]: 1, [from]: 2 });

      // Awaited separately, because the explanation is written into the learner's message and need
      // not be there when the reply is.
      const turn = await until(() =>
        ann.messagesOf(path).find((message) => message.id === id && message.content.explanation),
      );
      assert.equal(turn.content.correction, right);
      assert.equal(turn.content.correctionStatus, 'flagged');
      assert.ok(turn.content.explanation?.includes(tutorTexts[knownLanguage]?.endMark ?? '?'));
    }),
  );
});

test('one answer per turn: retries add none, a deleted message gets none, scripts can forbid it', async () => {
  const retried = await ann.createChat();
  const first = await ann.say(retried, 'Ich mag Kaffee.');
  await ann.update(retried, { messageState: 'loading' });
  await until(() => repliesTo(ann, retried, first)[0]);
  // The first retry comes while the reply may still be under way, this one after it has arrived.
  // Neither may add a second reply.
  await ann.update(retried, { messageState: 'loading' });

  const rewound = await ann.createChat();
  const deleted = await ann.say(rewound, 'Ich mag Tee.');
  await ann.remove(`${rewound}/messages/${deleted}`);

  const corrected = await ann.createChat();
  const last = await ann.say(corrected, 'ich mag Wasser.', { state: 'correctButDontRespond' });
  const loaded = await ann.createChat();
  const unanswered = await ann.say(loaded, 'ich mag Saft.', { state: 'loaded' });

  // One wait serves the four chats. A missing reply proves something only after the time in which
  // one would have come.
  await sleep(REPLY_MS);
  assert.equal(repliesTo(ann, retried, first).length, 1);
  assert.equal(ann.messagesOf(rewound).length, 1);
  assert.deepEqual(repliesTo(ann, corrected, last), []);
  assert.equal(ann.messagesOf(corrected).at(-1)?.content.correction, 'Ich mag Wasser.');
  assert.deepEqual(repliesTo(ann, loaded, unanswered), []);
  assert.equal(ann.messagesOf(loaded).at(-1)?.content.correction, undefined);
});

test('a retry helps whatever has happened before, unless the answer is there', async () => {
  const path = await ann.createChat();
  const first = await ann.say(path, 'Ich mag Kaffee.');
  await until(() => repliesTo(ann, path, first)[0]);
  const place = `${path}/messages/${first}`;
  // Written again, the message has a later time than its answer.
  await ann.update(place, { createdAt: fb.serverTimestamp() });
  // The list must not go by createdAt here: the reply still has to stand behind the message and
  // count as its answer.
  await ann.update(path, { messageState: 'loading' });
  await sleep(REPLY_MS);
  assert.equal(repliesTo(ann, path, first).length, 1);

  // It goes to the end, as when another device has overtaken it.
  await ann.update(place, { totalMsgsAtGeneration: 3 });
  await ann.update(path, { messageState: 'loading' });
  await until(() => repliesTo(ann, path, first)[0]);
  assert.notEqual(ann.chatOf(path).messageState, 'loading', 'the next retry is a change');
});

test('a review goes on where it stood when it is asked for again, or something comes in between', async () => {
  const path = await ann.createChat({ learnLanguage: 'jaJP' });
  await ann.say(path, 'はい。', { state: 'loaded' });
  await ann.update(path, { messageState: 'giveFeedback' });
  // The opening, the turn and the first part of the review make 3. The interruptions below thus
  // fall into the middle of the review.
  await until(() => ann.messagesOf(path).length === 3);
  await ann.update(path, { messageState: 'giveFeedback' });
  await ann.update(path, { messageState: 'correctButDontRespond' });
  await ann.say(path, 'What is "house"?', { to: 'ai_tutor' });
  await until(() => ann.messagesOf(path).at(-1)?.content.finalShitSandwhich);
  const texts = ann.messagesOf(path).map(({ content }) => content.textKnown ?? '');
  assert.equal(texts.length, 7);
  // After the opening and the turn come a part of the review, the question, the tutor's answer at
  // index 4 and two more parts. Five different texts mean that no part was repeated when the
  // review went on.
  assert.equal(new Set(texts.slice(2)).size, 5);
  assert.match(texts[4] ?? '', /^house = /);
});

test('the addressee answers; after a scripted line, whom the chat names', async () => {
  const path = await ann.createChat();
  const tutor = { to: 'ai_tutor' } as const;
  const cases: [string, Parameters<Learner['say']>[2], string, RegExp][] = [
    ['How do you say "house"?', tutor, 'ai_tutor', /house = <b>Haus<\/b>/],
    ['What does "Haus" mean?', tutor, 'ai_tutor', /Haus = <b>house<\/b>/],
    ['What is the meaning of life?', tutor, 'ai_tutor', /Which word/],
    ['I have a question', { ...tutor, isMockMessage: true }, 'ai_tutor', /^Sure!/],
    [
      'I want to continue',
      { ...tutor, isMockMessage: true, receiver: 'ai_conversationpartner' },
      'ai_conversationpartner',
      /\?$/,
    ],
  ];
  for (const [text, options, from, answer] of cases) {
    // The cases share one chat, so each waits for its reply before the next message is sent. In
    // the last one `receiver` outweighs `to`: the partner answers a line addressed to the tutor.
    const id = await ann.say(path, text, options);
    const reply = await until(() => repliesTo(ann, path, id)[0]);
    assert.equal(reply.from, from);
    const { textKnown, textLearn } = reply.content;
    assert.match((from === 'ai_tutor' ? textKnown : textLearn) ?? '', answer);
  }
});

test('a new conversation in a chat: the partner opens it, once', async () => {
  const path = await ann.createChat();
  const [opening] = ann.messagesOf(path);
  await ann.remove(`${path}/messages/${opening?.id}`);
  const handOver = {
    messageState: 'loading',
    lastSender: ann.uid,
    temporaryTranscriptMessages: [],
  };
  await ann.update(path, handOver);
  // The same state once more, while the new opening may still be under way; `more` must stay empty
  // all the same.
  await ann.update(path, { messageState: 'loading' });
  await until(() => ann.messagesOf(path)[0]);
  await sleep(REPLY_MS);
  const [again, ...more] = ann.messagesOf(path);
  const title = topicTitles.deDE?.[ann.chatOf(path).topic ?? 'plans'] ?? '?';
  assert.ok(again?.content.textLearn?.includes(title));
  assert.deepEqual(more, []);
});

test('guided: the prepared turn that was used goes, the next one comes with the reply', async () => {
  const path = await ann.createChat({ isGuidedConversation: true });
  const prepared = () => services.records.list<StoredMessage>(`${path}/predefinedMessages`);
  const [used] = prepared();
  assert.ok(used?.data.exerciseData?.type && used.data.content.textKnown);
  const { textLearn = '' } = used.data.content;
  await ann.say(path, textLearn, { id: used.data.id });
  // Opening, turn and reply make 3. The prepared turns are read right after that, so the new one
  // must be stored by the time the reply is seen.
  await until(() => ann.messagesOf(path).length === 3);
  const [next, ...more] = prepared();
  assert.ok(next && next.data.id !== used.data.id && next.data.content.textLearn !== textLearn);
  assert.deepEqual(more, []);
});

test('an earlier message without content does not silence the partner', async (t) => {
  t.mock.method(console, 'error', () => {});
  const path = await ann.createChat();
  const data = { from: 'ai_conversationpartner', to: ann.uid, totalMsgsAtGeneration: 0 };
  // Written past the client, as a partner message with no `content`; the reply to the next turn
  // must cope with it in the history.
  services.records.write({ set: `${path}/messages/odd`, data });
  const turn = await ann.say(path, 'Ich mag Kaffee.');
  await until(() => repliesTo(ann, path, turn)[0]);
});

test('of the open tasks a message fulfils the rarest', () => {
  const tasks = createTasks('enUS');
  const messages = ['¿Y tú?', 'Sí.', '¿Te gusta el café con leche?', 'Hoy voy al mercado contigo.'];
  const places = messages.map((message) => {
    const place = findFulfilledTask(tasks, { message, accent: 'esES', level: 'A1' });
    // A fulfilled task is replaced in its slot, so the places of the others stay as they were. The
    // first three messages take slots 1, 0 and 2. The last finds none, and `?? 0` then overwrites
    // slot 0, which is already achieved.
    tasks.splice(place ?? 0, 1, { taskText: '', achieved: true });
    return place;
  });
  assert.deepEqual(places, [1, 0, 2, undefined]);
});

test('nothing is said twice in a long conversation', () => {
  for (const accent of Object.keys(partnerLines)) {
    const said: string[] = [];
    // The learner says the same thing each time, so variety can come only from `said`, which holds
    // all earlier replies of this accent.
    for (let turn = 0; turn < 60; turn += 1) said.push(replyTo('Ja.', accent, said));
    assert.equal(new Set(said).size, said.length, accent);
    assert.ok(said.every((text) => text.length > 3));
  }
});

test('a restart in the middle of a reply or a review: the retry brings just what was missing', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'talvora-partner-'));
  const dataFile = join(folder, 'data.sqlite');
  let running = await startServices({ dataFile });
  const { port, backendPort } = running;
  const ben = await meetLearner(fb, running, 'ben');
  const path = await ben.createChat();
  // Reads through `running`, which restart replaces; a reference to the first instance would point
  // to a stopped server.
  const messages = () => running.records.list<StoredMessage>(`${path}/messages`);
  const restart = async () => {
    await running.stop();
    // The same file brings the data back, and the same ports let Ben's client find the server
    // again.
    running = await startServices({ dataFile, port, backendPort });
    await ben.update(path, { messageState: 'loading' });
    await ben.update(path, { messageState: 'loading' });
  };

  const id = await ben.say(path, 'Ich mag Kaffee.');
  // Shows that the stop comes before the reply. Otherwise the restart would have nothing left to
  // make up for.
  assert.equal(messages().length, 2, 'the opening and the turn');
  await restart();
  await until(() => messages().length > 2);
  await sleep(REPLY_MS);
  assert.equal(messages().length, 3);
  const turn = running.records.get<StoredMessage>(`${path}/messages/${id}`);
  assert.ok(turn?.content.explanation, 'the correction is made up for');

  const place = `${path}/messages/${id}`;
  // Takes the explanation away while the reply stays, as if the server had stopped between the
  // two. The retry must restore it without a second reply.
  running.records.write({ update: place, data: { 'content.explanation': undefined } });
  await restart();
  await until(() => running.records.get<StoredMessage>(place)?.content.explanation);

  await ben.update(path, { messageState: 'giveFeedback' });
  await until(() => messages().length === 4);
  await restart();
  await until(() => messages().some(({ data }) => data.content.finalShitSandwhich));
  await sleep(REPLY_MS);
  // Opening, turn, reply and three parts of the review: the part written before the restart was
  // not repeated.
  assert.equal(messages().length, 6);
  await running.stop();
  rmSync(folder, { recursive: true });
});

test('the partner can be made slow and silent', async () => {
  const path = await ann.createChat();
  services.troubles.set('partner', { status: 503 });
  await ann.say(path, 'Ich mag Kaffee.');
  await sleep(REPLY_MS);
  // Cleared before the check, so that a failure does not leave the shared server with a silent
  // partner.
  services.troubles.delete('partner');
  assert.equal(ann.messagesOf(path).length, 2);
  // The turn that got no reply is not sent again; the retry alone must bring the third message.
  await ann.update(path, { messageState: 'loading' });
  await until(() => ann.messagesOf(path).length === 3);
});
