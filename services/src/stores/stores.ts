import { Accounts } from '../auth/accounts.ts';
import { Documents } from '../firestore/documents.ts';
import { Files } from './files.ts';
import { type Mail, Outbox } from './outbox.ts';
import { storePictures } from './pictures.ts';
import { openRecords, type Records } from './records.ts';
import { Reports } from './reports.ts';
import { plantSeeds } from './seeds.ts';
import { closeDatabase, openDatabase } from './sqlite.ts';

/** Everything that the services keep, in one file. */
export interface Stores {
  documents: Documents;
  /** The documents of the app's project, as plain values. */
  records: Records;
  accounts: Accounts;
  files: Files;
  outbox: Outbox;
  reports: Reports;
}

const PROJECT = 'talvora-local';

export function openStores(
  dataFile: string,
  onMail: (mail: Mail) => void,
): Stores & { close(): void } {
  const db = openDatabase(dataFile);
  const documents = new Documents(db);
  const records = openRecords(documents, PROJECT);
  plantSeeds(records);
  const files = new Files(db);
  storePictures(files);
  return {
    documents,
    records,
    accounts: new Accounts(db),
    files,
    outbox: new Outbox(db, onMail),
    reports: new Reports(db),
    close: () => closeDatabase(db),
  };
}
