/*
 * Checks who may read, write, list, count and watch which documents and files, and how the server
 * treats the writes it lets through. One list of attempts runs against the local server and
 * against an emulator that loads firestore.rules, so both must give the same answers. The clients
 * and the local server are shared, and later tests use the chat that the run on the local rules
 * leaves behind. The order therefore matters: the last test removes an account that earlier ones
 * need.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { fileURLToPath } from 'node:url';
import type { Firestore } from 'firebase/firestore';
import { type Services, startServices } from '../src/server.ts';
import { emulatorArchive, startEmulator } from './support/emulator.ts';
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

/** A database with its access rules, as Ann, Ben and a stranger reach it. */
type Place = {
  /**
   * The expected strings follow this order, so "+--" means that Ann alone gets through.
   */
  everyone: [ann: Firestore, ben: Firestore, nobody: Firestore];
  /** Writes past the rules. */
  write(path: string, data: Record<string, unknown>): unknown;
  stop?(): unknown;
};

const file = { type: 'text/plain', content: Buffer.from('x') };

before(async () => {
  fb = await loadClient();
  services = await startServices({ dataFile: ':memory:' });
  const connect = (name: string) => fb.connect({ port: services.port, name });
  [ann, ben, nobody] = [connect('ann'), connect('ben'), connect('nobody')];
  // These uids come from the local server. The emulator gets the same ones as mock tokens, so
  // paths and expected results fit both places.
  annId = (await fb.signInAnonymously(ann.auth)).user.uid;
  benId = (await fb.signInAnonymously(ben.auth)).user.uid;
  // Put straight into the store, under the bucket `b` that the address in statusFor names too. The
  // last of the three must be refused to everyone although it exists.
  services.files.put('b', 'images/custom/scene.png', file);
  services.files.put('b', `transcripts/${annId}/talk.pdf`, file);
  services.files.put('b', 'other/secret.txt', file);
});

after(async () => {
  await closeClients(fb);
  await services.stop();
});

const localServices = async (): Promise<Place> => ({
  everyone: [ann.db, ben.db, nobody.db],
  write: (path, data) => services.records.write({ set: path, data }),
});

/** The rules that a Firebase project gets, in the hands of Google's emulator. */
async function firebaseProject(): Promise<Place> {
  const rules = fileURLToPath(new URL('../../firestore.rules', import.meta.url));
  const { port, stop } = await startEmulator(emulatorArchive ?? '', rules);
  const connect = (name: string, mockUserToken?: string | { sub: string }) => {
    const app = fb.app.initializeApp({ projectId: 'talvora-local' }, name);
    const db = fb.initializeFirestore(app, {});
    // Has to come before the first read or write on this database. A `sub` becomes the uid that
    // the rules see; without a token the requests count as signed out.
    fb.connectFirestoreEmulator(db, '127.0.0.1', port, { mockUserToken });
    return db;
  };
  // The emulator takes the token "owner" for an administrator and skips the rules, which `write`
  // relies on.
  const owner = connect('owner', 'owner');
  return {
    everyone: [
      connect('ann there', { sub: annId }),
      connect('ben there', { sub: benId }),
      connect('nobody there'),
    ],
    write: (path, data) => fb.setDoc(fb.doc(owner, path), data),
    stop,
  };
}

/** On a busy machine the client may take a slow answer for a lost connection. */
async function outcomeOf(attempt: () => Promise<unknown>, tries = 3): Promise<string> {
  const outcome = await fb.outcome(attempt());
  // The attempt is a function because a retry has to start it afresh. Two times "unavailable" and
  // then a success give "done"; a third "unavailable" is returned as it is.
  return outcome === 'unavailable' && tries > 1 ? outcomeOf(attempt, tries - 1) : outcome;
}

/** What each of the three gets: "+" done, "-" refused, else the code of the error. */
async function tryAll<User>(everyone: User[], attempt: (user: User) => Promise<unknown>) {
  const signs: Record<string, string> = { done: '+', 'permission-denied': '-' };
  const outcomes = [];
  // One after another, since the users act on the same document: when d1 is deleted, Ann must be
  // refused while it still exists, before Ben removes it.
  for (const user of everyone) outcomes.push(await outcomeOf(() => attempt(user)));
  // "done", "permission-denied" and "not-found" would become "+-not-found", so an unexpected error
  // cannot pass for a refusal.
  return outcomes.map((outcome) => signs[outcome] ?? outcome).join('');
}

/**
 * Fills the place past the rules, then lets the three users try each row. The chats must exist
 * first, because a missing one is judged differently: reading c1 gives "+--", reading
 * chatsNBT/none "++-".
 */
