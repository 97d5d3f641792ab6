type AnyRecord = Record<string, unknown>;

/** True for records; lists and nothing are none. */
export const isObject = (value: unknown): value is AnyRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** One level of properties, as analytics services take them: { a: { b: [1] } } becomes "a.b[0]". */
export function flattenForMixpanel(record: AnyRecord): AnyRecord {
  const flat: AnyRecord = {};

  function walk(value: unknown, path: string) {
    if (typeof value !== 'object' || value === null) {
      flat[path] = value;
    } else if (Array.isArray(value)) {
      if (value.length === 0) flat[path] = [];
      value.forEach((item, at) => {
        walk(item, `${path}[${at}]`);
      });
    } else {
      const entries = Object.entries(value);
      if (entries.length === 0 && path) flat[path] = {};
      for (const [key, item] of entries) walk(item, path ? `${path}.${key}` : key);
    }
  }
  walk(record, '');
  return flat;
}

type Nested<Item> = (Item | Nested<Item>)[];

export const flattenArray = <Item>(list: Nested<Item>): Item[] =>
  list.flatMap((item) => (Array.isArray(item) ? flattenArray<Item>(item) : [item]));

/** A copy without these properties. */
export function removeProperties<Source extends object, Name extends keyof Source>(
  record: Source,
  names: readonly Name[],
): Omit<Source, Name> {
  const copy = { ...record };
  for (const name of names) delete copy[name];
  return copy;
}

/** Deletes, at every depth, the properties that were never given a value. Nothing else is copied. */
export function removeAllUndefinedProperties<Source>(record: Source): Source {
  if (!record) return record;
  for (const [key, value] of Object.entries(record)) {
    if (value === undefined) delete (record as AnyRecord)[key];
    else if (typeof value === 'object') removeAllUndefinedProperties(value);
  }
  return record;
}

/** Turns the values of the record itself into texts. */
export function makeObjectContainOnlyStrings(record: AnyRecord): Record<string, string> {
  for (const [key, value] of Object.entries(record)) record[key] = String(value);
  return record as Record<string, string>;
}

type Kind = 'string' | 'number' | 'boolean' | 'object' | 'undefined' | 'function';

/** Whether every value is of one of these kinds. */
export const checkObjectTypes = (record: object, kinds: readonly Kind[]) =>
  Object.values(record).every((value) => kinds.includes(typeof value as Kind));

export const objectHasProperty = (record: object | null, name: string) =>
  record !== null && Object.hasOwn(record, name) && (record as AnyRecord)[name] !== undefined;

/** Merges the sources into the target itself: records deeply, everything else by replacing. */
export function mergeDeep<Target>(target: Target, ...sources: unknown[]): Target {
  if (!isObject(target)) return target;
  const record: AnyRecord = target;
  for (const [key, value] of sources.filter(isObject).flatMap(Object.entries)) {
    if (key === '__proto__') continue; // would reach every record of the app
    if (isObject(value)) {
      record[key] ||= {};
      mergeDeep(record[key], value);
    } else {
      record[key] = value;
    }
  }
  return target;
}

/** Wraps each element for lists that want records. */
export const valueify = <Item>(list: readonly Item[]) => list.map((value) => ({ value }));
