import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import Libsql from 'libsql';

interface Statement<Parameters extends unknown[], Row> {
  get(...parameters: Parameters): Row | undefined;
  all(...parameters: Parameters): Row[];
  run(...parameters: Parameters): { lastInsertRowid: number | bigint };
}

/** As much of the library as the services use; its own types know nothing of rows. */
export interface Database {
  prepare<Parameters extends unknown[], Row = unknown>(sql: string): Statement<Parameters, Row>;
  exec(sql: string): void;
  transaction<Result>(work: () => Result): () => Result;
  close(): void;
}

/** Opens the one file that holds everything; ":memory:" keeps nothing. */
export function openDatabase(file: string): Database {
  // Whoever can read the file can sign tokens with its key.
  if (file !== ':memory:') mkdirSync(dirname(file), { recursive: true, mode: 0o700 });
  const database = new Libsql(file, { timeout: 2000 });
  try {
    database.pragma('journal_mode = WAL');
    database.pragma('synchronous = NORMAL');
    // Listeners hear only of changes made by their own process, so a second one must stay out.
    database.pragma('locking_mode = EXCLUSIVE');
    database.exec('BEGIN IMMEDIATE; COMMIT');
  } catch (error) {
    database.close();
    if (!String(error).includes('locked')) throw error;
    throw new Error(
      `The data file ${file} is in use by another run of the services. ` +
        'Stop that one, or choose another file with DATA_FILE.',
    );
  }
  return database as unknown as Database;
}

/** Gives the file free at once; the library by itself keeps its lock until garbage is collected. */
export function closeDatabase(database: Database): void {
  database.exec('PRAGMA journal_mode = DELETE'); // the lock of the other mode can't be given up
  database.exec('PRAGMA locking_mode = NORMAL; BEGIN IMMEDIATE; COMMIT');
  database.close();
}
