import assert from 'node:assert/strict';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, before, test } from 'node:test';
import { openBrowser, type TestBrowser } from './support/browser.ts';
import { end, type ServicesProcess, startProcess } from './support/process.ts';

const folder = mkdtempSync(join(tmpdir(), 'talvora-restart-'));
const dataFile = join(folder, 'sub', 'data.sqlite');
let browser: TestBrowser;
let services: ServicesProcess;

before(async () => {
  browser = await openBrowser();
  services = await startProcess({ DATA_FILE: dataFile });
});

after(async () => {
  await browser.close();
  await end(services.child, 'SIGTERM');
  rmSync(folder, { recursive: true });
});

for (const signal of ['SIGTERM', 'SIGKILL'] as const) {
  test(`two browsers write through a restart after ${signal}: nothing is lost`, async () => {
    const writer = await browser.open(services.port);
    const uid = await writer.evaluate(async () => {
      const { createUserWithEmailAndPassword } = window.fb;
      const email = `ann${Date.now()}@example.com`;
      const { user } = await createUserWithEmailAndPassword(window.client.auth, email, 'secret1');
      Object.assign(window, { email });
      return user.uid;
    });
    const email = await writer.evaluate('email');
    const reader = await browser.open(services.port);
    await reader.evaluate(async (address) => {
      const { signInWithEmailAndPassword, collection, onSnapshot } = window.fb;
      const { auth, db } = window.client;
      const { user } = await signInWithEmailAndPassword(auth, address, 'secret1');
      onSnapshot(collection(db, 'userProgress', user.uid, 'achievements'), (found) => {
        window.log.push(found.size);
      });
    }, email as string);

    const written = writer.evaluate(async (id) => {
      const { doc, setDoc } = window.fb;
      const writes: Promise<void>[] = [];
      for (let n = 0; n < 100; n++) {
        const ref = doc(window.client.db, 'userProgress', id, 'achievements', `a${n}`);
        writes.push(setDoc(ref, { n }).then(() => void window.log.push(n)));
        await new Promise((resolve) => setTimeout(resolve, 20));
      }
      await Promise.all(writes);
    }, uid);
    await writer.waitForFunction(() => window.log.length > 10);
    await end(services.child, signal);
    const { port, backendPort } = services;
    services = await startProcess({
      DATA_FILE: dataFile,
      PORT: String(port),
      BACKEND_PORT: String(backendPort),
    });

    await written;
    await reader.waitForFunction(() => window.log.at(-1) === 100, null, { timeout: 60_000 });
    const confirmed = await writer.evaluate(() => window.log.length);
    assert.equal(confirmed, 100);
    await writer.context().close();
    await reader.context().close();
  });
}

test('passwords, tokens and mail codes stand neither in the file nor in the terminal', async () => {
  const call = async (method: string, body: object) => {
    const address = `http://localhost:${services.port}/identitytoolkit.googleapis.com/v1/accounts:`;
    const answer = await fetch(address + method, { method: 'POST', body: JSON.stringify(body) });
    return answer.json();
  };
  const email = 'secretive@example.com';
  const { idToken, refreshToken } = await call('signUp', { email, password: 'pass-word-1' });
  await call('sendOobCode', { requestType: 'VERIFY_EMAIL', idToken });
  const outbox = await (await fetch(`http://localhost:${services.port}/outbox`)).text();
  const code = /verify#([\w.-]+)/.exec(outbox)?.[1];
  const secrets = { password: 'pass-word-1', idToken, refreshToken, code };

  const kept = ['', '-wal'].map((ending) => readFileSync(dataFile + ending, 'latin1')).join('');
  assert.ok(kept.includes(email));
  assert.match(services.output(), /Mail to secretive@example.com: Confirm your address/);
  for (const [name, secret] of Object.entries(secrets)) {
    assert.ok(secret?.length > 10, `there is a ${name}`);
    assert.ok(!kept.includes(secret), `the file holds the ${name}`);
    assert.ok(!services.output().includes(secret), `the terminal shows the ${name}`);
  }
});

test('what stands in the way of a start is said in a sentence', async () => {
  const port = String(services.port);
  const other = join(folder, 'other.sqlite');
  await assert.rejects(
    startProcess({ PORT: port, DATA_FILE: other }),
    new RegExp(`ended with 1: Port ${port} is in use .* with PORT, such as PORT=`),
  );
  await assert.rejects(
    startProcess({ BACKEND_PORT: port, DATA_FILE: other }),
    new RegExp(`ended with 1: Port ${port} is in use .* with BACKEND_PORT`),
  );
  await assert.rejects(
    startProcess({ DATA_FILE: dataFile }),
    /ended with 1: The data file .* is in use by another run .* DATA_FILE/,
  );
});
