import { ServiceError } from '../wire/http.ts';
import type { Doc, Documents } from './documents.ts';
import type { Cursor, Filter, StructuredQuery, Value } from './schemas.ts';
import { indexedFields, shelfOf } from './shelves.ts';
import { compareValues, getField, parseFieldPath, toNumber, typeRank } from './values.ts';

/** A set of documents that a listener can watch. */
export interface Selection {
  /** Whether more documents than those that changed may enter or leave with a change. */
  readonly limited: boolean;
  /** A document's name, a collection or a shelf: nothing outside it belongs to the set. */
  readonly place: string;
  matches(doc: Doc): boolean;
  read(documents: Documents): Doc[];
}

/** The set of a single document. */
export const singleDocument = (name: string): Selection => ({
  limited: false,
  place: name,
  matches: () => true,
  read: (documents) => [documents.get(name)].filter((doc) => doc !== null),
});

type Test = (doc: Doc) => boolean;

/** A query over one collection, compiled from its wire form. */
export class Query implements Selection {
  readonly collection: string;
  readonly limited: boolean;
  readonly place: string;
  private readonly test: Test;
  private readonly keys: { path: string[]; sign: number }[];
  private readonly limit: number;

  constructor(
    parent: string,
    private readonly query: StructuredQuery,
  ) {
    const [from] = query.from;
    if (from.allDescendants) {
      throw new ServiceError('UNIMPLEMENTED', 'Only one collection can be searched.', 501);
    }
    this.collection = `${parent}/${from.collectionId}`;
    this.place = findShelf(this.collection, query.where) ?? this.collection;
    this.test = query.where ? compileFilter(query.where) : () => true;
    this.keys = (query.orderBy ?? []).map(({ field, direction }) => ({
      path: parseFieldPath(field.fieldPath),
      sign: direction === 'DESCENDING' ? -1 : 1,
    }));
    if (!this.keys.some((key) => key.path[0] === '__name__')) {
      this.keys.push({ path: ['__name__'], sign: this.keys.at(-1)?.sign ?? 1 });
    }
    const limit = typeof query.limit === 'object' ? query.limit.value : query.limit;
    this.limit = limit ?? Infinity;
    this.limited = limit !== undefined || !!query.offset;
  }

  /** Whether the document belongs to the result, the limit aside. */
  matches(doc: Doc): boolean {
    const { startAt, endAt } = this.query;
    return (
      this.keys.every((key) => fieldOf(doc, key.path) !== undefined) &&
      this.test(doc) &&
      (!startAt || this.isBehind(doc, startAt)) &&
      (!endAt || !this.isBehind(doc, endAt))
    );
  }

  read(documents: Documents): Doc[] {
    const offset = this.query.offset ?? 0;
    const { place, collection } = this;
    return (place === collection ? documents.list(collection) : documents.onShelf(place))
      .filter((doc) => this.matches(doc))
      .map((doc) => ({ doc, position: this.positionOf(doc) }))
      .sort((a, b) => this.compare(a.position, b.position))
      .slice(offset, offset + this.limit)
      .map(({ doc }) => doc);
  }

  /** A cursor is a line between documents: before those that equal its values, or after them. */
  private isBehind(doc: Doc, cursor: Cursor): boolean {
    const result = this.compare(this.positionOf(doc), cursor.values ?? []);
    return result > 0 || (result === 0 && !!cursor.before);
  }

  /** The values by which the document is sorted; a document in the result has them all. */
  private positionOf(doc: Doc): Value[] {
    return this.keys.map((key) => fieldOf(doc, key.path) ?? { nullValue: null });
  }

  /** A cursor may name fewer values than there are sort keys; the rest does not count. */
  private compare(position: readonly Value[], other: readonly Value[]): number {
    for (const [i, { sign }] of this.keys.entries()) {
      const [a, b] = [position[i], other[i]];
      const result = a && b ? compareValues(a, b) * sign : 0;
      if (result) return result;
    }
    return 0;
  }
}

function fieldOf(doc: Doc, path: readonly string[]): Value | undefined {
  return path[0] === '__name__' ? { referenceValue: doc.name } : getField(doc.fields, path);
}

