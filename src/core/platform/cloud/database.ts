import {
  addDoc,
  and,
  type CollectionReference,
  collection,
  type DocumentData,
  type DocumentReference,
  type DocumentSnapshot,
  deleteDoc,
  doc,
  type Firestore,
  getCountFromServer,
  getDoc,
  getDocs,
  increment,
  limit,
  onSnapshot,
  or,
  orderBy,
  type Query,
  type QueryCompositeFilterConstraint,
  type QueryFieldFilterConstraint,
  type QuerySnapshot,
  query,
  serverTimestamp,
  setDoc,
  startAfter,
  updateDoc,
  where,
  writeBatch,
} from 'firebase/firestore';
import { platformDB } from './app';
import { guardWrite } from './pendingWrites';

/** A document as it was read. Every `data()` gives the caller a copy of its own. */
export type PlatformSnapshot = {
  id: string;
  ref: DocumentReference;
  exists: boolean;
  /** True without the server's word: then a document that doesn't exist may only be unknown here. */
  fromCache: boolean;
  data: () => DocumentData | undefined;
};

/** A document that a query found. */
export type PlatformQueryDocument = Omit<PlatformSnapshot, 'data'> & { data: () => DocumentData };

export type PlatformQuerySnapshot = {
  docs: PlatformQueryDocument[];
  empty: boolean;
  size: number;
  forEach: (callback: (document: PlatformQueryDocument) => void) => void;
  metadata: {
    /** True while it holds writes of this device that the service hasn't confirmed. */
    hasPendingWrites: boolean;
    /** True without the server's word: documents may be missing. */
    fromCache: boolean;
  };
  docChanges: () => { type: 'added' | 'modified' | 'removed'; doc: PlatformQueryDocument }[];
};

type Operator = '==' | '<' | '<=' | '>' | '>=' | 'in' | 'array-contains';
export type Condition = [field: string, operator: Operator, value: unknown];
type ConditionGroup = {
  constraints: (Condition | ConditionGroup)[];
  operator: 'and' | 'or';
};

type QueryDescription = {
  colRef: CollectionReference;
  whereConstraints?: Condition[] | null;
  /** One more condition, which joins others. */
  whereAndOrConstraints?: ConditionGroup | null;
  orderByConstraints?: [field: string, direction: 'asc' | 'desc'][] | null;
  /** The last document of the page before. */
  startAfterConstraint?: PlatformSnapshot | null;
  limitConstraints?: [number | null | undefined] | null;
};

/** The client's own snapshots, which paging needs back. */
const sources = new WeakMap<PlatformSnapshot, DocumentSnapshot>();

function toSnapshot(source: DocumentSnapshot): PlatformSnapshot {
  const snapshot = {
    id: source.id,
    ref: source.ref,
    exists: source.exists(),
    fromCache: source.metadata.fromCache,
    data: () => source.data(),
  };
  sources.set(snapshot, source);
  return snapshot;
}

const toQueryDocument = (source: DocumentSnapshot) => toSnapshot(source) as PlatformQueryDocument;

function toQuerySnapshot(source: QuerySnapshot): PlatformQuerySnapshot {
  const documents = source.docs.map(toQueryDocument);
  return {
    get docs() {
      return [...documents];
    },
    empty: source.empty,
    size: source.size,
    forEach: (callback) => {
      for (const document of documents) callback(document);
    },
    metadata: {
      hasPendingWrites: source.metadata.hasPendingWrites,
      fromCache: source.metadata.fromCache,
    },
    docChanges: () =>
      source
        .docChanges({ includeMetadataChanges: true })
        .map(({ type, doc }) => ({ type, doc: toQueryDocument(doc) })),
  };
}

/** The document with this id. Ids often come from links, so one that names a path is refused. */
export function platformDoc(db: Firestore, collectionPath: string, id: string): DocumentReference {
  if (!id || id.includes('/')) {
    throw new Error(`"${id}" is no id of a document in "${collectionPath}".`);
  }
  return doc(db, collectionPath, id);
}

export const platformCollection = (db: Firestore, path: string): CollectionReference =>
  collection(db, path);

function toFilter(
  part: Condition | ConditionGroup,
): QueryFieldFilterConstraint | QueryCompositeFilterConstraint {
  if (Array.isArray(part)) return where(...part);
  const parts = part.constraints.map(toFilter);
  return part.operator === 'and' ? and(...parts) : or(...parts);
}

