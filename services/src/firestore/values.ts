import { ServiceError } from '../wire/http.ts';
import type { Fields, Value } from './schemas.ts';

const TYPE_RANKS: Record<string, number> = {
  nullValue: 0,
  booleanValue: 1,
  integerValue: 2,
  doubleValue: 2,
  timestampValue: 3,
  stringValue: 4,
  bytesValue: 5,
  referenceValue: 6,
  geoPointValue: 7,
  arrayValue: 8,
  mapValue: 9,
};

/** Place of the value's type in the order of types; integers and doubles are one type. */
export function typeRank(value: Value): number {
  for (const key in value) return TYPE_RANKS[key] ?? -1;
  return -1;
}

export const toNumber = (value: Value): number => Number(value.integerValue ?? value.doubleValue);

type Comparison = (a: Value, b: Value) => number;

/** How two values of one type compare, in the order of the type ranks. */
const comparisons: readonly Comparison[] = [
  () => 0,
  (a, b) => Number(a.booleanValue) - Number(b.booleanValue),
  (a, b) => compareNumbers(toNumber(a), toNumber(b)),
  (a, b) => compareTimes(a.timestampValue ?? '', b.timestampValue ?? ''),
  (a, b) => compareText(a.stringValue ?? '', b.stringValue ?? ''),
  (a, b) => bytesOf(a).compare(bytesOf(b)),
  (a, b) => compareNames(a.referenceValue ?? '', b.referenceValue ?? ''),
  (a, b) =>
    (a.geoPointValue?.latitude ?? 0) - (b.geoPointValue?.latitude ?? 0) ||
    (a.geoPointValue?.longitude ?? 0) - (b.geoPointValue?.longitude ?? 0),
  (a, b) => compareLists(a.arrayValue?.values ?? [], b.arrayValue?.values ?? [], compareValues),
  (a, b) =>
    compareLists(
      entries(a),
      entries(b),
      ([k1, v1], [k2, v2]) => compareText(k1, k2) || compareValues(v1, v2),
    ),
];

/** Orders any two values as the service does: by type first, then within the type. */
export function compareValues(a: Value, b: Value): number {
  const rank = typeRank(a);
  return rank - typeRank(b) || (comparisons[rank]?.(a, b) ?? 0);
}

const bytesOf = (value: Value): Buffer => Buffer.from(value.bytesValue ?? '', 'base64');

/** Orders document names segment by segment. */
const compareNames = (a: string, b: string): number =>
  compareLists(a.split('/'), b.split('/'), compareText);

const order = <T>(a: T, b: T): number => (a < b ? -1 : a > b ? 1 : 0);

/** UTF-8 byte order; UTF-16 order differs only where a surrogate meets a plain character. */
function compareText(a: string, b: string): number {
  if (a === b) return 0;
  let i = 0;
  while (i < a.length && a[i] === b[i]) i++;
  const [x, y] = [a.charCodeAt(i), b.charCodeAt(i)];
  if (Number.isNaN(x) || Number.isNaN(y)) return a.length - b.length;
  const [xPair, yPair] = [(x & 0xf800) === 0xd800, (y & 0xf800) === 0xd800];
  return xPair === yPair ? x - y : xPair ? 1 : -1;
}

function compareNumbers(a: number, b: number): number {
  return Number.isNaN(a) || Number.isNaN(b)
    ? Number(Number.isNaN(b)) - Number(Number.isNaN(a))
    : order(a, b);
}

function compareLists<T>(
  a: readonly T[],
  b: readonly T[],
  compare: (x: T, y: T) => number,
): number {
  for (const [i, x] of a.entries()) {
    const y = b[i];
    const result = y === undefined ? 1 : compare(x, y);
    if (result) return result;
  }
  return a.length - b.length;
}

const entries = (map: Value): [string, Value][] =>
  Object.entries(map.mapValue?.fields ?? {}).sort(([a], [b]) => compareText(a, b));

/** Text order is time order once both have nine digits of fraction: "2026-01-02T03:04:05.600000000". */
function compareTimes(a: string, b: string): number {
  const full = (time: string): string =>
    (time.includes('.') ? time.slice(0, -1) : `${time.slice(0, -1)}.`).padEnd(29, '0');
  return a.length === b.length ? order(a, b) : order(full(a), full(b));
}

/** Microseconds since 1970 in the text form of the wire protocol. */
export function formatTime(micros: number): string {
  const seconds = new Date(Math.floor(micros / 1e6) * 1000).toISOString().slice(0, 19);
  return `${seconds}.${String(micros % 1e6).padStart(6, '0')}Z`;
}

/** Splits a field path; segments with special characters stand in backquotes: a.`b-c`.d */
export function parseFieldPath(path: string): string[] {
  const parts = [...path.matchAll(/`((?:\\.|[^\\`])*)`|[^.`]+/g)].map((match) =>
    match[1] === undefined ? match[0] : match[1].replace(/\\(.)/g, '$1'),
  );
  if (parts.length === 0 || parts.some((part) => /^__.*__$/.test(part) && part !== '__name__')) {
    throw new ServiceError('INVALID_ARGUMENT', `"${path}" is no field's path.`);
  }
  return parts;
}

/** How many maps and lists lie within each other. */
export function depthOf({ mapValue, arrayValue }: Value): number {
  if (!mapValue && !arrayValue) return 0;
  const members = arrayValue?.values ?? Object.values(mapValue?.fields ?? {});
  return 1 + members.reduce((deepest, member) => Math.max(deepest, depthOf(member)), 0);
}

export function getField(fields: Fields, path: readonly string[]): Value | undefined {
  const [key = '', ...rest] = path;
  const value = Object.hasOwn(fields, key) ? fields[key] : undefined;
  return rest.length === 0 ? value : value?.mapValue && getField(value.mapValue.fields ?? {}, rest);
}

/** Sets one member in place, making the maps on the way; without a value the member is removed. */
export function setField(fields: Fields, path: readonly string[], value: Value | undefined): void {
  const [key = '', ...rest] = path;
  if (rest.length === 0) {
    if (value) fields[key] = value;
    else delete fields[key];
    return;
  }
  const old = Object.hasOwn(fields, key) ? fields[key]?.mapValue : undefined;
  if (!old && !value) return;
  const map = old ?? {};
  map.fields ??= {};
  if (!old) fields[key] = { mapValue: map };
  setField(map.fields, rest, value);
}
