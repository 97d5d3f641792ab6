import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';

const PACKAGE = 'google-cloud-cli-firestore-emulator';

/** Google's own Firestore emulator, where Debian's package has it or `FIRESTORE_JAR` names it. */
export const emulatorArchive =
  process.env.FIRESTORE_JAR ??
  /^.*emulator\.jar$/m.exec(spawnSync('dpkg', ['-L', PACKAGE], { encoding: 'utf8' }).stdout)?.[0];

async function findPort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const address = server.address();
  server.close();
  return typeof address === 'object' && address ? address.port : 0;
}

/** Starts it with a file of access rules. */
export async function startEmulator(archive: string, rules: string) {
  const port = await findPort();
  const main = 'com.google.cloud.datastore.emulator.firestore.CloudFirestore';
  const places = ['--host', '127.0.0.1', '--port', String(port), '--rules', rules];
  const emulator = spawn('java', ['-Duser.language=en', '-cp', archive, main, ...places]);
  let printed = '';
  await new Promise<void>((resolve, reject) => {
    const collect = (text: Buffer): void => {
      printed += text;
      if (printed.includes('now running')) resolve();
    };
    emulator.stdout.on('data', collect);
    emulator.stderr.on('data', collect);
    emulator.once('error', reject);
    emulator.once('exit', () => reject(new Error(`The emulator has ended: ${printed}`)));
  });
  return { port, stop: () => emulator.kill() };
}
