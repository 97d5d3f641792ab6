import type { Timestamp } from 'firebase/firestore';
import { isObject } from '../utils/records';

/*
 * The parts from which each record's reader is put together. The database holds whatever anybody has
 * written there; a reader mends what it can, leaves out what it can't, and reports both.
 */

/** Where in its document a value lies, and the list of the document's odd places. */
type Place = { path: string; odd: string[] };

/** Gives a stored value in its shape, or nothing when it is missing or of no use. */
export type Reader<Value> = (stored: unknown, place: Place) => Value | undefined;

function odd(place: Place): undefined {
  place.odd.push(place.path);
}

const within = ({ path, odd }: Place, name: string | number) => ({ path: `${path}.${name}`, odd });

/** Null counts as missing. Whatever `read` doesn't give back as it was is odd. */
export const single =
  <Value>(read: (stored: NonNullable<unknown>) => Value | undefined): Reader<Value> =>
  (stored, place) => {
    if (stored === undefined || stored === null) return undefined;
    const value = read(stored);
    if (value !== stored) odd(place);
    return value;
  };

export const text = single((stored) =>
  typeof stored === 'string' || typeof stored === 'number' ? String(stored) : undefined,
);

export const number = single((stored) => {
  const value = typeof stored === 'string' && stored.trim() ? Number(stored) : stored;
  return typeof value === 'number' && Number.isFinite(value) ? value : undefined;
});

export const flag = single((stored) => (typeof stored === 'boolean' ? stored : undefined));

export const oneOf = <const Value>(...values: Value[]) =>
  single((stored) => values.find((value) => value === stored));

/** A time that the server has yet to confirm reads as null, and stays so: it was written just now. */
export const time: Reader<Timestamp> = (stored, place) =>
  stored === undefined || stored === null || (isObject(stored) && 'toMillis' in stored)
    ? (stored as Timestamp | undefined)
    : odd(place);

/** For a field that may be missing, where the app works with a value all the same. */
export const orElse =
  <Value>(read: Reader<Value>, fallback: NoInfer<Value>): Reader<Value> =>
  (stored, place) =>
    read(stored, place) ?? fallback;

/** For a field that every such document has. A stand-in is read as if it had been stored. */
export const required =
  <Value>(read: Reader<Value>, standIn?: unknown): Reader<Value> =>
  (stored, place) => {
    const value = read(stored, place);
    if (value !== undefined) return value;
    odd(place);
    return read(standIn, place);
  };

/** Items of no use are left out. */
export const listOf =
  <Item>(read: Reader<Item>): Reader<Item[]> =>
  (stored, place) => {
    if (stored === undefined || stored === null) return undefined;
    if (!Array.isArray(stored)) return odd(place);
    return stored.flatMap((entry, at) => {
      const item = read(entry, within(place, at));
      if (item === undefined) odd(within(place, at));
      return item === undefined ? [] : [item];
    });
  };

/** For what the app never reads, or only writes back. */
export const asStored: Reader<never> = (stored) => stored as undefined;

/** Each field of the shape needs its reader. Others stay as they are: the backend has its own. */
export const fields =
  <Shape>(readers: { [Name in keyof Shape]-?: Reader<Shape[Name]> }): Reader<Shape> =>
  (stored, place) => {
    if (stored === undefined || stored === null) return undefined;
    if (!isObject(stored)) return odd(place);
    const record = { ...stored };
    for (const [name, read] of Object.entries(readers as Record<string, Reader<unknown>>)) {
      record[name] = read(stored[name], within(place, name));
      // The database refuses a field without a value.
      if (record[name] === undefined) delete record[name];
    }
    return record as Shape;
  };

/** Any names, all with the same kind of value. */
export const mapOf =
  <Value>(read: Reader<Value>): Reader<Record<string, Value>> =>
  (stored, place) => {
    const names = isObject(stored) ? Object.keys(stored) : [];
    const readers = Object.fromEntries(names.map((name) => [name, read]));
    return fields<Record<string, Value>>(readers)(stored, place);
  };

let report: (error: Error) => void = (error) => console.error(error);
const reported = new Set<string>();

/** The app hands in its crash reporter, which nothing here may import: the services have none. */
export function reportOddRecordsTo(reporter: (error: Error) => void) {
  report = reporter;
}

/** Reads one document. Its odd places are reported once, by name: the values are the learner's. */
export function readDocument<Shape>(name: string, read: Reader<Shape>, stored: object): Shape {
  const place: Place = { path: '', odd: [] };
  const record = read(stored, place);
  const paths = new Set(place.odd.map((path) => path.slice(1)));
  const complaint = `The ${name} has odd fields: ${[...paths].join(', ')}`;
  if (paths.size > 0 && !reported.has(complaint)) {
    reported.add(complaint);
    report(new Error(complaint));
  }
  // A document is always a map, which its reader never refuses.
  return record as Shape;
}

/** A document as the database hands it over; one that doesn't exist has no data. */
export type Stored<Data = object | undefined> = { id: string; data: () => Data };
