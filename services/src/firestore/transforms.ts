import type { Transform, Value } from './schemas.ts';
import { compareValues, formatTime, toNumber, typeRank } from './values.ts';

export function applyTransform(transform: Transform, old: Value | undefined, time: number): Value {
  if (transform.appendMissingElements) {
    return append(old, transform.appendMissingElements.values ?? []);
  }
  if (transform.removeAllFromArray) {
    const gone = transform.removeAllFromArray.values ?? [];
    return { arrayValue: { values: elements(old).filter((value) => !has(gone, value)) } };
  }
  const operand = transform.increment ?? transform.minimum ?? transform.maximum;
  if (!operand) return { timestampValue: formatTime(time) };
  if (!old || typeRank(old) !== typeRank(operand)) return operand; // a missing field counts as 0
  if (transform.increment) return add(old, operand);
  const oldIsLess = compareValues(old, operand) < 0;
  return oldIsLess === Boolean(transform.minimum) ? old : operand;
}

const elements = (value: Value | undefined): Value[] => value?.arrayValue?.values ?? [];

const has = (values: readonly Value[], value: Value): boolean =>
  values.some((other) => compareValues(other, value) === 0);

function append(old: Value | undefined, added: readonly Value[]): Value {
  const values = [...elements(old)];
  for (const value of added) if (!has(values, value)) values.push(value);
  return { arrayValue: { values } };
}

/** Integers stay integers (within 64 bits); anything with a double becomes a double. */
function add(a: Value, b: Value): Value {
  if (a.integerValue !== undefined && b.integerValue !== undefined) {
    const sum = BigInt(a.integerValue) + BigInt(b.integerValue);
    return { integerValue: String(clamp(sum, -(2n ** 63n), 2n ** 63n - 1n)) };
  }
  const sum = toNumber(a) + toNumber(b);
  return {
    doubleValue: Number.isFinite(sum) ? sum : (String(sum) as 'NaN' | 'Infinity' | '-Infinity'),
  };
}

const clamp = (value: bigint, least: bigint, most: bigint): bigint =>
  value < least ? least : value > most ? most : value;
