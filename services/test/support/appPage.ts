import { fileURLToPath } from 'node:url';
import type { Page } from '@playwright/test';
import { build } from 'esbuild';
import type { Services } from '~/services/src/server.ts';

/** The app's own code over the client library, as the web build has it; `entry` is a file beside this. */
export async function bundleApp(entry: string): Promise<string> {
  const result = await build({
    entryPoints: [fileURLToPath(new URL(entry, import.meta.url))],
    bundle: true,
    write: false,
    platform: 'browser',
    alias: { 'react-native': 'react-native-web' },
    define: { 'process.env': '{}', 'process.env.NODE_ENV': '"production"' },
  });
  return result.outputFiles[0]?.text ?? '';
}

/** Runs such a bundle in the page, pointed at these services. */
export async function loadApp(page: Page, services: Services, script: string): Promise<Page> {
  const ports = JSON.stringify({ services: services.port, backend: services.backendPort });
  await page.evaluate(`globalThis.talvoraLocalPorts = ${ports}`);
  await page.addScriptTag({ content: script });
  return page;
}
