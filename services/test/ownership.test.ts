import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type Services, startServices } from '../src/server.ts';
import { closeClients, loadClient } from './support/nodeClient.ts';
import type { Tools } from './support/page.ts';

type Client = ReturnType<Tools['connect']>;

let fb: Tools;
let services: Services;
let ann: Client;
let ben: Client;
let nobody: Client;
let annId: string;
let benId: string;

before(async () => {
  fb = await loadClient();
  services = await startServices({ dataFile: ':memory:' });
  const connect = (name: string) => fb.connect({ port: services.port, name });
  [ann, ben, nobody] = [connect('ann'), connect('ben'), connect('nobody')];
  annId = (await fb.signInAnonymously(ann.auth)).user.uid;
  benId = (await fb.signInAnonymously(ben.auth)).user.uid;
  services.records.write(
    { set: `userAccount/${annId}`, data: { userId: annId } },
    { set: `userProgress/${annId}/languages/deDE/skills/s1`, data: { currentProgress: 0.5 } },
    { set: 'chatsNBT/c1', data: { userIds: [annId], messageState: 'loaded' } },
    { set: 'chatsNBT/c1/messages/m1', data: { from: annId } },
    { set: 'chatsDev/d1', data: { userIds: [benId] } },
    { set: 'shortenedUrls/u1', data: { shortUrl: 'x' } },
    { set: 'communityEvents/e1', data: { valid: true } },
    { set: 'userFeedback/f1', data: { like: 'all' } },
    { set: 'unheardOf/x', data: { a: 1 } },
  );
  services.files.put('b', 'images/custom/scene.png', file);
  services.files.put('b', `transcripts/${annId}/talk.pdf`, file);
  services.files.put('b', 'other/secret.txt', file);
});

const file = { type: 'text/plain', content: Buffer.from('x') };

after(async () => {
  await closeClients(fb);
  await services.stop();
});

const everyone = () => [ann, ben, nobody];

/** What each of Ann, Ben and a stranger gets: "+" done, "-" refused, else the code of the error. */
async function tryAll(attempt: (client: Client) => Promise<unknown>): Promise<string> {
  const signs: Record<string, string> = { done: '+', 'permission-denied': '-' };
  const outcomes = [];
  for (const client of everyone()) outcomes.push(await fb.outcome(attempt(client)));
  return outcomes.map((outcome) => signs[outcome] ?? outcome).join('');
}

test('documents: who may read, write and list which', async () => {
  const account = `userAccount/${annId}`;
  const progress = `userProgress/${annId}/languages/deDE/skills`;
  const read = (path: string) => tryAll(({ db }) => fb.getDoc(fb.doc(db, path)));
  const list = (path: string) => tryAll(({ db }) => fb.getDocs(fb.collection(db, path)));
  const update = (path: string, data: object) =>
    tryAll(({ db }) => fb.updateDoc(fb.doc(db, path), data));
  const set = (path: string) => tryAll(({ db }) => fb.setDoc(fb.doc(db, path), { a: 1 }));
  const add = (path: string, data: object = { a: 1 }) =>
    tryAll(({ db }) => fb.addDoc(fb.collection(db, path), data));
  const findLink = (chatId: string) =>
    tryAll(({ db }) => {
      const ofChat = fb.where('linkData.conversationId', '==', chatId);
      return fb.getDocs(fb.query(fb.collection(db, 'shortenedUrls'), ofChat));
    });

  const table: [string, Promise<string>, string][] = [
    ['read settings', read('settings/legalTimestamps'), '+++'],
    ['list settings', list('settings'), '+++'],
    ['write settings', set('settings/legalTimestamps'), '---'],
    ['read the account', read(account), '+--'],
    ['write the account', update(account, { goal: 'casual' }), '+--'],
    ['list accounts', list('userAccount'), '---'],
    ['list skills', list(progress), '+--'],
    ['write a skill', set(`${progress}/s2`), '+--'],
    ['read a chat', read('chatsNBT/c1'), '+--'],
    ['hand over a turn', update('chatsNBT/c1', { messageState: 'loading' }), '+--'],
    ['list messages', list('chatsNBT/c1/messages'), '+--'],
    ['write a message', set('chatsNBT/c1/messages/m2'), '+--'],
    ['read a missing chat', read('chatsNBT/none'), '++-'],
    ['write into a missing chat', set('chatsNBT/none/messages/m'), '---'],
    ['create a chat', set('chatsNBT/new'), '---'],
    ['bring someone in', update('chatsNBT/c1', { userIds: [annId, benId] }), '---'],
    ['a chat of the other API', read('chatsDev/d1'), '-+-'],
    ['give feedback as Ann', add('userFeedback', { userId: annId }), '+--'],
    ['give feedback as nobody', add('userFeedback'), '---'],
    ['read feedback', read('userFeedback/f1'), '---'],
    ['overwrite feedback', set('userFeedback/f1'), '---'],
    ['list all short links', list('shortenedUrls'), '---'],
    ['find the link to a chat', findLink('c1'), '+--'],
    ['the same in the other API', findLink('d1'), '-+-'],
    ['write short links', set('shortenedUrls/u1'), '---'],
    ['read events', list('communityEvents'), '++-'],
    ['anything else', read('unheardOf/x'), '---'],
    ['a longer path', read(`${account}/more/x`), '---'],
    ['remote configuration', read('remoteConfig/values'), '---'],
  ];
  const results = await Promise.all(table.map(async ([name, result]) => [name, await result]));
  assert.deepEqual(
    results,
    table.map(([name, , expected]) => [name, expected]),
  );
});