export function platformQuery(description: QueryDescription): Query {
  const { colRef, whereConstraints, whereAndOrConstraints, startAfterConstraint } = description;
  const conditions = (whereConstraints ?? []).map(toFilter);
  if (whereAndOrConstraints) conditions.push(toFilter(whereAndOrConstraints));
  const order = (description.orderByConstraints ?? []).map(([field, to]) => orderBy(field, to));
  const start = startAfterConstraint && sources.get(startAfterConstraint);
  const most = description.limitConstraints?.[0];
  return query(
    colRef,
    and(...conditions),
    ...order,
    ...(start ? [startAfter(start)] : []),
    ...(typeof most === 'number' ? [limit(most)] : []),
  );
}

export const platformGetDoc = async (reference: DocumentReference): Promise<PlatformSnapshot> =>
  toSnapshot(await getDoc(reference));

export const platformDocExists = (snapshot: PlatformSnapshot): boolean => snapshot.exists;

export const platformGetDocs = async (source: Query): Promise<PlatformQuerySnapshot> =>
  toQuerySnapshot(await getDocs(source));

/** Has the service count the documents, without fetching them. */
export const platformCountFromServer = (source: Query) => getCountFromServer(source);

type Observer<Snapshot> = {
  next: (snapshot: Snapshot) => void;
  error?: (error: Error) => void;
};

function reportListenerError(error: Error) {
  console.warn('A listener of the database has ended.', error);
}

/**
 * Calls `next` with the document now and after every change, but never before this call has
 * returned the function that ends the listening.
 */
export function platformOnSnapshotDocument(
  reference: DocumentReference,
  { next, error = reportListenerError }: Observer<PlatformSnapshot>,
): () => void {
  return onSnapshot(reference, { next: (source) => next(toSnapshot(source)), error });
}

/**
 * The same for a query. Events that change no document come too: one of them says that a pending
 * write is confirmed.
 */
export function platformOnSnapshotQuery(
  source: Query,
  { next, error = reportListenerError }: Observer<PlatformQuerySnapshot>,
): () => void {
  return onSnapshot(
    source,
    { includeMetadataChanges: true },
    { next: (result) => next(toQuerySnapshot(result)), error },
  );
}

/** Writes the whole document; fields that it had before are gone. */
export const platformSetDoc = (reference: DocumentReference, data: DocumentData): Promise<void> =>
  guardWrite(setDoc(reference, data));

export const platformAddDoc = (
  target: CollectionReference,
  data: DocumentData,
): Promise<DocumentReference> => guardWrite(addDoc(target, data));

/** Changes only these fields, all or none. A dotted name reaches into a map. */
export const platformDocUpdate = (
  reference: DocumentReference,
  fields: DocumentData,
): Promise<void> => guardWrite(updateDoc(reference, fields));

export const platformDocDelete = (reference: DocumentReference): Promise<void> =>
  guardWrite(deleteDoc(reference));

/** Writes that take effect together, or not at all. */
export function platformWriteBatch(db = platformDB()) {
  const batch = writeBatch(db);
  return {
    set: (reference: DocumentReference, data: DocumentData) => batch.set(reference, data),
    update: (reference: DocumentReference, fields: DocumentData) => batch.update(reference, fields),
    delete: (reference: DocumentReference) => batch.delete(reference),
    commit: () => guardWrite(batch.commit()),
  };
}

/** The most writes that the service takes at once. */
const LARGEST_BATCH = 500;

/** A whole document, some fields of one, or, without either, its end. */
export type Write = { ref: DocumentReference; data?: DocumentData; fields?: DocumentData };

/**
 * Any number of writes, in as many batches as they need. A broken line may leave the last ones out. The last
 * batch is a full one: what belongs together stands at the end.
 */
export async function platformWriteAll(writes: Write[], db = platformDB()) {
  const rest = writes.length % LARGEST_BATCH;
  for (let end = rest || LARGEST_BATCH; end <= writes.length; end += LARGEST_BATCH) {
    const batch = platformWriteBatch(db);
    for (const { ref, data, fields } of writes.slice(Math.max(0, end - LARGEST_BATCH), end)) {
      if (data) batch.set(ref, data);
      else if (fields) batch.update(ref, fields);
      else batch.delete(ref);
    }
    await batch.commit();
  }
}

export const platformDeleteBatch = (db: Firestore, collectionPath: string, ids: string[]) =>
  platformWriteAll(
    ids.map((id) => ({ ref: platformDoc(db, collectionPath, id) })),
    db,
  );

export const platformIncrement = (amount: number) => increment(amount);

export const platformServerTimestamp = () => serverTimestamp();

/** A new entry as it is stored: with its owner and the time. */
export const platformCreateElement = (data: DocumentData, uid: string): DocumentData => ({
  ...data,
  userId: uid,
  createdAt: serverTimestamp(),
});
