import type { Change, Doc, Documents } from '../firestore/documents.ts';
import type { Fields, Value, Write } from '../firestore/schemas.ts';
import { type IndexedField, shelfOf } from '../firestore/shelves.ts';
import { parseFieldPath, setField } from '../firestore/values.ts';

/** The fields of a document as plain values; times are dates. */
export type Data = Record<string, unknown>;

/** Either the whole document, some of its fields, or its end. */
export type RecordWrite =
  | { set: string; data: Data }
  /** Dotted names reach into maps; a field given as undefined is removed. */
  | { update: string; data: Data }
  | { remove: string };

export interface RecordChange {
  /** Such as "chatsNBT/<id>/messages/<id>". */
  path: string;
  before: Data | null;
  after: Data | null;
  /** The fields that were written, also those whose value stays the same. */
  fieldPaths: string[];
}

export type Records = ReturnType<typeof openRecords>;

/** The documents of the app's project, as the backend's own code reads and writes them. */
export function openRecords(documents: Documents, project: string) {
  const root = `projects/${project}/databases/(default)/documents/`;
  const pathOf = (doc: { name: string }): string => doc.name.slice(root.length);

  const toRecord = <T>(doc: Doc) => ({ path: pathOf(doc), data: toData(doc) as T });

  function toWrite(write: RecordWrite): Write {
    if ('remove' in write) return { delete: root + write.remove };
    if ('set' in write) return { update: { name: root + write.set, fields: toFields(write.data) } };
    const name = root + write.update;
    return {
      update: { name, fields: nest(write.data) },
      updateMask: { fieldPaths: Object.keys(write.data) },
      currentDocument: { exists: true },
    };
  }

  return {
    /** The type is what the caller knows of the document; nothing checks it. */
    get<T = Data>(path: string): T | undefined {
      const doc = documents.get(root + path);
      return doc ? (toData(doc) as T) : undefined;
    },

    list: <T = Data>(collection: string) => documents.list(root + collection).map(toRecord<T>),

    /** The documents whose field is this text, or is a list that holds it. */
    find: <T = Data>(collection: string, field: IndexedField, text: string) =>
      documents.onShelf(shelfOf(root + collection, field, text)).map(toRecord<T>),

    /** The paths of everything in the sub-collections of a document. */
    below: (path: string): string[] => documents.below(root + path).map(pathOf),

    /** All writes take effect together, or none does. */
    write(...writes: RecordWrite[]): void {
      documents.commit(writes.map(toWrite));
    },

    /** Tells of each document that the app has changed, never of the services' own writes. */
    onAppWrite(listener: (change: RecordChange) => void): () => void {
      const toRecordChange = ({ name, before, after, fieldPaths }: Change): RecordChange => ({
        path: pathOf({ name }),
        before: before && toData(before),
        after: after && toData(after),
        fieldPaths,
      });
      return documents.onCommit(({ changes, by }) => {
        if (by !== 'app') return;
        for (const change of changes) {
          if (change.name.startsWith(root)) listener(toRecordChange(change));
        }
      });
    },
  };
}

const toData = (doc: Doc): Data => fromFields(doc.fields);

function fromFields(fields: Fields = {}): Data {
  return Object.fromEntries(Object.entries(fields).map(([key, value]) => [key, fromValue(value)]));
}

function fromValue(value: Value): unknown {
  if (value.mapValue) return fromFields(value.mapValue.fields);
  if (value.arrayValue) return (value.arrayValue.values ?? []).map(fromValue);
  if (value.timestampValue) return new Date(value.timestampValue);
  if (value.integerValue !== undefined) return Number(value.integerValue);
  if (value.doubleValue !== undefined) return Number(value.doubleValue);
  return value.stringValue ?? value.booleanValue ?? value.referenceValue ?? null;
}

const toFields = (data: object): Fields =>
  Object.fromEntries(
    Object.entries(data)
      .filter(([, value]) => value !== undefined)
      .map(([key, value]) => [key, toValue(value)]),
  );

function toValue(value: unknown): Value {
  if (value === null || value === undefined) return { nullValue: null };
  if (typeof value === 'string') return { stringValue: value };
  if (typeof value === 'boolean') return { booleanValue: value };
  if (typeof value === 'number') {
    return Number.isSafeInteger(value) ? { integerValue: value } : { doubleValue: value };
  }
  if (value instanceof Date) return { timestampValue: value.toISOString() };
  if (Array.isArray(value)) return { arrayValue: { values: value.map(toValue) } };
  if (typeof value === 'object') return { mapValue: { fields: toFields(value) } };
  throw new TypeError(`A document can't hold a ${typeof value}.`);
}

/** The fields named by dotted paths, as maps within maps. */
function nest(data: Data): Fields {
  const fields: Fields = {};
  for (const [path, value] of Object.entries(data)) {
    if (value !== undefined) setField(fields, parseFieldPath(path), toValue(value));
  }
  return fields;
}
