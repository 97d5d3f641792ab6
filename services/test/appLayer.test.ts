/*
 * Calls the app's platform and learning functions in a browser page, against services started
 * locally, and compares what comes back with fixed results. One browser, one set of in-memory
 * services and one bundled script are made before the tests and shared by them. A test opens a
 * page and hands page.evaluate a function, which runs inside that page and reaches the app through
 * window.layer. Such a function sees none of the Node variables around it: values go in as an
 * argument, and plain data comes back to be asserted in Node. The tests for documents, progress
 * and listeners keep their records under the uid they signed in with.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Page } from '@playwright/test';
import { makeTestIdToken } from '../src/auth/tokens.ts';
import { type Services, startServices } from '../src/server.ts';
import { bundleApp, loadApp } from './support/appPage.ts';
import { openBrowser, type TestBrowser } from './support/browser.ts';

type Handles = typeof import('@/core/platform/cloud/app.ts');
/**
 * Joins the exports of several app modules with the handles made from them. The imports stand in
 * type positions, so they are erased and Node never loads app code through them; the code that
 * runs is the bundled script in the page.
 */
type Layer = typeof import('@/core/platform/cloud/auth.ts') &
  typeof import('@/core/platform/cloud/database.ts') &
  typeof import('@/core/platform/cloud/files.ts') &
  typeof import('@/learning/achievements.ts') &
  typeof import('@/learning/skillProgress.ts') & {
    db: ReturnType<Handles['platformDB']>;
    authFB: typeof import('@/core/backend/project.ts').authFB;
    storageDict: Record<string, ReturnType<Handles['platformStorage']>>;
    googleAuthProvider: ReturnType<Handles['platformGoogeAuthProvider']>;
    emailAuthProvider: ReturnType<Handles['platformEmailAuthProvider']>;
  };

declare global {
  interface Window {
    /**
     * This only tells the type checker about the global. The script that loadApp puts into the
     * page has to set it before a test reads it.
     */
    layer: Layer;
  }
}

let browser: TestBrowser;
let services: Services;
let script: string;

/**
 * Needs the before hook to have finished, because it reads all three shared variables.
 */
const openApp = async (): Promise<Page> => loadApp(await browser.open(), services, script);

before(async () => {
  // The three slow starts run side by side, and the variables are assigned only when all have
  // succeeded, in the order of the array.
  [browser, services, script] = await Promise.all([
    openBrowser(),
    startServices({ dataFile: ':memory:' }),
    bundleApp('appLayer.js'),
  ]);
});

after(async () => {
  // The browser goes first, so no open page is left talking to services that have stopped.
  await browser.close();
  await services.stop();
});

