/** Builds the web app as it is shipped, into `dist`. Further arguments go to Expo's export. */
import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { expoCommand, expoEnvironment } from './machine.mjs';

/** Leaves out what nothing imports: a sixth of the libraries. */
const treeShaking = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' };

/**
 * The page names the interface's script itself, so that it comes together with the others, and runs
 * the entry first, which needs none of them (see `src/root/Root.ts`).
 */
function orderScripts(folder) {
  const scripts = '/_expo/static/js/web';
  const app = readdirSync(join(folder, scripts)).find((name) => /^UIWrapper-\w+\.js$/.test(name));
  if (!app) return;
  const file = join(folder, 'index.html');
  const page = readFileSync(file, 'utf8');
  const tagOf = (name) => new RegExp(`<script src="[^"]+/${name}-\\w+\\.js" defer></script>`);
  const [common] = tagOf('__common').exec(page);
  const last = `<script src="${scripts}/${app}" defer></script>`;
  writeFileSync(file, page.replace(common, '').replace(tagOf('index'), `$&${common}${last}`));
}

const { status } = spawnSync(
  process.execPath,
  [expoCommand, 'export', '--platform', 'web', ...process.argv.slice(2)],
  { env: { ...process.env, ...expoEnvironment, ...treeShaking }, stdio: 'inherit' },
);
if (status !== 0) process.exit(status ?? 1);

const options = { 'output-dir': { type: 'string', default: 'dist' } };
orderScripts(parseArgs({ options, strict: false }).values['output-dir']);
