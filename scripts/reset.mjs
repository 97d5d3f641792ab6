import { existsSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { root } from './machine.mjs';

const file = process.env.DATA_FILE ?? join(root, '.data', 'services.sqlite');

/** Whether the services are running: they keep their file locked. */
async function isInUse() {
  const { default: Database } = await import('libsql');
  const database = new Database(file);
  try {
    database.exec('BEGIN EXCLUSIVE; COMMIT');
    return false;
  } catch (error) {
    if (String(error).includes('locked')) return true;
    return false; // A damaged file is one more reason to start anew.
  } finally {
    database.close();
  }
}

if (!existsSync(file)) {
  console.log('There is no data yet.');
} else if (await isInUse()) {
  console.error('Talvora is running. Stop it with Ctrl-C, then reset the data.');
  process.exitCode = 1;
} else {
  for (const ending of ['', '-wal', '-shm']) rmSync(file + ending, { force: true });
  console.log('All local data is gone: accounts, chats, mails. The next start begins afresh.');
}