test('sign-in: results, failures by the codes that the app knows, and a reload', async () => {
  const page = await openApp();
  const google = makeTestIdToken({ sub: 'g1', email: 'bo@example.com' });
  // The token is made in Node and passed as an argument, since a closure over `google` would not
  // exist in the page.
  const result = await page.evaluate(async (idToken) => {
    const app = window.layer;
    const { authFB, emailAuthProvider, googleAuthProvider } = app;
    // Turns a call into a string, 'done' or the error's code, so that an expected failure neither
    // ends the function nor has to cross from the page to Node as an error object.
    const codeOf = (call: Promise<unknown>) =>
      call.then(
        () => 'done',
        (error) => error.code,
      );
    // `as const` makes this a tuple of two, which lets it be spread into functions that take
    // exactly an address and a password.
    const ann = ['ann@example.com', 'secret1'] as const;

    const guest = await app.platformSignInAnonymously(authFB);
    // Linking gives the guest an address and a password without making a new user: keepsId below
    // compares the uid before linking, after it, and after a later password sign-in.
    const linked = await app.platformLinkWithCredential(
      guest.user,
      emailAuthProvider.credential(...ann),
    );
    // This user already has a password, so linking a second address is expected to fail with
    // 'auth/unknown'.
    const again = emailAuthProvider.credential('other@example.com', 'secret1');
    // The awaits in this literal run from top to bottom, one at a time. All of them rely on the
    // link above having stored Ann's password.
    const codes = {
      linkedTwice: await codeOf(app.platformLinkWithCredential(linked.user, again)),
      reauthWrong: await codeOf(
        app.platformReauthWithCredentials(
          linked.user,
          emailAuthProvider.credential(ann[0], 'wrong12'),
        ),
      ),
      reauth: await codeOf(
        app.platformReauthWithCredentials(linked.user, emailAuthProvider.credential(...ann)),
      ),
      emailInUse: await codeOf(app.platformCreateUserWithEmailAndPassword(authFB, ...ann)),
      wrongPassword: await codeOf(
        app.platformSignInWithEmailAndPassword(authFB, ann[0], 'wrong12'),
      ),
      unknown: await codeOf(
        app.platformSignInWithEmailAndPassword(authFB, 'no@example.com', 'secret1'),
      ),
    };
    const credential = googleAuthProvider.credential(idToken);
    // The same credential is used twice: the first sign-in creates the user (isNewUser true), the
    // second finds it (false).
    const first = await app.platformSignInWithCredential(authFB, credential);
    const second = await app.platformSignInWithCredential(authFB, credential);
    const guest2 = await app.platformSignInAnonymously(authFB);
    // The Google identity now belongs to the user created above, so a different guest cannot take
    // it over.
    const inUse = await codeOf(app.platformLinkWithCredential(guest2.user, credential));
    // Ann has to be the last to sign in. The check after the reload expects her to be the current
    // user.
    const ofAnn = await app.platformSignInWithEmailAndPassword(authFB, ...ann);
    await app.platformUpdateProfile(ofAnn.user, { displayName: 'Ann' });
    return {
      isNew: [guest, first, second, ofAnn].map((one) => one.additionalUserInfo.isNewUser),
      keepsId: guest.user.uid === linked.user.uid && guest.user.uid === ofAnn.user.uid,
      tokens: credential.token === idToken && credential.idToken === idToken,
      methods: await app.platformFetchSignInMethodsForEmail(authFB, ann[0]),
      codes,
      inUse,
    };
  }, google);

  // Ann's own entry in isNew is the last one and false, because her account began as the guest,
  // whose entry is the first and true.
  assert.deepEqual(result, {
    isNew: [true, true, false, false],
    keepsId: true,
    tokens: true,
    methods: ['password'],
    codes: {
      linkedTwice: 'auth/unknown',
      reauthWrong: 'auth/wrong-password',
      reauth: 'done',
      emailInUse: 'auth/email-already-in-use',
      wrongPassword: 'auth/wrong-password',
      unknown: 'auth/user-not-found',
    },
    inUse: 'auth/credential-already-in-use',
  });

  await page.reload();
  // A reload throws away window.layer and everything in the page's memory, so the script is loaded
  // again into the same page. A session found after that was kept by the browser.
  await loadApp(page, services, script);
  const name = await page.evaluate(async () => {
    // Restoring a session is asynchronous; before this promise resolves, currentUser can still be
    // null even for a learner who is signed in.
    await window.layer.authFB.authStateReady();
    return window.layer.authFB.currentUser?.displayName;
  });
  assert.equal(name, 'Ann');
});

