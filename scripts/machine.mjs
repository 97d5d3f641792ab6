import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { createServer } from 'node:net';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { installedBrowser } from './browser.js';

/** The checkout's top folder. */
export const root = dirname(dirname(fileURLToPath(import.meta.url)));

/** What Expo's commands need to stay off the network and quiet. */
export const expoEnvironment = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BROWSER: 'none' };

export const expoCommand = join(root, 'node_modules', 'expo', 'bin', 'cli');

export const tsxCommand = join(root, 'node_modules', 'tsx', 'dist', 'cli.mjs');

/** Takes over what `.env` says, but for what the environment says already. */
export function loadSettings() {
  const file = join(root, '.env');
  if (existsSync(file)) process.loadEnvFile(file);
}

/** Installs the packages of the lock file when they are missing or older than it. */
export function installPackages() {
  const installed = join(root, 'node_modules', '.package-lock.json');
  const lockFile = join(root, 'package-lock.json');
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync(lockFile).mtimeMs) return;
  console.log('Installing packages (this happens once) ...');
  execFileSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
}

/** A browser for the tests. Where there is none, Debian's package or Playwright's own is installed. */
export function findBrowser() {
  if (!installedBrowser() && process.getuid?.() === 0 && existsSync('/etc/debian_version')) {
    console.log('Installing the browser for the tests (this happens once) ...');
    const options = { stdio: ['ignore', 'ignore', 'inherit'] };
    spawnSync('apt-get', ['update', '-qq'], options);
    spawnSync('apt-get', ['install', '-y', '-qq', 'chromium'], {
      ...options,
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
  }
  const browser = installedBrowser();
  if (!browser) {
    const playwright = join(root, 'node_modules', '@playwright', 'test', 'cli.js');
    execFileSync(process.execPath, [playwright, 'install', 'chromium'], { stdio: 'inherit' });
  }
  return browser;
}

/** True when nobody listens on the port yet. */
export async function portIsFree(port) {
  // A Mac gives a port away for all addresses together though somebody holds it on a single one.
  return (await canListen({ port })) && (await canListen({ port, host: '127.0.0.1' }));
}

function canListen(address) {
  return new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(address, () => probe.close(() => resolve(true)));
  });
}
