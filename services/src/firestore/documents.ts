import type { Database } from '../stores/sqlite.ts';
import { ServiceError } from '../wire/http.ts';
import { applyTransform, type Transform } from './transforms.ts';
import {
  compareValues,
  type Fields,
  formatTime,
  getField,
  parseFieldPath,
  setField,
  type Value,
} from './values.ts';

/** One stored document. Times are microseconds since 1970. */
export interface Doc {
  readonly name: string; // projects/P/databases/D/documents/collection/id...
  readonly fields: Fields;
  readonly created: number;
  readonly updated: number;
}

export interface Write {
  update?: { name: string; fields?: Fields };
  delete?: string;
  verify?: string;
  updateMask?: { fieldPaths?: string[] };
  updateTransforms?: Transform[];
  currentDocument?: { exists?: boolean; updateTime?: string };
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

const NAME = /^projects\/[^/]+\/databases\/[^/]+\/documents(\/[^/]+\/[^/]+)+$/;
const MAX_DOCUMENT = 1024 * 1024;

/** The document database: whole commits in, changes out to those who listen. */
export class Documents {
  private readonly listeners = new Set<(commit: Commit) => void>();
  private readonly untold: Commit[] = [];
  private lastTime: number;
  private readonly sql;

  constructor(private readonly db: Database) {
    db.exec(`CREATE TABLE IF NOT EXISTS documents (
               name TEXT PRIMARY KEY, parent TEXT NOT NULL, fields TEXT NOT NULL,
               created INTEGER NOT NULL, updated INTEGER NOT NULL) WITHOUT ROWID;
             CREATE INDEX IF NOT EXISTS documents_parent ON documents (parent)`);
    this.sql = {
      get: db.prepare<[string], Row>('SELECT * FROM documents WHERE name = ?'),
      list: db.prepare<[string], Row>('SELECT * FROM documents WHERE parent = ?'),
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

  /** All documents in the sub-collections of a document, however deep. */
  below(name: string): Doc[] {
    return this.sql.below.all(`${name}/`, `${name}0`).map(toDoc); // "0" follows "/"
  }

  onCommit(listener: (commit: Commit) => void): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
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
      for (const listener of this.listeners) {
        try {
          listener(next);
        } catch (error) {
          console.error(error); // the commit is stored: a failing reader must not make it look refused
        }
      }
      this.untold.shift();
    }
  }

  private apply(
    write: Write,
    { time, changes, check }: { time: number; changes: Map<string, Change> } & CommitOptions,
  ): WriteResult {
    const name = write.update?.name ?? write.delete ?? write.verify ?? '';
    if (!NAME.test(name)) {
      throw new ServiceError('INVALID_ARGUMENT', `Bad document name: ${name}`);
    }
    const before = this.get(name);
    const { after, transformResults } = resultOf(write, before, time);
    const fieldPaths = writtenPaths(write);
    if (!write.verify) check?.({ name, before, after, fieldPaths });
    checkPrecondition(write, name, before);
    if (write.verify) return {};

    const earlier = changes.get(name);
    changes.set(name, {
      name,
      before: earlier ? earlier.before : before,
      after,
      fieldPaths: [...(earlier?.fieldPaths ?? []), ...fieldPaths],
    });
    if (!after) {
      this.sql.remove.run(name);
      return {};
    }
    const text = JSON.stringify(after.fields);
    if (text.length > MAX_DOCUMENT) {
      throw new ServiceError('INVALID_ARGUMENT', `Document is larger than 1 MiB: ${name}`);
    }
    const parent = name.slice(0, name.lastIndexOf('/'));
    this.sql.put.run(name, parent, text, after.created, after.updated);
    return {
      updateTime: formatTime(time),
      ...(transformResults.length > 0 && { transformResults }),
    };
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
  const fields = write.updateMask ? { ...before?.fields } : given;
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