test('documents: writes, conditions, pages, counts and batches', async () => {
  const page = await openApp();
  const result = await page.evaluate(async () => {
    const app = window.layer;
    const { db, authFB } = app;
    const { uid } = (await app.platformSignInAnonymously(authFB)).user;
    const path = `userProgress/${uid}/languages/deDE/vocabulary`;
    const words = app.platformCollection(db, path);
    const idsOf = async (query: Parameters<typeof app.platformGetDocs>[0]) =>
      (await app.platformGetDocs(query)).docs.map(({ id }) => id);

    // Not awaited one by one: they apply in the order in which they were made.
    const word = app.platformDoc(db, path, 'w0');
    app.platformSetDoc(word, { n: 0, uses: { ann: 1 }, old: true });
    // A second set replaces the whole document, so `old` is gone afterwards. The undefined `none`
    // is accepted and simply not stored.
    app.platformSetDoc(word, { n: 0, uses: { ann: 1 }, kind: 'verb', none: undefined });
    // Dotted keys change single entries and leave the rest of `uses` alone. For ann, 1 - 1 gives
    // 0; bo has no value yet, so the increment starts from zero and gives 1.
    await app.platformDocUpdate(word, {
      'uses.bo': app.platformIncrement(1),
      'uses.ann': app.platformIncrement(-1),
      at: app.platformServerTimestamp(),
    });
    const snapshot = await app.platformGetDoc(word);
    // The server's time differs on each run, so it is split off here and checked for closeness
    // instead of equality.
    const { at, ...stored } = snapshot.data() ?? {};
    const copy = snapshot.data() ?? {};
    // Changes one result of data(). The snapshot must still answer 0 for ann later, which shows
    // that each call hands out its own copy, nested objects included.
    copy.uses.ann = 99;

    // Odd numbers become nouns and even ones verbs. Together with w0, a verb without tags, the
    // collection now holds w0 to w4.
    for (let n = 1; n < 5; n++) {
      await app.platformSetDoc(app.platformDoc(db, path, `w${n}`), {
        n,
        kind: n % 2 ? 'noun' : 'verb',
        tags: [`t${n}`],
      });
    }
    const order = { colRef: words, orderByConstraints: [['n', 'desc']] as [string, 'desc'][] };
    const first = await app.platformGetDocs(app.platformQuery({ ...order, limitConstraints: [2] }));
    // Reads as n >= 1 and (tag t3 or (verb and n < 4)). w3 matches by its tag and w2 as a verb
    // below 4; w4 fails because 4 is not below 4, w1 is a noun without t3, and w0 fails n >= 1.
    const nested = app.platformQuery({
      colRef: words,
      whereConstraints: [['n', '>=', 1]],
      whereAndOrConstraints: {
        operator: 'or',
        constraints: [
          ['tags', 'array-contains', 't3'],
          {
            operator: 'and',
            constraints: [
              ['kind', '==', 'verb'],
              ['n', '<', 4],
            ],
          },
        ],
      },
    });
    const counted = await app.platformCountFromServer(
      app.platformQuery({ colRef: words, whereConstraints: [['kind', 'in', ['noun', 'verb']]] }),
    );

    // The cursor is the last document of the first page. That page was w4 and w3, so the next
    // starts after w3 and gives w2 and w1; the limit leaves w0 out. The order must be the same for
    // both pages.
    const next = app.platformQuery({
      ...order,
      startAfterConstraint: first.docs.at(-1),
      limitConstraints: [2],
    });
    const found = { nextPage: await idsOf(next), nested: await idsOf(nested) };

    const batch = app.platformWriteBatch();
    batch.update(word, { n: 10 });
    // A batch applies as a whole or not at all. Updating a document that does not exist fails the
    // commit with 'not-found', so w0 keeps n at 0 and 'missing' is not created.
    batch.update(app.platformDoc(db, path, 'missing'), { n: 10 });
    const failed = await batch.commit().then(
      () => 'done',
      (error) => error.code,
    );
    const missing = await app.platformGetDoc(app.platformDoc(db, path, 'missing'));
    const afterBatch = (await app.platformGetDoc(word)).data()?.n;
    // An empty list must be accepted and remove nothing; after the second call w0, w3 and w4 are
    // left.
    await app.platformDeleteBatch(db, path, []);
    await app.platformDeleteBatch(db, path, ['w1', 'w2']);

    // `left` also shows that an undefined limit means no limit, since all three remaining ids come
    // back.
    return {
      stored,
      isRecent: Math.abs(at.toMillis() - Date.now()) < 60_000,
      isOwnCopy: snapshot.data()?.uses.ann === 0,
      firstPage: first.docs.map(({ id }) => id),
      ...found,
      count: counted.data().count,
      batch: [failed, afterBatch, missing.exists, missing.data()],
      left: await idsOf(app.platformQuery({ colRef: words, limitConstraints: [undefined] })),
      refused: ['', 'a/b/c'].map((id) => {
        // An id has to be a single path segment. With 'a/b/c' the five segments of `path` would
        // become eight, an even number, and so name a document in a deeper collection; it must be
        // refused, not followed.
        try {
          return app.platformDoc(db, path, id).path;
        } catch {
          return 'refused';
        }
      }),
    };
  });

  assert.deepEqual(result, {
    stored: { n: 0, uses: { ann: 0, bo: 1 }, kind: 'verb' },
    isRecent: true,
    isOwnCopy: true,
    firstPage: ['w4', 'w3'],
    nextPage: ['w2', 'w1'],
    nested: ['w2', 'w3'],
    count: 5,
    batch: ['not-found', 0, false, undefined],
    left: ['w0', 'w3', 'w4'],
    refused: ['refused', 'refused'],
  });
});

