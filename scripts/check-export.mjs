/**
 * Builds the web app as for a Firebase project, and fails when the build has left out a package that
 * another one needs. That shows nowhere else: only a finished build leaves anything out, and the tests
 * don't load the clients of a real project.
 */
import { execFileSync } from 'node:child_process';
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { needs } from './config/checkSettings.js';
import { root } from './machine.mjs';

/** `metro.config.js` takes it out on purpose. */
const unwanted = ['re2js'];

const project = 'EXPO_PUBLIC_FIREBASE_PROJECT_ID';
const madeUp = [project, ...needs[project]].map((name) => [name, 'made-up']);

function build(folder) {
  const args = [join(root, 'scripts', 'export-web.mjs'), '--source-maps', '--output-dir', folder];
  const env = { ...process.env, EXPO_NO_DOTENV: '1', ...Object.fromEntries(madeUp) };
  execFileSync(process.execPath, args, { cwd: root, env, stdio: ['ignore', 'ignore', 'inherit'] });
}

/** The files whose code is in the build. */
function readSources(folder) {
  const scripts = join(folder, '_expo', 'static', 'js', 'web');
  const maps = readdirSync(scripts).filter((name) => name.endsWith('.map'));
  return maps
    .flatMap((name) => JSON.parse(readFileSync(join(scripts, name), 'utf8')).sections)
    .flatMap(({ map }) => map.sources);
}

const packageOf = (path) => /^(?:@[^/]+\/)?[^/]+/.exec(path)[0];

/** The packages that a file imports only for their effect: nothing else in the code asks for them. */
const neededBy = (file) =>
  [...readFileSync(file, 'utf8').matchAll(/^\s*import\s*['"]([^.'"][^'"]*)['"]/gm)].map(
    ([, name]) => packageOf(name),
  );

const folder = mkdtempSync(join(tmpdir(), 'talvora-export-'));
try {
  build(folder);
  const paths = readSources(folder).flatMap(
    (source) => source.split('/node_modules/').slice(1).at(-1) ?? [],
  );
  const shipped = new Set(paths.map(packageOf));
  const missing = paths
    .map((path) => join(root, 'node_modules', path))
    .filter(existsSync)
    .flatMap((file) => neededBy(file).map((name) => ({ name, file })))
    .filter(({ name }) => !shipped.has(name) && !unwanted.includes(name));
  for (const { name, file } of missing) console.error(`The build lacks ${name}, for ${file}.`);
  console.log(`${shipped.size} packages are in the build.`);
  if (missing.length > 0) process.exitCode = 1;
} finally {
  rmSync(folder, { recursive: true });
}
