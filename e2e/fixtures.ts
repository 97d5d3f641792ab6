import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test as base, expect, type Page } from '@playwright/test';

type Ports = { port: number; backendPort: number };

type Services = Ports & {
  /** Address of the documents, sign-in, mails and files. */
  address: string;
  /** Kills the process without warning and starts it again on the same data and ports. */
  killAndRestart: () => Promise<void>;
};

type WorkerFixtures = {
  /** The local services with data of their own, shared by the tests of one worker. */
  services: Services;
  /** Address of the exported web app, pointed at these services. */
  app: string;
};

type TestFixtures = {
  /** The first-use tips that the learner has seen. One that opens takes the next press for itself. */
  seenTips: { chatInputTip?: boolean; helperTip?: boolean; autoRecordTip?: boolean };
  /** Fails the test when the page logs an error that the test does not expect. */
  consoleErrors: string[];
};

const root = join(__dirname, '..');

/** After a lost connection the database client asks for this, to see whether there is a network. */
const NETWORK_PROBE = 'https://www.google.com/images/cleardot.gif';

async function startServices(ports: Ports, dataFile: string) {
  const child = spawn(process.execPath, ['--import', 'tsx', 'services/src/main.ts'], {
    cwd: root,
    env: {
      ...process.env,
      PORT: String(ports.port),
      BACKEND_PORT: String(ports.backendPort),
      DATA_FILE: dataFile,
    },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const ready = await new Promise<Ports>((resolve, reject) => {
    child.once('exit', () => reject(new Error('The local services did not start.')));
    let output = '';
    child.stdout.on('data', (text) => {
      output += text;
      const found = /ready: (\{.*\})/.exec(output);
      if (found?.[1]) resolve(JSON.parse(found[1]));
    });
  });
  return { child, ready };
}

function kill(child: ChildProcess) {
  return new Promise<void>((resolve) => {
    child.once('exit', () => resolve());
    child.kill('SIGKILL');
  });
}

export const test = base.extend<TestFixtures, WorkerFixtures>({
  services: [
    // biome-ignore lint/correctness/noEmptyPattern: playwright reads the needed fixtures from it
    async ({}, use) => {
      const folder = mkdtempSync(join(tmpdir(), 'talvora-e2e-'));
      const dataFile = join(folder, 'data.sqlite');
      let { child, ready } = await startServices({ port: 0, backendPort: 0 }, dataFile);
      await use({
        ...ready,
        address: `http://localhost:${ready.port}`,
        killAndRestart: async () => {
          await kill(child);
          ({ child, ready } = await startServices(ready, dataFile));
        },
      });
      await kill(child);
      rmSync(folder, { recursive: true, force: true });
    },
    { scope: 'worker' },
  ],
  app: [
    async ({ services }, use) => {
      const { serveWeb } = await import('~/scripts/serve-web.mjs');
      const web = await serveWeb({
        folder: process.env.DIST ?? join(root, 'dist'),
        localPorts: { services: services.port, backend: services.backendPort },
      });
      await use(`http://localhost:${web.port}`);
      await web.stop();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ app }, use) => use(app),
  seenTips: [{ helperTip: true, autoRecordTip: true }, { option: true }],
  context: async ({ context, seenTips }, use) => {
    await context.addInitScript((tips) => {
      if (location.protocol === 'http:') localStorage.tooltipsShown ??= JSON.stringify(tips);
    }, seenTips);
    await use(context);
  },
  consoleErrors: [
    async ({ page }, use) => {
      const errors: string[] = [];
      page.on('console', (message) => {
        const isProbe = message.location().url.startsWith(NETWORK_PROBE);
        if (message.type() === 'error' && !isProbe) errors.push(message.text());
      });
      page.on('pageerror', (error) => errors.push(String(error)));
      await use(errors);
      expect(errors, 'errors in the browser console').toEqual([]);
    },
    { auto: true },
  ],
});

export { expect, type Page };