async function checkDocuments({ everyone, write }: Place) {
  const account = `userAccount/${annId}`;
  const progress = `userProgress/${annId}/languages/deDE/skills`;
  await write(account, { userId: annId });
  await write(`${progress}/s1`, { currentProgress: 0.5 });
  await write('chatsNBT/c1', { userIds: [annId], messageState: 'loaded' });
  await write('chatsNBT/c1/messages/m1', { from: annId });
  await write('chatsDev/d1', { userIds: [benId] });
  await write('chatsDev/d2', { userIds: [benId] });
  // The count under Ben's own id sets this chat apart from d1. With it, even Ben is refused the
  // deletion.
  await write('chatsDev/d3', { userIds: [benId], numberOfMessages: { [benId]: 1 } });
  await write('shortenedUrls/u1', { shortUrl: 'x' });
  await write('communityEvents/e1', { valid: true });
  await write('userFeedback/f1', { like: 'all' });
  await write('unheardOf/x', { a: 1 });

  type Attempt = (db: Firestore) => Promise<unknown>;
  const read = (path: string): Attempt => {
    return (db) => fb.getDoc(fb.doc(db, path));
  };
  const list = (path: string): Attempt => {
    return (db) => fb.getDocs(fb.collection(db, path));
  };
  const update = (path: string, data: object): Attempt => {
    return (db) => fb.updateDoc(fb.doc(db, path), data);
  };
  const set = (path: string, data: object = { a: 1 }): Attempt => {
    return (db) => fb.setDoc(fb.doc(db, path), data);
  };
  const remove = (path: string): Attempt => {
    return (db) => fb.deleteDoc(fb.doc(db, path));
  };
  // The one short link stored above has no linkData, so a permitted search comes back empty. What
  // counts is whether the query may be asked, and that depends on whose chat the id names.
  const findLink = (chatId: string): Attempt => {
    const ofChat = fb.where('linkData.conversationId', '==', chatId);
    return (db) => fb.getDocs(fb.query(fb.collection(db, 'shortenedUrls'), ofChat));
  };

  // Rows build on earlier ones. Ben deletes d1, so the next two rows meet a missing chat, and the
  // link search further down uses d2. Ann creates f2 before anyone tries to take it over; f1 was
  // stored without a userId and stays closed to her too.
  const table: [string, Attempt, string][] = [
    ['read settings', read('settings/legalTimestamps'), '+++'],
    ['list settings', list('settings'), '+++'],
    ['write settings', set('settings/legalTimestamps'), '---'],
    ['read the account', read(account), '+--'],
    ['write the account', update(account, { goal: 'casual' }), '+--'],
    ['list accounts', list('userAccount'), '---'],
    ['list skills', list(progress), '+--'],
    ['write a skill', set(`${progress}/s2`), '+--'],
    ['read a chat', read('chatsNBT/c1'), '+--'],
    ['hand over a turn', update('chatsNBT/c1', { messageState: 'loaded' }), '+--'],
    ['list messages', list('chatsNBT/c1/messages'), '+--'],
    ['write a message', set('chatsNBT/c1/messages/m2'), '+--'],
    ['read a missing chat', read('chatsNBT/none'), '++-'],
    ['write into a missing chat', set('chatsNBT/none/messages/m'), '---'],
    ['create a chat', set('chatsNBT/new'), '---'],
    ['create an own chat', set('chatsNBT/new', { userIds: [annId] }), '---'],
    ['bring someone in', update('chatsNBT/c1', { userIds: [annId, benId] }), '---'],
    ['a chat of the other API', read('chatsDev/d1'), '-+-'],
    ['delete a chat', remove('chatsDev/d1'), '-+-'],
    ['delete it once more', remove('chatsDev/d1'), '++-'],
    ['the same with what lay in it', remove('chatsDev/d1/messages/m1'), '++-'],
    ['delete a chat after talking in it', remove('chatsDev/d3'), '---'],
    ['give feedback as Ann', set('userFeedback/f2', { userId: annId }), '+--'],
    ['the same once more', set('userFeedback/f2', { userId: annId }), '+--'],
    ['take over her feedback', set('userFeedback/f2', { userId: benId }), '---'],
    ['give feedback as nobody', set('userFeedback/f3'), '---'],
    ['read feedback', read('userFeedback/f2'), '---'],
    ['overwrite feedback', set('userFeedback/f1', { userId: annId }), '---'],
    ['delete feedback', remove('userFeedback/f2'), '---'],
    ['list all short links', list('shortenedUrls'), '---'],
    ['find the link to a chat', findLink('c1'), '+--'],
    ['the same in the other API', findLink('d2'), '-+-'],
    ['write short links', set('shortenedUrls/u1'), '---'],
    ['read events', list('communityEvents'), '++-'],
    ['anything else', read('unheardOf/x'), '---'],
    ['a longer path', read(`${account}/more/x`), '---'],
    ['remote configuration', read('remoteConfig/values'), '---'],
  ];
  const results = [];
  for (const [name, attempt] of table) results.push([name, await tryAll(everyone, attempt)]);
  assert.deepEqual(
    results,
    table.map(([name, , expected]) => [name, expected]),
  );
}

