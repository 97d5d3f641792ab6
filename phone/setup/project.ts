import { execFile } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';

export type System = 'android' | 'ios';

const root = join(__dirname, '..', '..');

/** All that decides on the native projects. */
const sources = [
  'package.json',
  'app.json',
  'app.config.js',
  'react-native.config.js',
  'firebase.json',
  'scripts/config',
  'assets/images',
  'assets/fonts',
];

/** What the Firebase console offers for download, as far as the set-up reads it. */
const madeUpFiles = {
  'google-services.json': '{}',
  'GoogleService-Info.plist': '<?xml version="1.0"?><plist version="1.0"><dict/></plist>',
};

/** A copy of the app outside the checkout, with a `.env` of its own. */
export function copyProject(settings: Record<string, string>) {
  const folder = mkdtempSync(join(tmpdir(), 'talvora-native-'));
  for (const source of sources)
    cpSync(join(root, source), join(folder, source), { recursive: true });
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));
  const lines = Object.entries(settings).map(([name, value]) => `${name}=${value}`);
  for (const [name, text] of Object.entries({ ...madeUpFiles, '.env': lines.join('\n') })) {
    writeFileSync(join(folder, name), text);
  }

  // The settings of whoever runs the check stay out.
  const { PATH, HOME } = process.env;
  const quiet = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  // Expo leaves the template of the native projects in the temporary folder.
  const env = { PATH, HOME, TMPDIR: folder, ...quiet, NODE_ENV: 'development' as const };
  const run = async (command: string, args: string[]) => {
    const script = join(root, 'node_modules', 'expo', 'bin', command);
    const options = { cwd: folder, env, maxBuffer: 2 ** 26 };
    return (await promisify(execFile)(process.execPath, [script, ...args], options)).stdout;
  };

  return {
    expo: (...args: string[]) => run('cli', args),
    autolinking: async (...args: string[]) =>
      JSON.parse(await run('autolinking', [...args, '--json'])),
    path: (file: string) => join(folder, file),
    read: (file: string) => readFileSync(join(folder, file), 'utf8'),
    remove: () => rmSync(folder, { recursive: true, force: true }),
  };
}

export type Project = ReturnType<typeof copyProject>;
