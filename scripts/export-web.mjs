/**
 * Builds the web app as it is shipped, into `dist`: for the project that `.env` names, else for the services
 * on this machine. With "--local" it is for these whatever `.env` names, and with "--deploy" there has to be
 * a project. Further arguments go to Expo's export.
 */
import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { expoCommand, expoEnvironment, installPackages, loadSettings, root } from './machine.mjs';

const [purpose, ...others] = process.argv.slice(2);
const isLocal = purpose === '--local';
const isDeployment = purpose === '--deploy';
const args = isLocal || isDeployment ? others : process.argv.slice(2);

if (isDeployment) {
  loadSettings();
  if (!process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID) {
    console.error('.env names no Firebase project, so nobody could sign in to what is deployed.');
    process.exit(1);
  }
}

/** Leaves out what nothing imports: a sixth of the libraries. */
const treeShaking = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' };

/** Replaces parts of the page. The build stops when one of them isn't there. */
function editPage(folder, changes) {
  const file = join(folder, 'index.html');
  let page = readFileSync(file, 'utf8');
  for (const [part, replacement] of changes) {
    if (!page.includes(part)) throw new Error(`The page has no ${part} to replace.`);
    page = page.replace(part, () => replacement);
  }
  writeFileSync(file, page);
}

/**
 * The entry is fetched and run first, since it needs none of the other scripts, and the interface's
 * script comes together with them (see `src/root/Root.ts`).
 */
function orderScripts(folder) {
  const scripts = '/_expo/static/js/web';
  const ui = readdirSync(join(folder, scripts)).find((name) => /^UIWrapper-\w+\.js$/.test(name));
  if (!ui) throw new Error('The build has no script of its own for the interface, UIWrapper.');
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const [entry, common] = ['index', '__common'].map(
    (name) => new RegExp(`${scripts}/${name}-\\w+\\.js`).exec(page)[0],
  );
  const run = (path) => `<script src="${path}" defer></script>`;
  const preload = (path) => `<link rel="preload" as="script" href="${path}" />`;
  editPage(folder, [
    [run(common), ''],
    [run(entry), [entry, common, `${scripts}/${ui}`].map(run).join('')],
    ['<title>', `${[entry, common].map(preload).join('')}<title>`],
  ]);
}

/** A phone shows the logo as soon as the page is there: nothing for it has to be fetched. */
function inlineLogo(folder) {
  const read = (name, encoding) => readFileSync(join(folder, name), encoding);
  editPage(folder, [
    ['url("/favicon.svg")', `url("data:image/svg+xml;base64,${read('favicon.svg', 'base64')}")`],
    // In a file of its own it would hold the picture back.
    [
      '<link rel="stylesheet" href="/fonts/fonts.css" />',
      `<style>${read('fonts/fonts.css', 'utf8')}</style>`,
    ],
  ]);
}

installPackages();
const env = { ...process.env, ...expoEnvironment, ...treeShaking };
if (isLocal) env.EXPO_NO_DOTENV = '1';
const { status } = spawnSync(
  process.execPath,
  [expoCommand, 'export', '--platform', 'web', ...args],
  { env, stdio: 'inherit' },
);
if (status !== 0) process.exit(status ?? 1);

// The benchmark also builds a page of bare libraries with this script.
if (process.cwd() === root) {
  const options = { 'output-dir': { type: 'string', default: 'dist' } };
  const folder = parseArgs({ args, options, strict: false }).values['output-dir'];
  orderScripts(folder);
  inlineLogo(folder);
}
