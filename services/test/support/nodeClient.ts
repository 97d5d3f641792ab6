import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { bundleClient } from './bundle.ts';
import { NodeXhr } from './nodeXhr.ts';
import type { Tools } from './page.ts';

const FAREWELL_WAIT_MS = 45_000;

/**
 * Each stream that the library closes leaves a timer for an answer to which nobody listens. It can't
 * be ended from outside, so it doesn't count as work that the process has left.
 */
const setTimeoutOfClient = new Proxy(setTimeout, {
  apply(start, owner, values) {
    const timer: NodeJS.Timeout = Reflect.apply(start, owner, values);
    return values[1] === FAREWELL_WAIT_MS ? timer.unref() : timer;
  },
});

/**
 * The genuine client library without a browser. Its build for Node speaks another protocol, so this is
 * the browser's, with a small XMLHttpRequest.
 */
export async function loadClient(): Promise<Tools> {
  Object.assign(globalThis, { XMLHttpRequest: NodeXhr, setTimeout: setTimeoutOfClient });
  const folder = mkdtempSync(join(tmpdir(), 'talvora-client-'));
  const file = join(folder, 'client.mjs');
  writeFileSync(file, await bundleClient({ format: 'esm' }));
  const { tools } = (await import(pathToFileURL(file).href)) as { tools: Tools };
  rmSync(folder, { recursive: true });
  tools.setLogLevel('silent'); // refusals are what the tests are after
  return tools;
}

/** Closes every client. One that is signed in would keep the process alive to renew its token. */
export async function closeClients({ app }: Tools): Promise<void> {
  await Promise.all(app.getApps().map(app.deleteApp));
}
