/**
 * Measures in a real browser what learners wait for, and prints each figure beside its goal.
 * With "--no-build" it takes the builds of the last run.
 */
import { execFileSync, spawnSync } from 'node:child_process';
import { join } from 'node:path';
import { findBrowser, installPackages, root } from './machine.mjs';

installPackages();
const browser = findBrowser();

const builds = { app: join(root, 'dist'), libraries: join(root, 'dist-libraries') };

function build(name, project) {
  console.log(`Building the ${name} ...`);
  const script = join(root, 'scripts', 'export-web.mjs');
  const args = [script, '--local', '--output-dir', builds[name]];
  execFileSync(process.execPath, args, { cwd: project, stdio: ['ignore', 'ignore', 'inherit'] });
}

if (!process.argv.includes('--no-build')) {
  build('app', root);
  build('libraries', join(root, 'scripts', 'bench', 'libraries'));
}

const { status } = spawnSync(
  process.execPath,
  ['--import', 'tsx', join('scripts', 'bench', 'main.mjs')],
  {
    cwd: root,
    env: { ...process.env, BUILDS: JSON.stringify(builds), ...(browser && { CHROMIUM: browser }) },
    stdio: 'inherit',
  },
);
process.exit(status ?? 1);