test("the learner's progress: the newest ten achievements, and skills by their ids", async () => {
  const page = await openApp();
  const result = await page.evaluate(async () => {
    const app = window.layer;
    const { uid } = (await app.platformSignInAnonymously(app.authFB)).user;
    const store = (path: string, id: string, data: object) =>
      app.platformSetDoc(app.platformDoc(app.db, `userProgress/${uid}/${path}`, id), data);
    const namesAndLevels = async () =>
      (await app.getAllAchievementsForUser(uid)).map(({ id, level }) => `${id} ${level}`);

    const none = await namesAndLevels();
    // Awarded before the ten others, so it is the oldest of eleven and must be missing from
    // `newest`.
    await app.addAchievementToUser(uid, 1, 'KLB_OG');
    // Each write is awaited, so the server times follow the levels and a10 is the newest.
    for (let level = 1; level <= 10; level++) {
      await store('achievements', `a${level}`, {
        id: `a${level}`,
        icon: { content: 'A' },
        level,
        createdAt: app.platformServerTimestamp(),
      });
    }
    const newest = await namesAndLevels();
    // Awarding the same id again at level 3 moves it to the front, and the list still holds ten.
    await app.addAchievementToUser(uid, 3, 'KLB_OG');
    const awardedAgain = await namesAndLevels();

    const skills = 'languages/deDE/skills';
    await store(skills, '11469342', { id: '11469342', currentProgress: 0.5 });
    await store(skills, '004b2649', { id: '004b2649', currentProgress: 1 });
    await store(skills, '4832d490', { id: '4832d490', currentProgress: 0.2 });
    // The last id was never stored, so it must be absent from the answer rather than appear as
    // zero. The stored skill that is not asked for must be absent too.
    const ids = ['11469342', '004b2649', 'a68eefcc'];
    return {
      none,
      newest,
      awardedAgain: [awardedAgain[0], awardedAgain.length],
      all: (await app.getAllActiveUserProgressSkills({ uid }, 'deDE')).length,
      byId: await app.fetchProgressesBySkillIds(uid, 'deDE', ids),
      ofOthers: await app.fetchProgressesBySkillIds('someone', 'deDE', ids),
    };
  });
  assert.deepEqual(result, {
    none: [],
    newest: [10, 9, 8, 7, 6, 5, 4, 3, 2, 1].map((level) => `a${level} ${level}`),
    awardedAgain: ['KLB_OG 3', 10],
    all: 3,
    byId: { '11469342': 0.5, '004b2649': 1 },
    ofOthers: {},
  });
});

test('listeners: never early, pending then confirmed, ended from inside', async () => {
  const page = await openApp();
  const seen = await page.evaluate(async () => {
    const app = window.layer;
    const { uid } = (await app.platformSignInAnonymously(app.authFB)).user;
    const path = `userProgress/${uid}/achievements`;
    const events: unknown[] = [];
    // Does nothing until next() replaces it, so an event that nobody waits for is harmless.
    let heard = () => {};
    // The promise's executor runs at once, so `heard` is in place as soon as next() returns. Call
    // it before the action whose event is awaited, or the event could be missed.
    const next = () =>
      new Promise<void>((resolve) => {
        heard = resolve;
      });

    let subscribed = next();
    const stop = app.platformOnSnapshotQuery(app.platformCollection(app.db, path), {
      next: (found) => {
        const changes = found.docChanges().map(({ type, doc }) => `${type} ${doc.id}`);
        events.push([found.metadata.hasPendingWrites, found.size, ...changes]);
        found.docs.reverse();
        // Only a confirmed state ends the wait; the pending event is recorded and passed over.
        if (!found.metadata.hasPendingWrites) heard();
      },
    });
    // As the first entry in the expected list, this proves that the listener was not called during
    // the subscription itself.
    events.push('subscribed');
    await subscribed;
    subscribed = next();
    // One write brings two events: 'added' while it is pending, then 'modified' when the server
    // has confirmed it.
    app.platformSetDoc(app.platformDoc(app.db, path, 'a1'), { done: true });
    await subscribed;
    stop();
    // Ending a listener a second time must do no harm.
    stop();

    await new Promise<void>((resolve) => {
      const end = app.platformOnSnapshotDocument(app.platformDoc(app.db, path, 'a1'), {
        next: (document) => {
          // Ends the listener from inside its own callback. This works only because the callback
          // never runs during the subscribing call: `end` would not be assigned yet, and reading
          // it would throw.
          end();
          events.push(document.data());
          resolve();
        },
      });
    });
    return events;
  });

  assert.deepEqual(seen, [
    'subscribed',
    [false, 0],
    [true, 1, 'added a1'],
    [false, 1, 'modified a1'],
    { done: true },
  ]);
});

test('files: an address for what is there, a failure for what is not', async () => {
  const bucket = 'talvora-local-images';
  const picture = { type: 'image/png', content: Buffer.from('picture') };
  // The file is put straight into the services from Node, as Buffer does not exist in the page.
  // Only the bucket's name is passed in.
  services.files.put(bucket, 'images/custom/a.png', picture);
  const page = await openApp();
  const result = await page.evaluate(async (name) => {
    const app = window.layer;
    await app.platformSignInAnonymously(app.authFB);
    const bucketHandle = app.storageDict[name];
    if (!bucketHandle) throw new Error(`No handle for ${name}`);
    const addressOf = (path: string) =>
      app.platformGetDownloadURL(app.platformStorageRef(bucketHandle, path));
    const found = await fetch(await addressOf('images/custom/a.png'));
    // The failure has to come from asking for the address, not from fetching it, so the code is
    // caught here.
    const missing = await addressOf('images/custom/b.png').catch((error) => error.code);
    return [await found.text(), missing];
  }, bucket);
  assert.deepEqual(result, ['picture', 'storage/object-not-found']);
});
