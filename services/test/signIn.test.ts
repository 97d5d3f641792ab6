import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Page } from '@playwright/test';
import { makeTestIdToken, sha256 } from '../src/auth/tokens.ts';
import { type Services, startServices } from '../src/server.ts';
import { connect, openBrowser, type TestBrowser } from './support/browser.ts';

let browser: TestBrowser;
let services: Services;
let page: Page;

before(async () => {
  browser = await openBrowser();
  services = await startServices({ dataFile: ':memory:' });
  page = await browser.open(services.port);
});

after(async () => {
  await browser.close();
  await services.stop();
});

const google = (sub: string, email: string): string =>
  makeTestIdToken({ sub, email, email_verified: true, name: 'G. User' });

function newestCode(): string {
  const [mail] = services.outbox.list();
  return mail ? services.outbox.codeOf(mail) : '';
}

test('an anonymous learner adds an address and keeps the same id', async () => {
  const result = await page.evaluate(async () => {
    const { signInAnonymously, linkWithCredential, EmailAuthProvider, updateProfile } = window.fb;
    const { auth } = window.client;
    const first = await signInAnonymously(auth);
    const { uid, isAnonymous, metadata } = first.user;
    const credential = EmailAuthProvider.credential('Ann@Example.com', 'secret1');
    const { user } = await linkWithCredential(first.user, credential);
    await updateProfile(user, { displayName: 'Ann' });
    const again = await window.fb.outcome(linkWithCredential(user, credential));
    const isNew = window.fb.getAdditionalUserInfo(first)?.isNewUser;
    await auth.signOut();
    return {
      isAnonymous,
      isNew,
      again,
      hasEqualTimes: metadata.creationTime === metadata.lastSignInTime,
      hasSameId: user.uid === uid,
      after: [user.email, user.isAnonymous, user.displayName, user.emailVerified],
      providers: user.providerData.map((provider) => provider.providerId),
    };
  });
  assert.deepEqual(result, {
    isAnonymous: true,
    isNew: true,
    again: 'auth/provider-already-linked',
    hasEqualTimes: true,
    hasSameId: true,
    after: ['ann@example.com', false, 'Ann', false],
    providers: ['password'],
  });
});

test('failures carry the codes that the app tells apart', async () => {
  const codes = await page.evaluate(async () => {
    const { signInWithEmailAndPassword: signIn, createUserWithEmailAndPassword: signUp } =
      window.fb;
    const { outcome, EmailAuthProvider, linkWithCredential } = window.fb;
    const { auth } = window.client;
    const result = {
      wrongPassword: await outcome(signIn(auth, 'ann@example.com', 'wrong-one')),
      unknown: await outcome(signIn(auth, 'nobody@example.com', 'secret1')),
      taken: await outcome(signUp(auth, 'ann@example.com', 'secret2')),
      weak: await outcome(signUp(auth, 'new@example.com', '123')),
      noAddress: await outcome(signUp(auth, 'new', 'secret2')),
      badCode: await outcome(window.fb.applyActionCode(auth, 'nonsense')),
    };
    const { user } = await window.fb.signInAnonymously(auth);
    const credential = EmailAuthProvider.credential('ann@example.com', 'secret1');
    const linkTaken = await outcome(linkWithCredential(user, credential));
    await user.delete();
    return { ...result, linkTaken };
  });
  assert.deepEqual(codes, {
    wrongPassword: 'auth/wrong-password',
    unknown: 'auth/user-not-found',
    taken: 'auth/email-already-in-use',
    weak: 'auth/weak-password',
    noAddress: 'auth/invalid-email',
    badCode: 'auth/invalid-action-code',
    linkTaken: 'auth/email-already-in-use',
  });
});

test('Google and Apple: sign in, link, in use by another, sign in again', async () => {
  const nonce = 'raw-nonce';
  const tokens = {
    gus: google('g-1', 'gus@example.com'),
    other: google('g-2', 'other@example.com'),
    apple: makeTestIdToken({ sub: 'apple-1', nonce: sha256(nonce) }),
    real: 'eyJhbGciOiJSUzI1NiJ9.e30.c2ln',
    nonce,
  };
  const result = await page.evaluate(async ({ gus, other, apple, real, nonce: rawNonce }) => {
    const { signInWithCredential: signIn, linkWithCredential: link, outcome } = window.fb;
    const { reauthenticateWithCredential: confirm, getAdditionalUserInfo } = window.fb;
    const { credential: googleCredential } = window.fb.GoogleAuthProvider;
    const { auth } = window.client;
    const appleProvider = new window.fb.OAuthProvider('apple.com');
    const appleCredential = appleProvider.credential({ idToken: apple, rawNonce });
    const wrongNonce = appleProvider.credential({ idToken: apple, rawNonce: 'other' });
    const first = await signIn(auth, googleCredential(gus));
    const second = await signIn(auth, googleCredential(gus));
    const { user } = second;
    const confirmed = [
      await outcome(confirm(user, googleCredential(gus))),
      await outcome(confirm(user, googleCredential(other))),
    ];
    const badNonce = await outcome(link(user, wrongNonce));
    await link(user, appleCredential);
    const providers = user.providerData.map((provider) => provider.providerId);
    const methods = await window.fb.fetchSignInMethodsForEmail(auth, 'gus@example.com');
    await auth.signOut();
    const guest = await window.fb.signInAnonymously(auth);
    const inUse = [
      await outcome(link(guest.user, googleCredential(gus))),
      await outcome(link(guest.user, appleCredential)),
    ];
    const back = await signIn(auth, appleCredential);
    return {
      isNew: [first, second].map((signedIn) => getAdditionalUserInfo(signedIn)?.isNewUser),
      hasSameId: first.user.uid === user.uid && first.user.uid === back.user.uid,
      profile: [first.user.email, first.user.emailVerified, first.user.displayName],
      confirmed,
      badNonce,
      providers,
      methods,
      inUse,
      real: await outcome(signIn(auth, googleCredential(real))),
    };
  }, tokens);
  assert.deepEqual(result, {
    isNew: [true, false],
    hasSameId: true,
    profile: ['gus@example.com', true, 'G. User'],
    confirmed: ['done', 'auth/user-mismatch'],
    badNonce: 'auth/invalid-credential',
    providers: ['google.com', 'apple.com'],
    methods: ['google.com', 'apple.com'],
    inUse: ['auth/credential-already-in-use', 'auth/credential-already-in-use'],
    real: 'auth/invalid-credential',
  });
});