/** Only those that ask for the own id. */
async function checkQueriesOnChats({ everyone: [annsDb, bensDb] }: Place) {
  const { where, or, and } = fb;
  const own = where('userIds', 'array-contains', annId);
  const open = where('completed', '==', false);
  const find = (...parts: unknown[]) => {
    const chats = fb.collection(annsDb, 'chatsNBT');
    return fb.outcome(
      fb.getDocs((fb.query as (...all: unknown[]) => typeof chats)(chats, ...parts)),
    );
  };
  // A query passes if each branch of it is bound to Ann's id. In `everywhere` both sides of the
  // `or` contain `own`; in `somewhere` the side `open` could match chats of others, so the whole
  // query is refused. `any` fails because it would find Ben's chats as well.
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
  const count = () => fb.getCountFromServer(fb.collection(bensDb, 'chatsNBT'));
  assert.equal(await outcomeOf(count), 'permission-denied');
}

/** Whoever watches a missing chat does not see it appear for somebody else. */
async function checkMissingChat({ everyone: [, bensDb], write }: Place) {
  const seen: unknown[] = [];
  // Resolves from the error callback alone, so the check waits until the listener has been cut
  // off.
  const ended = new Promise<string>((resolve) => {
    fb.onSnapshot(
      fb.doc(bensDb, 'chatsNBT/later'),
      (found) => {
        seen.push(found.data() ?? null);
        // Written from inside the callback, so the chat appears after Ben has seen that it is
        // missing. A second snapshot would put Ann's data into `seen` and fail the comparison.
        write('chatsNBT/later', { userIds: [annId] });
      },
      (error) => resolve(error.code),
    );
  });
  assert.equal(await ended, 'permission-denied');
  assert.deepEqual(seen, [null]);
}

const rules = { 'the local rules': localServices, 'firestore.rules': firebaseProject };
for (const [name, start] of Object.entries(rules)) {
  const skip = start === firebaseProject && !emulatorArchive && 'There is no Firestore emulator.';
  test(`documents by ${name}: who may read, write, list and watch which`, { skip }, async (t) => {
    const place = await start();
    // Registered before the checks, so that the emulator is stopped even when one of them fails.
    t.after(() => place.stop?.());
    await checkDocuments(place);
    await checkQueriesOnChats(place);
    await checkMissingChat(place);
  });
}

test('files: pictures for learners, a transcript for its owner', async () => {
  async function statusFor(path: string): Promise<number[]> {
    const address = `http://localhost:${services.port}/v0/b/b/o/${encodeURIComponent(path)}`;
    const answers = [ann, ben, nobody].map(async ({ auth }) => {
      const token = await auth.currentUser?.getIdToken();
      // The stranger has no current user, so the token is undefined and the request goes out
      // without the header.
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
    // If this write were reported too, `heard` would hold extra entries and the listener would set
    // itself off again and again.
    services.records.write({ update: 'chatsNBT/c1', data: { answered: true } });
  });
  const chat = fb.doc(ann.db, 'chatsNBT/c1');
  await fb.updateDoc(chat, { messageState: 'loading', 'numberOfMessages.u': fb.increment(1) });
  // The value is the same as before, yet the write must be heard. The increment above is reported
  // under its dotted path, not as the whole map.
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
  // The messages m1 and m2 are left from the table of attempts, and `below` must find neither.
  await fb.deleteDoc(fb.doc(ann.db, 'chatsNBT/c1'));
  assert.deepEqual(services.records.below('chatsNBT/c1'), []);
});

test('an account that is gone writes nothing more, not even on an open connection', async () => {
  const skill = fb.doc(ben.db, `userProgress/${benId}/languages/deDE`);
  // Succeeds and leaves the connection open with Ben signed in; the second write follows once the
  // account is gone.
  await fb.setDoc(skill, { a: 1 });
  services.accounts.remove(benId);
  assert.equal(await fb.outcome(fb.setDoc(skill, { a: 2 })), 'permission-denied');
});
