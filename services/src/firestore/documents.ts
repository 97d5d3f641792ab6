import * as v from 'valibot';
import type { Database } from '../stores/sqlite.ts';
import { check } from '../wire/check.ts';
import { ServiceError } from '../wire/http.ts';
import { DocumentName, Fields, type Value, type Write } from './schemas.ts';
import { collectionOf, shelvesOf } from './shelves.ts';
import { applyTransform } from './transforms.ts';
import {
  compareValues,
  depthOf,
  formatTime,
  getField,
  parseFieldPath,
  setField,
} from './values.ts';

/** One stored document. Times are microseconds since 1970. */
export interface Doc {
  readonly name: string; // projects/P/databases/D/documents/collection/id...
  readonly fields: Fields;
  readonly created: number;
  readonly updated: number;
}

interface WriteResult {
  updateTime?: string;
  transformResults?: Value[];
}

/** What one commit did to one document; null stands for "no document". */
export interface Change {
  name: string;
  before: Doc | null;
  after: Doc | null;
  /** The fields that the commit names, also those whose value stays the same. */
  fieldPaths: string[];
}

export interface Commit {
  changes: readonly Change[];
  time: number;
  /** Whether the app wrote, or the services themselves. */
  by: 'app' | 'services';
}

interface CommitOptions {
  by?: Commit['by'];
  /** Throws when the change is not allowed; then nothing of the commit is kept. */
  check?(change: Change): void;
}

/** Hears of a commit, with its changes by the places that they concern. */
export type Watcher = (time: number, changes: ReadonlyMap<string, Change[]>) => void;

const MAX_DOCUMENT = 1024 * 1024;
const MAX_DEPTH = 20;

/** The document database: whole commits in, changes out to those who listen. */
export class Documents {
  private readonly listeners = new Set<(commit: Commit) => void>();
  private readonly watches = new Map<string, Set<{ watcher: Watcher }>>();
  private readonly untold: Commit[] = [];
  private lastTime: number;
  private readonly sql;

  constructor(private readonly db: Database) {
    db.exec(`CREATE TABLE IF NOT EXISTS documents (
               name TEXT PRIMARY KEY, parent TEXT NOT NULL, fields TEXT NOT NULL,
               created INTEGER NOT NULL, updated INTEGER NOT NULL) WITHOUT ROWID;
             CREATE INDEX IF NOT EXISTS documents_parent ON documents (parent);
             CREATE TABLE IF NOT EXISTS shelves (
               shelf TEXT, name TEXT, PRIMARY KEY (shelf, name)) WITHOUT ROWID`);
    this.sql = {
      get: db.prepare<[string], Row>('SELECT * FROM documents WHERE name = ?'),
      list: db.prepare<[string], Row>('SELECT * FROM documents WHERE parent = ?'),
      onShelf: db.prepare<[string], Row>(
        'SELECT documents.* FROM shelves JOIN documents USING (name) WHERE shelf = ?',
      ),
      shelve: db.prepare<[string, string]>('INSERT OR IGNORE INTO shelves VALUES (?, ?)'),
      unshelve: db.prepare<[string, string]>('DELETE FROM shelves WHERE shelf = ? AND name = ?'),
      below: db.prepare<[string, string], Row>(
        'SELECT * FROM documents WHERE name > ? AND name < ?',
      ),
      put: db.prepare<[string, string, string, number, number]>(
        'INSERT OR REPLACE INTO documents VALUES (?, ?, ?, ?, ?)',
      ),
      remove: db.prepare<[string]>('DELETE FROM documents WHERE name = ?'),
    };
    const latest = db.prepare<[], { time: number | null }>(
      'SELECT max(updated) time FROM documents',
    );
    this.lastTime = latest.get()?.time ?? 0;
    const file = db.prepare<[], { user_version: number }>('PRAGMA user_version').get();
    if (file?.user_version === 0) db.transaction(() => this.adoptOlderFile())();
  }

