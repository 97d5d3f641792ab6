/*
 * Checks that chats are found by their learner, both when a write has to wake a watcher and when
 * the data file lacks a table it should have. The first test works on a store in memory, where a
 * query names the place to watch and is read again at each wake. The second starts the services
 * twice on one file and alters its tables in between, which needs each user of the file to close
 * it first.
 */
import assert from 'node:assert/strict';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { Documents } from '../src/firestore/documents.ts';
import { Query } from '../src/firestore/query.ts';
import { startServices } from '../src/server.ts';
import { openRecords } from '../src/stores/records.ts';
import { closeDatabase, openDatabase } from '../src/stores/sqlite.ts';
import { callBackend, signUp } from './support/backend.ts';

const ROOT = 'projects/talvora-local/databases/(default)/documents';

test('a write wakes only those who watch chats of the same learner', () => {
  const documents = new Documents(openDatabase(':memory:'));
  const records = openRecords(documents, 'talvora-local');
  const value = { stringValue: 'ann' };
  const query = new Query(ROOT, {
    from: [{ collectionId: 'chatsNBT' }],
    where: { fieldFilter: { field: { fieldPath: 'userIds' }, op: 'ARRAY_CONTAINS', value } },
  });
  const seen: number[] = [];
  const stop = documents.watch(query.place, () => seen.push(query.read(documents).length));

  records.write({ set: 'chatsNBT/b', data: { userIds: ['ben'] } });
  records.write({ set: 'chatsDev/a', data: { userIds: ['ann'] } });
  assert.deepEqual(seen, []);
  // From here each write wakes the watcher once. Chat a makes 1 match and b joins for 2; a passes
  // to cy, which leaves 1 and still wakes, as it was Ann's before; removing b leaves 0.
  records.write({ set: 'chatsNBT/a', data: { userIds: ['ann'] } });
  records.write({ update: 'chatsNBT/b', data: { userIds: ['ben', 'ann'] } });
  records.write({ update: 'chatsNBT/a', data: { userIds: ['cy'] } });
  records.write({ remove: 'chatsNBT/b' });
  stop();
  records.write({ set: 'chatsNBT/c', data: { userIds: ['ann'] } });
  assert.deepEqual(seen, [1, 2, 1, 0]);
});

test('an older data file: its chats are found, and a bad value in it holds nobody up', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'talvora-older-'));
  const dataFile = join(folder, 'data.sqlite');
  const first = await startServices({ dataFile });
  const { uid, token } = signUp(first);
  await first.stop();

  const older = openDatabase(dataFile);
  // Without the table and with the version back at 0, the next start has to build anew what it
  // needs to find chats.
  older.exec('DROP TABLE shelves; PRAGMA user_version = 0');
  const userIds = { arrayValue: { values: [{ stringValue: uid }] } };
  const fields = {
    userIds,
    x: { mapValue: { fields: { y: null } } },
    img: { stringValue: 'a.png' },
  };
  older
    .prepare('INSERT INTO documents VALUES (?, ?, ?, 1, 1)')
    .run(`${ROOT}/chatsNBT/old`, `${ROOT}/chatsNBT`, JSON.stringify(fields));
  closeDatabase(older);

  const services = await startServices({ dataFile });
  // The field x, whose inner value has no type, is left out, while the others survive.
  assert.deepEqual(services.records.find('chatsNBT', 'userIds', uid), [
    { path: 'chatsNBT/old', data: { userIds: [uid], img: 'a.png' } },
  ]);
  assert.equal((await callBackend(services, 'DELETE /v3/user/account', { token })).status, 200);
  assert.deepEqual(services.records.list('chatsNBT'), []);
  await services.stop();
  rmSync(folder, { recursive: true });
});
