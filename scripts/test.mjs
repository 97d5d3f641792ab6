import { spawn } from 'node:child_process';
import { rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expoCommand, expoEnvironment, findBrowser, installPackages, root } from './machine.mjs';

installPackages();
findBrowser();

// The stories need the services on this machine, whatever project `.env` names.
const environment = { ...process.env, ...expoEnvironment, CI: '1', EXPO_NO_DOTENV: '1' };
const bin = (name) => join('node_modules', '.bin', name);
const phoneBundles = join(tmpdir(), `talvora-phone-bundles-${process.pid}`);

const count = { passed: 0, failed: 0 };

/** Adds up what the test runners say of themselves at their end. */
function countTests(output) {
  const plain = output.replace(new RegExp(`${String.fromCharCode(27)}\\[[0-9;]*m`, 'g'), '');
  const add = (pattern, key) => {
    for (const found of plain.matchAll(pattern)) count[key] += Number(found[1]);
  };
  add(/^Tests:.*?(\d+) passed/gm, 'passed');
  add(/^Tests:.*?(\d+) failed/gm, 'failed');
  add(/^(?:#|ℹ) pass (\d+)/gm, 'passed');
  add(/^(?:#|ℹ) fail (\d+)/gm, 'failed');
  add(/^ +(\d+) passed \(/gm, 'passed');
  add(/^ +(\d+) failed$/gm, 'failed');
}

/** Runs one step; its output shows when it has ended, so that steps at the same time don't mix. */
function step(name, command, args) {
  const start = Date.now();
  console.log(`.. begun: ${name}`);
  return new Promise((resolve) => {
    const child = spawn(command, args, { cwd: root, env: environment });
    let output = '';
    const collect = (text) => {
      output += text;
    };
    child.stdout.on('data', collect);
    child.stderr.on('data', collect);
    child.on('close', (code) => {
      const seconds = Math.round((Date.now() - start) / 1000);
      const lines = code === 0 ? output.trimEnd().split('\n').slice(-12).join('\n') : output;
      console.log(`\n== ${name}: ${code === 0 ? 'passed' : 'FAILED'} in ${seconds} s\n${lines}`);
      countTests(output);
      resolve(code === 0);
    });
  });
}

/**
 * Jest gives its workers half a second to end, which a busy machine can't keep. So its tests run in
 * processes of their own, side by side.
 */
const jest = (name, ...args) => step(name, bin('jest'), ['--runInBand', ...args]);

const unitTests = () =>
  Promise.all([1, 2, 3, 4].map((part) => jest(`unit tests ${part}/4`, `--shard=${part}/4`)));

const phoneWalk = (system) =>
  jest(
    `phone walk on ${system}`,
    '-c',
    join('phone', 'jest.config.js'),
    '--selectProjects',
    system,
  );

async function check() {
  return [
    await step('lint', bin('biome'), ['check', '--error-on-warnings', '.']),
    await step('types', bin('tsc'), ['-p', 'tsconfig.json']),
    await step('types of the services', bin('tsc'), ['-p', join('services', 'tsconfig.json')]),
    ...(await unitTests()),
    await step('services', 'npm', ['run', '--silent', 'test:services']),
  ];
}

/** One after the other, since each takes 5 GB. */
const webBuilds = async () => [
  await step('web build', process.execPath, [join('scripts', 'export-web.mjs')]),
  await step('web build for a Firebase project', process.execPath, [
    join('scripts', 'check-export.mjs'),
  ]),
];

const phones = ['--platform', 'android', '--platform', 'ios', '--output-dir', phoneBundles];
const sideBySide = await Promise.all([
  webBuilds(),
  step('phone bundles', process.execPath, [expoCommand, 'export', ...phones]),
  phoneWalk('android'),
  phoneWalk('ios'),
  step('native set-up', 'npm', ['run', '--silent', 'test:setup']),
  check(),
]);
const results = sideBySide.flat();
// They speak and listen in real time, so they have the machine to themselves.
results.push(await step('browser scenarios', bin('playwright'), ['test']));
rmSync(phoneBundles, { recursive: true, force: true });

const steps = results.filter(Boolean).length;
console.log(`\n${steps} of ${results.length} steps passed.`);
console.log(`${count.passed} passed, ${count.failed} failed`);
process.exit(steps === results.length ? 0 : 1);