  /** Older files have no shelves, and may hold values that nobody has checked: the bad ones go. */
  private adoptOlderFile(): void {
    const names = this.db.prepare<[], { name: string }>('SELECT name FROM documents').all();
    for (const { name } of names) {
      const doc = v.is(DocumentName, name) ? this.get(name) : null;
      const fields = Object.fromEntries(Object.entries(doc?.fields ?? {}).filter(isSoundField));
      this.store(name, null, doc && { ...doc, fields });
    }
    this.db.exec('PRAGMA user_version = 1');
  }

  /** The present time, never the same twice: it also serves as the version of a commit. */
  now(): number {
    this.lastTime = Math.max(Date.now() * 1000, this.lastTime + 1);
    return this.lastTime;
  }

  get(name: string): Doc | null {
    const row = this.sql.get.get(name);
    return row ? toDoc(row) : null;
  }

  /** All documents directly in a collection. */
  list(collection: string): Doc[] {
    return this.sql.list.all(collection).map(toDoc);
  }

  /** The documents on a shelf; it takes no longer when others have many. */
  onShelf(shelf: string): Doc[] {
    return this.sql.onShelf.all(shelf).map(toDoc);
  }

  /** All documents in the sub-collections of a document, however deep. */
  below(name: string): Doc[] {
    return this.sql.below.all(`${name}/`, `${name}0`).map(toDoc); // "0" follows "/"
  }

  onCommit(listener: (commit: Commit) => void): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  /** Tells only of the commits that concern a place: a document's name, a collection or a shelf. */
  watch(place: string, watcher: Watcher): () => void {
    const watches = this.watches.get(place) ?? new Set();
    const watch = { watcher };
    this.watches.set(place, watches.add(watch));
    return () => {
      if (watches.delete(watch) && watches.size === 0) this.watches.delete(place);
    };
  }

  /** Applies all writes together or, when one fails, none. */
  commit(
    writes: readonly Write[],
    options: CommitOptions = {},
  ): { time: number; results: WriteResult[] } {
    const time = this.now();
    const changes = new Map<string, Change>();
    const results = this.db.transaction(() =>
      writes.map((write) => this.apply(write, { time, changes, check: options.check })),
    )();
    if (changes.size > 0) {
      this.tell({ changes: [...changes.values()], time, by: options.by ?? 'services' });
    }
    return { time, results };
  }

  /** A listener may write in turn; every listener still hears of the commits in their order. */
  private tell(commit: Commit): void {
    this.untold.push(commit);
    if (this.untold.length > 1) return;
    for (let next = this.untold[0]; next; next = this.untold[0]) {
      const told = next;
      for (const listener of this.listeners) shielded(() => listener(told));
      const changes = byPlace(told.changes);
      const watches = [...changes.keys()].flatMap((place) => [...(this.watches.get(place) ?? [])]);
      for (const watcher of new Set(watches.map((watch) => watch.watcher))) {
        shielded(() => watcher(told.time, changes));
      }
      this.untold.shift();
    }
  }

  private apply(
    write: Write,
    { time, changes, ...options }: { time: number; changes: Map<string, Change> } & CommitOptions,
  ): WriteResult {
    const name = check(DocumentName, write.update?.name ?? write.delete ?? write.verify);
    const before = this.get(name);
    const { after, transformResults } = resultOf(write, before, time);
    const fieldPaths = writtenPaths(write);
    if (!write.verify) options.check?.({ name, before, after, fieldPaths });
    checkPrecondition(write, name, before);
    if (write.verify) return {};

    const earlier = changes.get(name);
    changes.set(name, {
      name,
      before: earlier ? earlier.before : before,
      after,
      fieldPaths: [...(earlier?.fieldPaths ?? []), ...fieldPaths],
    });
    if (after) checkLimits(after);
    this.store(name, before, after);
    if (!after) return {};
    return {
      updateTime: formatTime(time),
      ...(transformResults.length > 0 && { transformResults }),
    };
  }

