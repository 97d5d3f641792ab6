import { fileURLToPath } from 'node:url';
import { type BuildOptions, build } from 'esbuild';

/** Bundles the browser build of the client library with the page's own few lines. */
export async function bundleClient(options: BuildOptions): Promise<string> {
  const result = await build({
    entryPoints: [fileURLToPath(new URL('page.ts', import.meta.url))],
    bundle: true,
    platform: 'browser',
    ...options,
    write: false,
  });
  return result.outputFiles[0]?.text ?? '';
}