test('queries on chats: only those that ask for the own id', async () => {
  const { where, or, and } = fb;
  const own = where('userIds', 'array-contains', annId);
  const open = where('completed', '==', false);
  const find = (...parts: unknown[]) => {
    const chats = fb.collection(ann.db, 'chatsNBT');
    return fb.outcome(
      fb.getDocs((fb.query as (...all: unknown[]) => typeof chats)(chats, ...parts)),
    );
  };
  const results = {
    own: await find(own, open),
    grouped: await find(and(own, or(open, where('completed', '==', true)))),
    everywhere: await find(or(and(own, open), own)),
    none: await find(open),
    somewhere: await find(or(own, open)),
    other: await find(where('userIds', 'array-contains', benId)),
    any: await find(where('userIds', 'array-contains-any', [annId, benId])),
  };
  assert.deepEqual(results, {
    own: 'done',
    grouped: 'done',
    everywhere: 'done',
    none: 'permission-denied',
    somewhere: 'permission-denied',
    other: 'permission-denied',
    any: 'permission-denied',
  });
  const count = fb.getCountFromServer(fb.collection(ben.db, 'chatsNBT'));
  assert.equal(await fb.outcome(count), 'permission-denied');
});

test('whoever watches a missing chat does not see it appear for somebody else', async () => {
  const seen: unknown[] = [];
  const ended = new Promise<string>((resolve) => {
    fb.onSnapshot(
      fb.doc(ben.db, 'chatsNBT/later'),
      (found) => {
        seen.push(found.data() ?? null);
        services.records.write({ set: 'chatsNBT/later', data: { userIds: [annId] } });
      },
      (error) => resolve(error.code),
    );
  });
  assert.equal(await ended, 'permission-denied');
  assert.deepEqual(seen, [null]);
});

test('files: pictures for learners, a transcript for its owner', async () => {
  async function statusFor(path: string): Promise<number[]> {
    const address = `http://localhost:${services.port}/v0/b/b/o/${encodeURIComponent(path)}`;
    const answers = everyone().map(async ({ auth }) => {
      const token = await auth.currentUser?.getIdToken();
      const headers = token ? { Authorization: `Firebase ${token}` } : undefined;
      return (await fetch(address, { headers })).status;
    });
    return Promise.all(answers);
  }
  assert.deepEqual(await statusFor('images/custom/scene.png'), [200, 200, 403]);
  assert.deepEqual(await statusFor(`transcripts/${annId}/talk.pdf`), [200, 403, 403]);
  assert.deepEqual(await statusFor('other/secret.txt'), [403, 403, 403]);
});

test('the backend hears of the writes of the app, by field, and of no others', async () => {
  const heard: [string, string[]][] = [];
  const stop = services.records.onAppWrite(({ path, fieldPaths }) => {
    heard.push([path, fieldPaths]);
    services.records.write({ update: 'chatsNBT/c1', data: { answered: true } });
  });
  const chat = fb.doc(ann.db, 'chatsNBT/c1');
  await fb.updateDoc(chat, { messageState: 'loading', 'numberOfMessages.u': fb.increment(1) });
  await fb.updateDoc(chat, { messageState: 'loading' });
  await fb.runTransaction(ann.db, async (transaction) => {
    await transaction.get(chat);
    transaction.update(chat, { lastSender: annId });
  });
  stop();
  assert.deepEqual(heard, [
    ['chatsNBT/c1', ['messageState', 'numberOfMessages.u']],
    ['chatsNBT/c1', ['messageState']],
    ['chatsNBT/c1', ['lastSender']],
  ]);
});

test('a deleted chat takes its messages along', async () => {
  await fb.deleteDoc(fb.doc(ann.db, 'chatsNBT/c1'));
  assert.deepEqual(services.records.below('chatsNBT/c1'), []);
});

test('an account that is gone writes nothing more, not even on an open connection', async () => {
  const skill = fb.doc(ben.db, `userProgress/${benId}/languages/deDE`);
  await fb.setDoc(skill, { a: 1 });
  services.accounts.remove(benId);
  assert.equal(await fb.outcome(fb.setDoc(skill, { a: 2 })), 'permission-denied');
});
