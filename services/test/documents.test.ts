/*
 * Checks that the Firestore client library works with the project's own server: documents,
 * batches, queries, listeners, refusals, a kept cache and lost connections. Most steps run inside
 * browser pages through `window.fb` and `window.client`, hand back plain values, and are compared
 * here in Node. Two pages, `a` and `b`, are shared by the earlier tests; those that need other
 * settings, intercepted requests or several tabs open a page and close its context at the end. The
 * store is shared as well, so the tests keep out of each other's way by using different paths.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Page } from '@playwright/test';
import { type Services, startServices } from '../src/server.ts';
import { logged, openBrowser, type TestBrowser } from './support/browser.ts';
import { closeClients, loadClient } from './support/nodeClient.ts';
import { openRules } from './support/openRules.ts';

let browser: TestBrowser;
let services: Services;
let a: Page;
let b: Page;

before(async () => {
  browser = await openBrowser();
  // Requests carry the full resource name, so the collection is looked for after `/documents/`.
  const isSecret = (name: string): boolean => name.includes('/documents/secret');
  // The open rules are spread first, so that the two functions below replace theirs. Listing and
  // changing are refused under `secret`; everything else stays as it was.
  const rules = {
    ...openRules,
    list: (_uid: string | null, name: string) => !isSecret(name),
    change: (_uid: string | null, { name }: { name: string }) => !isSecret(name),
  };
  services = await startServices({ dataFile: ':memory:', rules });
  a = await browser.open(services.port);
  b = await browser.open(services.port);
});

after(async () => {
  await browser.close();
  await services.stop();
});

test('set, add, get, replace, delete', async () => {
  const result = await a.evaluate(async () => {
    const { doc, collection, setDoc, addDoc, getDoc, deleteDoc, Timestamp } = window.fb;
    const { db } = window.client;
    const ref = doc(db, 'users/u1');
    const data = {
      text: 'Grüße 😀',
      int: 5,
      real: 1.5,
      yes: true,
      none: null,
      list: [1, 'a', { b: 2 }],
      map: { 'x-y': 1 },
    };
    await setDoc(ref, { ...data, time: Timestamp.fromMillis(1234567890123) });
    const first = await getDoc(ref);
    // The id is made by the library and has 20 characters, which is checked below.
    const added = await addDoc(collection(db, 'users'), { n: 1 });
    const second = await getDoc(added);
    // Without a merge option `setDoc` replaces the whole document, so `only` is the single field
    // left.
    await setDoc(ref, { only: 1 });
    const replaced = (await getDoc(ref)).data();
    await deleteDoc(ref);
    // A Timestamp would not survive the way out of the page as such, so it is split off and
    // returned in milliseconds.
    const { time, ...rest } = first.data() ?? {};
    // The sorted list of keys makes both texts name the fields in the same order, whatever order
    // the server returned them in.
    return {
      isSame: JSON.stringify(rest, Object.keys(data).sort()),
      expected: JSON.stringify(data, Object.keys(data).sort()),
      ms: time.toMillis(),
      fromCache: first.metadata.fromCache,
      idLength: second.id.length,
      added: second.data(),
      replaced,
      exists: (await getDoc(ref)).exists(),
    };
  });
  const { isSame, expected, ...rest } = result;
  assert.equal(isSame, expected);
  assert.deepEqual(rest, {
    ms: 1234567890123,
    fromCache: false,
    idLength: 20,
    added: { n: 1 },
    replaced: { only: 1 },
    exists: false,
  });
});

test('update: dotted keys, map replaced, increment, server time, missing document', async () => {
  const result = await a.evaluate(async () => {
    const { doc, setDoc, updateDoc, getDoc, FieldPath, outcome } = window.fb;
    const { increment, serverTimestamp, deleteField, arrayUnion } = window.fb;
    const ref = doc(window.client.db, 'users/u2');
    await setDoc(ref, {
      content: { textLearn: 'a', other: 1 },
      streak: { days: 1, old: true },
      n: 1,
      gone: 1,
      tags: ['x'],
    });
    // A dotted key changes one nested field, so `content.other` stays, while the plain key
    // `streak` replaces the whole map and `old` is lost. The increment gives 1 - 3 = -2; on the
    // field that does not exist yet it starts from 0 and creates the map around it. The union adds
    // only y, as x is there already.
    await updateDoc(ref, {
      'content.textLearn': 'b',
      streak: { days: 2 },
      n: increment(-3),
      'numberOfMessages.u-1': increment(1),
      seen: serverTimestamp(),
      gone: deleteField(),
      tags: arrayUnion('x', 'y'),
    });
    // A FieldPath takes each name literally, so the dot in `odd.name` does not split it and the
    // backquotes belong to the key.
    await updateDoc(ref, new FieldPath('odd.name', '`q`'), 7);
    const missing = await outcome(updateDoc(doc(window.client.db, 'users/none'), { a: 1 }));
    const { seen, ...rest } = (await getDoc(ref)).data() ?? {};
    return { rest, age: Date.now() - seen.toMillis(), missing };
  });
  assert.deepEqual(result.rest, {
    content: { textLearn: 'b', other: 1 },
    streak: { days: 2 },
    n: -2,
    numberOfMessages: { 'u-1': 1 },
    tags: ['x', 'y'],
    'odd.name': { '`q`': 7 },
  });
  // The time is set by the server, so it must lie shortly before the page's own clock reading.
  assert.ok(result.age >= 0 && result.age < 5000, `server time is off by ${result.age} ms`);
  assert.equal(result.missing, 'not-found');
});

test('batch: all or nothing; writes that nobody waits for keep their order', async () => {
  const result = await a.evaluate(async () => {
    const { doc, setDoc, updateDoc, getDoc, writeBatch, increment, runTransaction } = window.fb;
    const { db } = window.client;
    const [x, y] = [doc(db, 'batch/x'), doc(db, 'batch/y')];
    await setDoc(x, { n: 1 });
    // The first update alone would succeed. The second, to a missing document, fails the whole
    // batch, so x must still hold 1.
    const bad = writeBatch(db);
    bad.update(x, { n: 2 });
    bad.update(doc(db, 'batch/none'), { n: 2 });
    const failure = await window.fb.outcome(bad.commit());
    const kept = (await getDoc(x)).data();
    const good = writeBatch(db);
    good.update(x, { n: 3 });
    good.set(y, { n: 4 });
    // Deleting a document that does not exist is no error, unlike updating one, and does not stop
    // the batch.
    good.delete(doc(db, 'batch/none'));
    await good.commit();
    const both = [(await getDoc(x)).data(), (await getDoc(y)).data()];
    const z = doc(db, 'batch/z');
    // The first two writes are not awaited. Waiting for the third is enough if they arrive in
    // order: 1, then 2, then `m` is added.
    void setDoc(z, { n: 1 });
    void updateDoc(z, { n: increment(1) });
    await updateDoc(z, { m: 1 });
    const ordered = (await getDoc(z)).data();
    await runTransaction(db, async (transaction) => {
      // The new value depends on the one read in the same transaction: 2 becomes 20.
      const n = (await transaction.get(z)).data()?.n;
      transaction.update(z, { n: n * 10 });
    });
    return { failure, kept, both, ordered, transaction: (await getDoc(z)).data() };
  });
  assert.deepEqual(result, {
    failure: 'not-found',
    kept: { n: 1 },
    both: [{ n: 3 }, { n: 4 }],
    ordered: { n: 2, m: 1 },
    transaction: { n: 20, m: 1 },
  });
});

test('queries: operators, groups, order, paging, limit, count', async () => {
  const result = await a.evaluate(async (port) => {
    const { doc, collection, writeBatch, query, where, and, or, orderBy, limit } = window.fb;
    const { startAt, startAfter, endAt, endBefore, limitToLast, getDocs, lite } = window.fb;
    const { db } = window.client;
    const kinds = ['custom', 'personalized', 'placement'];
    const batch = writeBatch(db);
    // The kinds repeat every three, so 0, 3, 6, 9 are custom, 1, 4, 7 personalized and 2, 5, 8
    // placement. Even numbers are done, the tags repeat every four, and only c5 has the field
    // `extra`.
    for (let i = 0; i < 10; i++) {
      batch.set(doc(db, `chats/c${i}`), {
        n: i,
        kind: kinds[i % 3],
        done: i % 2 === 0,
        tags: [`t${i % 4}`],
        link: { id: `l${i}` },
        at: window.fb.Timestamp.fromMillis(i * 1000),
        ...(i === 5 && { extra: 1 }),
      });
    }
    await batch.commit();
    const chats = collection(db, 'chats');
    // The cast lets conditions, orders and limits be passed as one mixed list, which the declared
    // signatures of `query` do not accept.
    const find = query as (...parts: unknown[]) => ReturnType<typeof query>;
    // Joins the digits of the ids in the order of the result, so c0, c3, c6, c9 read "0369" and a
    // wrong order shows as well as a wrong set.
    const ids = async (...parts: unknown[]) =>
      (await getDocs(find(chats, ...parts))).docs.map((found) => found.id.slice(1)).join('');
    const done = where('done', '==', true);
    const page1 = await getDocs(query(chats, orderBy('at', 'desc'), limit(4)));
    // The lite library gets an app of its own with another project id. Its `chats` collection is
    // therefore a separate one, with a single document, and does not disturb the ten above.
    const liteDb = lite.getFirestore(window.fb.app.initializeApp({ projectId: 'x' }, 'lite'));
    lite.connectFirestoreEmulator(liteDb, 'localhost', port);
    await lite.setDoc(lite.doc(liteDb, 'chats/lite'), { n: 1 });
    // The group joins the custom chats 0, 3, 6, 9 with the finished personalized chat 4 and the
    // finished placements 2 and 8. Ordering by `extra` leaves out the documents that lack the
    // field. The second page starts after the last document of the first, not after a number.
    return {
      all: (await getDocs(chats)).size,
      '==': await ids(where('kind', '==', 'custom')),
      '== and ==': await ids(where('kind', '==', 'custom'), done),
      '<': await ids(where('n', '<', 2)),
      '<=': await ids(where('n', '<=', 2)),
      '>': await ids(where('n', '>', 7)),
      '>=': await ids(where('n', '>=', 7)),
      in: await ids(where('n', 'in', [1, 4, 77])),
      'array-contains': await ids(where('tags', 'array-contains', 't3')),
      path: await ids(where('link.id', '==', 'l6')),
      date: await ids(where('at', '>=', new Date(8000))),
      group: await ids(
        or(
          where('kind', '==', 'custom'),
          and(where('kind', '==', 'personalized'), done),
          and(where('kind', '==', 'placement'), done),
        ),
      ),
      'missing field': await ids(orderBy('extra')),
      'first page': page1.docs.map((found) => found.id.slice(1)).join(''),
      'second page': await ids(orderBy('at', 'desc'), startAfter(page1.docs.at(-1)), limit(4)),
      last: await ids(orderBy('n'), limitToLast(2)),
      'from to': await ids(orderBy('n'), startAt(3), endAt(5)),
      between: await ids(orderBy('n'), startAfter(3), endBefore(5)),
      count: (await window.fb.getCountFromServer(query(chats, where('n', '>', 3)))).data().count,
      lite: (await lite.getDocs(lite.collection(liteDb, 'chats'))).size,
    };
  }, services.port);
  // `startAt` and `endAt` include their bounds and give 345; `startAfter` and `endBefore` exclude
  // them and leave 4. `limitToLast` takes the end of the list but keeps its ascending order. Above
  // 3 lie 4 to 9, hence the count of 6.
  assert.deepEqual(result, {
    all: 10,
    '==': '0369',
    '== and ==': '06',
    '<': '01',
    '<=': '012',
    '>': '89',
    '>=': '789',
    in: '14',
    'array-contains': '37',
    path: '6',
    date: '89',
    group: '0234689',
    'missing field': '5',
    'first page': '9876',
    'second page': '5432',
    last: '89',
    'from to': '345',
    between: '4',
    count: 6,
    lite: 1,
  });
});

test('two browsers: one writes, the other sees document and query change', async () => {
  await b.evaluate(() => {
    const { doc, collection, query, where, orderBy, limit, onSnapshot } = window.fb;
    const { db } = window.client;
    window.log = [];
    onSnapshot(doc(db, 'live/d1'), (found) => {
      window.log.push(['doc', found.exists(), found.data()?.n ?? null]);
    });
    // Only the two highest positive numbers are in view, so one write can push a document out or
    // let another move up.
    const top = query(collection(db, 'live'), where('n', '>', 0), orderBy('n', 'desc'), limit(2));
    onSnapshot(top, (found) => {
      const changes = found.docChanges().map((change) => `${change.type} ${change.doc.id}`);
      window.log.push(['query', changes.join(', '), found.docs.map(({ id }) => id).join(' ')]);
    });
  });
  // Page `a` writes and page `b` listens, so what `b` logs has come through the server. A null
  // stands for deletion.
  const write = (id: string, n: number | null) =>
    a.evaluate(
      async ([to, value]) => {
        const ref = window.fb.doc(window.client.db, `live/${to}`);
        await (value === null ? window.fb.deleteDoc(ref) : window.fb.setDoc(ref, { n: value }));
      },
      [id, n] as const,
    );
  // Each step gives the document, its new value and the entries expected in the log. With d3 at 3
  // the lowest, d1, drops out; deleting d3 brings it back; at -1 it no longer fits the condition.
  // The document listener follows d1 alone, so it speaks up in the first and last step.
  const steps: [string, number | null, unknown[]][] = [
    [
      'd1',
      1,
      [
        ['doc', true, 1],
        ['query', 'added d1', 'd1'],
      ],
    ],
    ['d2', 2, [['query', 'added d2', 'd2 d1']]],
    ['d3', 3, [['query', 'removed d1, added d3', 'd3 d2']]], // the query shows two
    ['d3', null, [['query', 'removed d3, added d1', 'd2 d1']]],
    [
      'd1',
      -1,
      [
        ['doc', true, -1],
        ['query', 'removed d1', 'd2'],
      ],
    ], // no longer matches
  ];
  // Both listeners first report the state they find. These two entries are awaited and skipped
  // before anything is written.
  let seen = (await logged(b, 2)).length;
  for (const [id, n, expected] of steps) {
    await write(id, n);
    const log = await logged(b, seen + expected.length);
    // Which of the two listeners reports first is not fixed, so the new entries are sorted; "doc"
    // comes before "query", as in the expected lists.
    assert.deepEqual(log.slice(seen).sort(), expected);
    seen = log.length;
  }
});

test('own writes show at once as pending, then confirmed, also when nothing changes', async () => {
  const log = await a.evaluate(async () => {
    const { doc, setDoc, onSnapshot, serverTimestamp } = window.fb;
    const ref = doc(window.client.db, 'live/own');
    const seen: unknown[] = [];
    const pause = () => new Promise((resolve) => setTimeout(resolve, 100));
    // Without this option a confirmation that changes no data would not reach the listener, and
    // the third entry of a write's sequence could not be told from silence.
    onSnapshot(ref, { includeMetadataChanges: true }, (found) => {
      const { n = null, at } = found.data() ?? {};
      seen.push([n, at ? 'time' : null, found.metadata.hasPendingWrites]);
    });
    // The first snapshot has to be in before writing starts, otherwise the entry for the missing
    // document might not appear.
    while (seen.length === 0) await pause();
    // The second write repeats the first, so nothing but the pending mark changes.
    for (const data of [{ n: 1 }, { n: 1 }, { n: 2, at: serverTimestamp() }]) {
      await setDoc(ref, data);
      await pause();
    }
    return seen;
  });
  // One entry for the missing document, then two for each of the three writes. The server time
  // reads as null while its write is pending and gets a value with the confirmation.
  assert.deepEqual(log, [
    [null, null, false],
    [1, null, true],
    [1, null, false],
    [1, null, true],
    [1, null, false],
    [2, null, true],
    [2, 'time', false],
  ]);
});

test('a refusal reaches the caller and the listener, and later writes go on', async () => {
  const result = await a.evaluate(async () => {
    const { doc, collection, setDoc, getDoc, onSnapshot, outcome } = window.fb;
    const { db } = window.client;
    const write = await outcome(setDoc(doc(db, 'secret/x'), { a: 1 }));
    // Whichever callback comes first settles the promise, so data arriving in spite of the rule
    // would be returned as "data".
    const listen = await new Promise((resolve) => {
      onSnapshot(
        collection(db, 'secret'),
        () => resolve('data'),
        (error) => resolve(error.code),
      );
    });
    // Two million characters exceed the limit of 1 MiB for one document.
    const tooLarge = await outcome(setDoc(doc(db, 'open/large'), { a: 'x'.repeat(2_000_000) }));
    // Writes wait in one queue; this one shows that the two refused ones before it do not block
    // it.
    await setDoc(doc(db, 'open/x'), { a: 1 });
    return [write, listen, tooLarge, (await getDoc(doc(db, 'open/x'))).data()];
  });
  assert.deepEqual(result, [
    'permission-denied',
    'permission-denied',
    'invalid-argument',
    { a: 1 },
  ]);
});

test('long polling, as on phones, works as well', async () => {
  const page = await browser.open(services.port, { experimentalForceLongPolling: true });
  await page.evaluate(async () => {
    const { doc, setDoc, onSnapshot } = window.fb;
    const ref = doc(window.client.db, 'poll/x');
    onSnapshot(ref, (found) => void window.log.push(found.data()?.n ?? null));
    for (let n = 1; n <= 3; n++) await setDoc(ref, { n });
  });
  // Just the final value is awaited, because it is not fixed which values in between the listener
  // gets to see.
  await page.waitForFunction(() => window.log.at(-1) === 3);
  await page.context().close();
});

test('a lost answer to a write: sent again, applied once', async () => {
  const page = await browser.open(services.port);
  await page.evaluate(() => window.fb.setDoc(window.fb.doc(window.client.db, 'once/x'), { n: 0 }));
  let lost = 0;
  // The pattern matches requests that already carry a session id, so the opening of the channel is
  // not disturbed.
  await page.route(/Write\/channel.*SID=/, async (route) => {
    if (route.request().method() !== 'POST' || lost > 0) return route.continue();
    lost++;
    // The request does reach the server and is carried out; aborting afterwards hides the answer
    // from the page, which has to send the write again.
    await route.fetch();
    return route.abort();
  });
  const n = await page.evaluate(async () => {
    const { doc, updateDoc, getDoc, increment } = window.fb;
    const ref = doc(window.client.db, 'once/x');
    await updateDoc(ref, { n: increment(1) });
    await updateDoc(ref, { n: increment(1) });
    return (await getDoc(ref)).data()?.n;
  });
  // One answer was really lost, and 0 + 1 + 1 is 2. Had the repeated write been applied a second
  // time, the value would be 3.
  assert.deepEqual([lost, n], [1, 2]);
  await page.context().close();
});

test('a long-lived listener receives many megabytes in order', async () => {
  const page = await browser.open(services.port);
  await page.evaluate(() => {
    const ref = window.fb.doc(window.client.db, 'big/x');
    window.fb.onSnapshot(ref, (found) => void window.log.push(found.data()?.n ?? 0));
  });
  // The listener must be running before the writes begin; its first entry is 0 for the missing
  // document.
  await logged(page, 1);
  for (let n = 1; n <= 100; n++) {
    // The letter takes two bytes in UTF-8, so one document has about 200 kB and the hundred
    // together about 20 MB.
    services.records.write({ set: 'big/x', data: { n, text: 'é'.repeat(100_000) } });
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  await page.waitForFunction(() => window.log.at(-1) === 100, null, { timeout: 10_000 });
  const seen = await page.evaluate(() => window.log as number[]);
  // Values may be skipped when they follow each other quickly, but none may arrive after a later
  // one.
  assert.deepEqual(
    seen,
    [...seen].sort((x, y) => x - y),
  );
  await page.context().close();
});

test('a kept cache: a reloaded page drops what was deleted meanwhile', async () => {
  const page = await browser.open();
  // Called once before and once after the reload, as the reload discards the page's client and
  // listener and leaves just the stored cache.
  const open = () =>
    page.evaluate((port) => {
      const { persistentLocalCache, persistentMultipleTabManager, collection } = window.fb;
      const localCache = persistentLocalCache({ tabManager: persistentMultipleTabManager() });
      window.client = window.fb.connect({ port, settings: { localCache } });
      const kept = collection(window.client.db, 'kept');
      window.fb.onSnapshot(kept, { includeMetadataChanges: true }, (found) => {
        // Snapshots from the cache may still show the deleted document, so only those confirmed by
        // the server are logged.
        if (found.metadata.fromCache) return;
        window.log.push(found.docs.map((document) => document.id).join(' '));
      });
    }, services.port);
  services.records.write({ set: 'kept/a', data: {} }, { set: 'kept/b', data: {} });
  await open();
  assert.deepEqual(await logged(page, 1), ['a b']);
  await page.reload();
  // Changed while the page has no listener: the cache still holds a and b, and the server must
  // make it drop a and take in c.
  services.records.write({ remove: 'kept/a' }, { set: 'kept/c', data: {} });
  await open();
  assert.equal((await logged(page, 1)).at(-1), 'b c');
  await page.context().close();
});

test('seven tabs of one browser, each on a host name of its own', async () => {
  const first = await browser.open();
  const tabs = [first];
  while (tabs.length < 7) {
    // Opened in the same context, so the seven are tabs of one browser and not separate profiles.
    const tab = await first.context().newPage();
    await tab.goto(first.url());
    tabs.push(tab);
  }
  for (const [n, tab] of tabs.entries()) {
    await tab.evaluate(
      async ([port, value]) => {
        const { doc, setDoc, onSnapshot } = window.fb;
        // Browsers allow about six HTTP/1.1 connections per host, and a listening tab keeps one
        // busy. With seven tabs on one name the last could wait forever, so each gets its own name
        // under localhost.
        const { db } = window.fb.connect({ port, host: `tab${value}.localhost` });
        onSnapshot(doc(db, 'tabs/x'), (found) => void window.log.push(found.data()?.n));
        await setDoc(doc(db, 'tabs/x'), { n: value });
      },
      [services.port, n] as const,
    );
  }
  // The tabs write 0 to 6 one after the other, so each of them, the first included, must end up
  // seeing 6.
  for (const tab of tabs) await tab.waitForFunction(() => window.log.at(-1) === 6);
  await first.context().close();
});

test('the library works in plain Node', async () => {
  const fb = await loadClient();
  const { db } = fb.connect({ port: services.port });
  const ref = fb.doc(db, 'node/b');
  const seen: unknown[] = [];
  // `void` drops the result of `push`, so the listener returns nothing.
  const stop = fb.onSnapshot(ref, (found) => void seen.push(found.data()?.n ?? null));
  for (const n of [1, 2, 3]) await fb.setDoc(ref, { n });
  await fb.runTransaction(db, async (transaction) => {
    // The awaited writes leave 3, which the transaction turns into 30 for both the direct read and
    // the listener.
    const n = (await transaction.get(ref)).data()?.n;
    transaction.update(ref, { n: n * 10 });
  });
  assert.equal((await fb.getCountFromServer(fb.collection(db, 'node'))).data().count, 1);
  assert.equal((await fb.getDoc(ref)).data()?.n, 30);
  assert.equal(seen.at(-1), 30);
  // The listener ends before the client is closed, so neither keeps the Node process running.
  stop();
  await closeClients(fb);
});