test('Google takes over an address that was never proved: the old password and session end', async () => {
  const idToken = google('g-3', 'victim@example.com');
  const other = await browser.open(services.port);
  await other.evaluate(async () => {
    const { auth } = window.client;
    await window.fb.createUserWithEmailAndPassword(auth, 'victim@example.com', 'squatter');
  });
  await page.evaluate(async (token) => {
    const credential = window.fb.GoogleAuthProvider.credential(token);
    await window.fb.signInWithCredential(window.client.auth, credential);
  }, idToken);
  const squatter = await other.evaluate(async () => {
    const { auth } = window.client;
    const { outcome, signInWithEmailAndPassword } = window.fb;
    const session = await outcome(auth.currentUser?.getIdToken(true) ?? Promise.resolve());
    const signIn = signInWithEmailAndPassword(auth, 'victim@example.com', 'squatter');
    return [session, await outcome(signIn)];
  });
  assert.deepEqual(squatter, ['auth/user-token-expired', 'auth/wrong-password']);
  await other.context().close();
});

test('codes by mail, new address, new password, fresh tokens', async () => {
  await page.evaluate(async () => {
    const { signInWithEmailAndPassword, sendEmailVerification } = window.fb;
    const { user } = await signInWithEmailAndPassword(
      window.client.auth,
      'ann@example.com',
      'secret1',
    );
    await sendEmailVerification(user);
  });
  const verified = await page.evaluate(async (code) => {
    const { applyActionCode, reauthenticateWithCredential, EmailAuthProvider, outcome } = window.fb;
    const { auth } = window.client;
    const user = auth.currentUser;
    if (!user) throw new Error('signed out');
    const before = user.emailVerified;
    await applyActionCode(auth, code);
    await user.reload();
    const confirm = (password: string) =>
      reauthenticateWithCredential(user, EmailAuthProvider.credential('ann@example.com', password));
    const result = {
      flags: [before, user.emailVerified],
      twice: await outcome(applyActionCode(auth, code)),
      confirmed: [await outcome(confirm('nope-nope')), await outcome(confirm('secret1'))],
    };
    await window.fb.updateEmail(user, 'ann2@example.com');
    await window.fb.updatePassword(user, 'secret2');
    let calls = 0;
    const stop = window.fb.onIdTokenChanged(auth, () => void calls++);
    const fresh = await user.getIdToken(true);
    stop();
    await window.fb.sendPasswordResetEmail(auth, 'ann2@example.com');
    return { ...result, email: user.email, isStillVerified: user.emailVerified, calls, fresh };
  }, newestCode());
  const { fresh, ...rest } = verified;
  assert.deepEqual(rest, {
    flags: [false, true],
    twice: 'auth/invalid-action-code',
    confirmed: ['auth/wrong-password', 'done'],
    email: 'ann2@example.com',
    isStillVerified: false,
    calls: 2,
  });
  assert.ok(services.accounts.verify(fresh), 'the services know their own token');
  assert.equal(services.accounts.verify(`${fresh.slice(0, -4)}AAAA`), null);

  const signIns = await page.evaluate(async (code) => {
    const { auth } = window.client;
    const { confirmPasswordReset, signInWithEmailAndPassword: signIn, outcome } = window.fb;
    await confirmPasswordReset(auth, code, 'secret3');
    return [
      await outcome(signIn(auth, 'ann2@example.com', 'secret2')),
      await outcome(signIn(auth, 'ann2@example.com', 'secret3')),
    ];
  }, newestCode());
  assert.deepEqual(signIns, ['auth/wrong-password', 'done']);
});

