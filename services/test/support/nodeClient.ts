import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { bundleClient } from './bundle.ts';
import { NodeXhr } from './nodeXhr.ts';
import type { Tools } from './page.ts';

/**
 * The genuine client library without a browser. Its build for Node speaks another protocol, so this is
 * the browser's, with a small XMLHttpRequest.
 */
export async function loadClient(): Promise<Tools> {
  Object.assign(globalThis, { XMLHttpRequest: NodeXhr });
  const folder = mkdtempSync(join(tmpdir(), 'talvora-client-'));
  const file = join(folder, 'client.mjs');
  writeFileSync(file, await bundleClient({ format: 'esm' }));
  const { tools } = (await import(pathToFileURL(file).href)) as { tools: Tools };
  rmSync(folder, { recursive: true });
  tools.setLogLevel('silent'); // refusals are what the tests are after
  return tools;
}