/** A shelf on which everything stands that the filter lets through. */
function findShelf(collection: string, filter: Filter | undefined): string | undefined {
  if (filter?.compositeFilter) {
    const { op, filters } = filter.compositeFilter;
    const shelves = filters.map((part) => findShelf(collection, part));
    if (op === 'AND') return shelves.find((shelf) => shelf !== undefined);
    return new Set(shelves).size === 1 ? shelves[0] : undefined;
  }
  const { field, op, value } = filter?.fieldFilter ?? {};
  const indexed = indexedFields.find((name) => name === field?.fieldPath);
  const text = op === 'EQUAL' || op === 'ARRAY_CONTAINS' ? value?.stringValue : undefined;
  return indexed && text !== undefined ? shelfOf(collection, indexed, text) : undefined;
}

/** Whether the filter lets only documents pass whose list `field` holds the text. */
export const asksForMember = (filter: Filter | undefined, field: string, text: string): boolean =>
  demands(filter, { field, op: 'ARRAY_CONTAINS', isAllowed: (asked) => asked === text });

type Demand = { field: string; op: string; isAllowed: (text: string) => boolean };

/** Whether the filter lets nothing through without comparing the field with an allowed text. */
export function demands(filter: Filter | undefined, demand: Demand): boolean {
  if (filter?.compositeFilter) {
    const { op, filters } = filter.compositeFilter;
    const asks = (part: Filter): boolean => demands(part, demand);
    return op === 'OR' ? filters.length > 0 && filters.every(asks) : filters.some(asks);
  }
  const { field, op, value } = filter?.fieldFilter ?? {};
  if (field?.fieldPath !== demand.field || op !== demand.op) return false;
  return value?.stringValue !== undefined && demand.isAllowed(value.stringValue);
}

type Comparison = NonNullable<Filter['fieldFilter' | 'unaryFilter']>;

function compileFilter(filter: Filter): Test {
  if (filter.compositeFilter) {
    const tests = filter.compositeFilter.filters.map(compileFilter);
    return filter.compositeFilter.op === 'OR'
      ? (doc) => tests.some((test) => test(doc))
      : (doc) => tests.every((test) => test(doc));
  }
  const { field, op } = (filter.fieldFilter ?? filter.unaryFilter) as Comparison; // the schema demands one
  const path = parseFieldPath(field.fieldPath);
  const operand = filter.fieldFilter?.value ?? { nullValue: null };
  const test = operators[op];
  return (doc) => {
    const value = fieldOf(doc, path);
    return value !== undefined && test(value, operand); // a missing field matches nothing
  };
}

const equal = (a: Value, b: Value): boolean => compareValues(a, b) === 0;
const elements = (value: Value): Value[] => value.arrayValue?.values ?? [];
const holds = (list: Value, value: Value): boolean =>
  elements(list).some((member) => equal(member, value));
const isNull = (value: Value): boolean => 'nullValue' in value;
const isNotANumber = (value: Value): boolean =>
  value.doubleValue !== undefined && Number.isNaN(toNumber(value));

/** Inequalities compare only within one type. */
const compared =
  (test: (order: number) => boolean) =>
  (value: Value, operand: Value): boolean =>
    typeRank(value) === typeRank(operand) && test(compareValues(value, operand));

const operators: Record<Comparison['op'], (value: Value, operand: Value) => boolean> = {
  EQUAL: equal,
  NOT_EQUAL: (value, operand) => !isNull(value) && !equal(value, operand),
  LESS_THAN: compared((order) => order < 0),
  LESS_THAN_OR_EQUAL: compared((order) => order <= 0),
  GREATER_THAN: compared((order) => order > 0),
  GREATER_THAN_OR_EQUAL: compared((order) => order >= 0),
  IN: (value, operand) => holds(operand, value),
  NOT_IN: (value, operand) => !isNull(value) && !holds(operand, value),
  ARRAY_CONTAINS: holds,
  ARRAY_CONTAINS_ANY: (value, operand) => elements(operand).some((wanted) => holds(value, wanted)),
  IS_NULL: isNull,
  IS_NOT_NULL: (value) => !isNull(value),
  IS_NAN: isNotANumber,
  IS_NOT_NAN: (value) => !isNull(value) && !isNotANumber(value),
};