test('a project that hides addresses tells of none, and changes one only by mail', async () => {
  const hideAddresses = (enableImprovedEmailPrivacy: boolean) =>
    fetch(`http://localhost:${services.port}/emulator/v1/projects/talvora-local/config`, {
      method: 'PATCH',
      body: JSON.stringify({ emailPrivacyConfig: { enableImprovedEmailPrivacy } }),
    });
  const other = await browser.open(services.port);
  await hideAddresses(true);
  const hidden = await other.evaluate(async () => {
    const { outcome, signInWithEmailAndPassword: signIn, updateEmail } = window.fb;
    const { auth } = window.client;
    const signUp = () =>
      window.fb.createUserWithEmailAndPassword(auth, 'eve@example.com', 'secret1');
    const { user } = await signUp();
    await window.fb.verifyBeforeUpdateEmail(user, 'eve2@example.com');
    return {
      wrong: await outcome(signIn(auth, 'eve@example.com', 'wrong-one')),
      unknown: await outcome(signIn(auth, 'nobody@example.com', 'secret1')),
      reset: await outcome(window.fb.sendPasswordResetEmail(auth, 'nobody@example.com')),
      methods: await window.fb.fetchSignInMethodsForEmail(auth, 'eve@example.com'),
      taken: await outcome(signUp()),
      direct: await outcome(updateEmail(user, 'eve2@example.com')),
      email: user.email,
    };
  });
  assert.deepEqual(hidden, {
    wrong: 'auth/invalid-credential',
    unknown: 'auth/invalid-credential',
    reset: 'done',
    methods: [],
    taken: 'auth/email-already-in-use',
    direct: 'auth/operation-not-allowed',
    email: 'eve@example.com',
  });

  const followed = await other.evaluate(async (code) => {
    const { outcome, signInWithEmailAndPassword: signIn, applyActionCode } = window.fb;
    const { auth } = window.client;
    const user = auth.currentUser;
    const link = [
      await outcome(applyActionCode(auth, code)),
      await outcome(applyActionCode(auth, code)),
    ];
    const session = await outcome(user?.reload() ?? Promise.resolve());
    const again = await signIn(auth, 'eve2@example.com', 'secret1');
    return { link, session, isVerified: again.user.emailVerified };
  }, newestCode());
  assert.deepEqual(followed, {
    link: ['done', 'auth/invalid-action-code'],
    session: 'auth/user-token-expired',
    isVerified: true,
  });
  await hideAddresses(false);
  await other.context().close();
});

test('a sensitive change needs a recent sign-in', async () => {
  // Ten minutes later: only the services' clock counts.
  const now = Date.now;
  const codes = [];
  const change = () =>
    page.evaluate(() => {
      const user = window.client.auth.currentUser;
      if (!user) throw new Error('signed out');
      return window.fb.outcome(window.fb.updatePassword(user, 'secret3'));
    });
  try {
    Date.now = () => now() + 600_000;
    codes.push(await change());
    await page.evaluate(async () => {
      const { signInWithEmailAndPassword } = window.fb;
      await signInWithEmailAndPassword(window.client.auth, 'ann2@example.com', 'secret3');
    });
    codes.push(await change());
  } finally {
    Date.now = now;
  }
  assert.deepEqual(codes, ['auth/requires-recent-login', 'done']);
});

test('a sign-in survives a reload; a deleted account is gone', async () => {
  const uid = await page.evaluate(() => window.client.auth.currentUser?.uid);
  await page.reload();
  await connect(page, services.port);
  const result = await page.evaluate(async () => {
    const { auth } = window.client;
    await auth.authStateReady();
    const user = auth.currentUser;
    await user?.delete();
    const signIn = window.fb.signInWithEmailAndPassword(auth, 'ann2@example.com', 'secret3');
    return [user?.uid, await window.fb.outcome(signIn), auth.currentUser];
  });
  assert.deepEqual(result, [uid, 'auth/user-not-found', null]);
});

test('files: the address of an existing and of a missing object', async () => {
  const put = (bucket: string, path: string, text: string) =>
    services.files.put(bucket, path, { type: 'text/plain', content: Buffer.from(text) });
  put('talvora-local', 'images/a b+ä.txt', 'hello');
  put('other-bucket', 'images/x.txt', 'there');
  const result = await page.evaluate(async (port) => {
    const { getStorage, connectStorageEmulator, ref, getDownloadURL } = window.fb.storage;
    const { app, files, auth } = window.client;
    const read = async (address: string) => (await fetch(address)).text();
    await window.fb.signInAnonymously(auth);
    const url = await getDownloadURL(ref(files, 'images/a b+ä.txt'));
    const other = getStorage(app, 'gs://other-bucket');
    connectStorageEmulator(other, 'localhost', port);
    return {
      text: await read(url),
      other: await read(await getDownloadURL(ref(other, 'images/x.txt'))),
      withoutToken: (await fetch(url.replace(/token=.*/, 'token=x'))).status,
      missing: await window.fb.outcome(getDownloadURL(ref(files, 'images/none.png'))),
    };
  }, services.port);
  assert.deepEqual(result, {
    text: 'hello',
    other: 'there',
    withoutToken: 403,
    missing: 'storage/object-not-found',
  });
});
