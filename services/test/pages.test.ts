/*
 * Drives the server's own pages in a browser: the outbox, the pages its links lead to, the test
 * sign-in and the page for a dead link. The tests follow links and fill in forms as a user would,
 * then look behind the page as well, at the stored account, a real sign-in, the claims of a token
 * or the JSON for programs.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type Services, startServices } from '../src/server.ts';
import { openBrowser, type TestBrowser } from './support/browser.ts';

let browser: TestBrowser;
let services: Services;
let root: string;

before(async () => {
  browser = await openBrowser();
  services = await startServices({ dataFile: ':memory:' });
  root = `http://localhost:${services.port}`;
});

after(async () => {
  await browser.close();
  await services.stop();
});

test('the outbox leads to a confirmed address; its code works once and leaves the address bar', async () => {
  // The tag must show up as plain text. Rendered as markup, it would leave the literal text
  // searched for below nowhere to be found.
  const account = services.accounts.create({ email: '<b>ann@example.com' });
  services.outbox.send(account, 'VERIFY_EMAIL', 'deDE');
  const page = await browser.open();
  await page.goto(`${root}/outbox`);
  const link = page.getByRole('link', { name: 'Confirm this address' });
  // Read before the click, because the link is tried once more at the end, when its code is spent.
  const address = String(await link.getAttribute('href'));
  await link.click();
  const status = page.getByRole('status');
  await status.getByText('<b>ann@example.com is confirmed').waitFor();
  assert.equal(page.url(), `${root}/verify`);
  assert.equal(services.accounts.byId(account.uid)?.verified, 1);

  // A reload still shows the confirmation, although the code has been used; opening the original
  // link again does not.
  await page.reload();
  await status.getByText('is confirmed').waitFor();
  await page.goto(`${root}/outbox`);
  await page.getByText('Done: its link worked once.').waitFor();
  await page.goto(root + address);
  await status.getByText('This link no longer works').waitFor();
  await page.context().close();
});

test('the outbox leads to a new password', async () => {
  const account = services.accounts.create({ email: 'ben@example.com', password: 'none' });
  services.outbox.send(account, 'PASSWORD_RESET');
  const page = await browser.open(services.port);
  // The page leaves for the outbox and must come back here, as the sign-in below uses `window.fb`.
  const test = page.url();
  await page.goto(`${root}/outbox`);
  await page.getByRole('link', { name: 'Choose a new password' }).click();
  await page.getByLabel('New password').fill('secret1');
  assert.equal(page.url(), `${root}/password`);
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByText('The new password for ben@example.com is saved').waitFor();
  await page.goto(test);
  // The function runs in the browser and sees no variables of the test, so the port is handed in
  // as an argument.
  const signedIn = await page.evaluate(async (port) => {
    const { auth } = window.fb.connect({ port });
    const signIn = window.fb.signInWithEmailAndPassword(auth, 'ben@example.com', 'secret1');
    return window.fb.outcome(signIn);
  }, services.port);
  assert.equal(signedIn, 'done');
  await page.context().close();
});

test('test identities come back to the asking page with a token that signs in', async () => {
  const page = await browser.open();
  const home = page.url();
  const ask = async (provider: string) => {
    // The space in `state` shows whether the value survives the encoding on its way there and
    // back.
    const query = { provider, redirect_uri: home, state: 's 1', nonce: 'hashed' };
    await page.goto(`${root}/test-sign-in?${new URLSearchParams(query)}`);
    await page.getByText('No real account is used.').waitFor();
  };
  // The answer lies in the fragment, so read it after waitForURL has seen the return; slice(1)
  // takes off the "#".
  const answer = () => new URLSearchParams(new URL(page.url()).hash.slice(1));

  await ask('google.com');
  await page.getByRole('link', { name: 'Ada Example' }).click();
  await page.waitForURL(`${home}#**`);
  assert.equal(answer().get('state'), 's 1');
  const email = await page.evaluate(
    async ([port, token]) => {
      const { auth } = window.fb.connect({ port });
      const credential = window.fb.GoogleAuthProvider.credential(token);
      return (await window.fb.signInWithCredential(auth, credential)).user.email;
    },
    [services.port, answer().get('id_token')] as const,
  );
  assert.equal(email, 'ada@example.com');

  await ask('apple.com');
  await page.getByLabel('Another name').fill('Zoë');
  await page.getByLabel('Another address').fill('Zoe@example.com');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.waitForURL(`${home}#**`);
  // The token has parts joined by dots, and the second is the base64url form of the claims. The
  // address comes back in lower case, the name with its "ë" intact and the nonce as it was sent.
  const claims = answer().get('id_token')?.split('.')[1] ?? '';
  const { nonce, name, email: address } = JSON.parse(Buffer.from(claims, 'base64url').toString());
  assert.deepEqual([nonce, name, address], ['hashed', 'Zoë', 'zoe@example.com']);

  await ask('google.com');
  await page.getByRole('link', { name: 'Cancel' }).click();
  await page.waitForURL(`${home}#**`);
  assert.equal(answer().get('error'), 'access_denied');
  await page.context().close();
});

test('who follows a dead link reads a sentence; programs still get JSON', async () => {
  const page = await browser.open();
  const answer = await page.goto(`${root}/s/gone`);
  assert.equal(answer?.status(), 404);
  await page.getByText('The scene behind this link was deleted.').waitFor();
  await page.context().close();
  // The same address as above, but fetch does not ask for HTML as a navigation does.
  assert.equal((await (await fetch(`${root}/s/gone`)).json()).error.status, 'NOT_FOUND');
});