  private store(name: string, before: Doc | null, after: Doc | null): void {
    const [old, now] = [new Set(shelvesOf(before)), new Set(shelvesOf(after))];
    for (const shelf of old) if (!now.has(shelf)) this.sql.unshelve.run(shelf, name);
    for (const shelf of now) if (!old.has(shelf)) this.sql.shelve.run(shelf, name);
    if (!after) this.sql.remove.run(name);
    else {
      const text = JSON.stringify(after.fields);
      this.sql.put.run(name, collectionOf(name), text, after.created, after.updated);
    }
  }
}

/** The commit is stored: a failing reader must not make it look refused. */
function shielded(tell: () => void): void {
  try {
    tell();
  } catch (error) {
    console.error(error);
  }
}

function isSoundField([name, value]: [string, unknown]): boolean {
  try {
    return v.is(Fields, { [name]: value });
  } catch {
    return false; // too deep to be walked through
  }
}

function byPlace(changes: readonly Change[]): Map<string, Change[]> {
  const places = new Map<string, Change[]>();
  for (const change of changes) {
    const { name, before, after } = change;
    const shelves = new Set([...shelvesOf(before), ...shelvesOf(after)]);
    for (const place of [name, collectionOf(name), ...shelves]) {
      const list = places.get(place) ?? [];
      list.push(change);
      places.set(place, list);
    }
  }
  return places;
}

function checkLimits({ name, fields }: Doc): void {
  if (Object.values(fields).some((value) => depthOf(value) > MAX_DEPTH)) {
    throw new ServiceError('INVALID_ARGUMENT', `${name} is more than ${MAX_DEPTH} levels deep.`);
  }
  if (JSON.stringify(fields).length > MAX_DOCUMENT) {
    throw new ServiceError('INVALID_ARGUMENT', `${name} is larger than 1 MiB.`);
  }
}

interface Row {
  name: string;
  fields: string;
  created: number;
  updated: number;
}

const toDoc = (row: Row): Doc => ({
  name: row.name,
  fields: JSON.parse(row.fields) as Fields,
  created: row.created,
  updated: row.updated,
});

/** The document as it stands after the write. */
function resultOf(
  write: Write,
  before: Doc | null,
  time: number,
): { after: Doc | null; transformResults: Value[] } {
  if (write.verify) return { after: before, transformResults: [] };
  if (!write.update) return { after: null, transformResults: [] };
  const given = write.update.fields ?? {};
  const fields = write.updateMask ? structuredClone(before?.fields ?? {}) : given;
  for (const path of (write.updateMask?.fieldPaths ?? []).map(parseFieldPath)) {
    setField(fields, path, getField(given, path));
  }
  const transformResults = (write.updateTransforms ?? []).map((transform) => {
    const path = parseFieldPath(transform.fieldPath);
    const value = applyTransform(transform, getField(fields, path), time);
    setField(fields, path, value);
    // Array changes report null: the client computes them itself.
    return value.arrayValue ? { nullValue: null } : value;
  });
  const created = before?.created ?? time;
  return { after: { name: write.update.name, fields, created, updated: time }, transformResults };
}

const writtenPaths = (write: Write): string[] => [
  ...(write.updateMask?.fieldPaths ?? Object.keys(write.update?.fields ?? {})),
  ...(write.updateTransforms ?? []).map((transform) => transform.fieldPath),
];

function checkPrecondition(write: Write, name: string, before: Doc | null): void {
  const { exists, updateTime } = write.currentDocument ?? {};
  if (exists === true && !before) {
    throw new ServiceError('NOT_FOUND', `No document to update: ${name}`, 404);
  }
  if (exists === false && before) {
    throw new ServiceError('ALREADY_EXISTS', `Document already exists: ${name}`, 409);
  }
  if (updateTime === undefined) return;
  const known = before && { timestampValue: formatTime(before.updated) };
  if (!known || compareValues({ timestampValue: updateTime }, known) !== 0) {
    throw new ServiceError('FAILED_PRECONDITION', `Document was changed: ${name}`);
  }
}
