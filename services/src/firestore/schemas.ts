/** What a client may send to the database, in the JSON form of the wire protocol. */
import * as v from 'valibot';
import { AnyObject, Count, Id, listOf, Name, objectOf } from '../wire/check.ts';

const MOST_WRITES = 500;
const MOST_PARTS = 100;
/** Of "in", "not in" and "contains any"; the real database takes no more either. */
const MOST_CHOICES = 30;

/** Where the protocol offers a choice, two answers would be read in two ways. */
const onlyOne = <Input extends object>(...names: string[]) =>
  v.check<Input, string>(
    (input) => names.filter((name) => name in input).length === 1,
    `Exactly one of ${names.join(', ')} is expected`,
  );

const oneOf = <Entries extends v.ObjectEntries>(entries: Entries) =>
  v.pipe(v.partial(v.strictObject(entries)), onlyOne(...Object.keys(entries)));

/** projects/P/databases/D/documents, then collections and documents by turns. */
const pathOf = (pattern: RegExp) =>
  v.pipe(
    Name,
    v.check(
      (path) => pattern.test(path) && path.split('/').every((id) => v.is(Id, id)),
      "This is no document's name",
    ),
  );

export const DocumentName = pathOf(
  /^projects\/[^/]+\/databases\/[^/]+\/documents(\/[^/]+\/[^/]+)+$/,
);
export const Parent = pathOf(/^projects\/[^/]+\/databases\/[^/]+\/documents(\/[^/]+\/[^/]+)*$/);

const Time = v.pipe(
  v.string(),
  v.regex(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d{1,9})?Z$/, 'This is no time'),
  v.check((time) => !Number.isNaN(Date.parse(time)), 'This is no time'),
);

const isOf64Bits = (text: string): boolean =>
  /^-?\d{1,19}$/.test(text) && BigInt.asIntN(64, BigInt(text)) === BigInt(text);

const numbers = {
  integerValue: v.union([
    v.pipe(v.string(), v.check(isOf64Bits, 'This is no whole number of 64 bits')),
    v.pipe(v.number(), v.safeInteger()),
  ]),
  doubleValue: v.union([
    v.pipe(v.number(), v.finite()),
    v.picklist(['NaN', 'Infinity', '-Infinity', '-0']),
  ]),
};

const degrees = (most: number) =>
  v.optional(v.pipe(v.number(), v.minValue(-most), v.maxValue(most)));

const plainValues = {
  ...numbers,
  nullValue: v.nullable(v.literal('NULL_VALUE')),
  booleanValue: v.boolean(),
  timestampValue: Time,
  stringValue: v.string(),
  bytesValue: v.pipe(v.string(), v.regex(/^[\w+/-]*={0,2}$/, 'This is no base64')),
  referenceValue: DocumentName,
  geoPointValue: objectOf({ latitude: degrees(90), longitude: degrees(180) }),
};

/** A stored value: one key, which names its type. */
export type Value = Partial<v.InferOutput<v.ObjectSchema<typeof plainValues, undefined>>> & {
  arrayValue?: { values?: Value[] };
  mapValue?: { fields?: Fields };
};
export type Fields = Record<string, Value>;

const Values = objectOf({ values: v.optional(v.array(v.lazy(() => Value))) });

const FieldName = v.pipe(Name, v.regex(/^(?!__.*__$)./s, "This is no field's name"));

/** As pairs, since the library's own maps drop a field named "constructor" without a word. */
export const Fields: v.GenericSchema<unknown, Fields> = v.pipe(
  AnyObject,
  v.transform((fields) => Object.entries(fields)),
  v.array(v.tuple([FieldName, v.lazy(() => Value)])),
  v.transform((pairs) => Object.fromEntries(pairs)),
);

export const Value: v.GenericSchema<unknown, Value> = oneOf({
  ...plainValues,
  arrayValue: Values,
  mapValue: objectOf({ fields: v.optional(Fields) }),
});

const transforms = {
  setToServerValue: v.optional(v.literal('REQUEST_TIME')),
  increment: v.optional(oneOf(numbers)),
  minimum: v.optional(oneOf(numbers)),
  maximum: v.optional(oneOf(numbers)),
  appendMissingElements: v.optional(Values),
  removeAllFromArray: v.optional(Values),
};

/** A change that depends on what is stored, such as "add 1". */
const Transform = v.pipe(
  v.object({ fieldPath: Name, ...transforms }),
  onlyOne(...Object.keys(transforms)),
);
export type Transform = v.InferOutput<typeof Transform>;

const Write = v.pipe(
  v.object({
    update: v.optional(v.object({ name: DocumentName, fields: v.optional(Fields) })),
    delete: v.optional(DocumentName),
    verify: v.optional(DocumentName),
    updateMask: v.optional(objectOf({ fieldPaths: v.optional(listOf(Name, MOST_WRITES)) })),
    updateTransforms: v.optional(listOf(Transform, MOST_WRITES)),
    currentDocument: v.optional(oneOf({ exists: v.boolean(), updateTime: Time })),
  }),
  onlyOne('update', 'delete', 'verify'),
);
export type Write = v.InferOutput<typeof Write>;

/** How many values a write seeks in the document's lists; everybody waits meanwhile. */
const countSought = ({ updateTransforms = [] }: Write): number =>
  updateTransforms.reduce((sum, { appendMissingElements, removeAllFromArray }) => {
    const list = appendMissingElements ?? removeAllFromArray;
    return sum + (list ? Math.max(1, list.values?.length ?? 0) : 0);
  }, 0);

const Field = v.object({ fieldPath: Name });

const Comparison = v.object({
  field: Field,
  op: v.picklist([
    'EQUAL',
    'NOT_EQUAL',
    'LESS_THAN',
    'LESS_THAN_OR_EQUAL',
    'GREATER_THAN',
    'GREATER_THAN_OR_EQUAL',
    'IN',
    'NOT_IN',
    'ARRAY_CONTAINS',
    'ARRAY_CONTAINS_ANY',
  ]),
  value: Value,
});

/** With how many values a field is compared; "equal" takes a list as one. */
const countChoices = ({ op, value }: v.InferOutput<typeof Comparison>): number =>
  /^(IN|NOT_IN|ARRAY_CONTAINS_ANY)$/.test(op) ? (value.arrayValue?.values?.length ?? 0) : 1;

const fieldFilters = {
  fieldFilter: v.pipe(
    Comparison,
    v.check(
      (comparison) => countChoices(comparison) <= MOST_CHOICES,
      `A field can be compared with at most ${MOST_CHOICES} values`,
    ),
  ),
  unaryFilter: v.object({
    field: Field,
    op: v.picklist(['IS_NULL', 'IS_NOT_NULL', 'IS_NAN', 'IS_NOT_NAN']),
  }),
};

export type Filter = Partial<v.InferOutput<v.ObjectSchema<typeof fieldFilters, undefined>>> & {
  compositeFilter?: { op: 'AND' | 'OR'; filters: Filter[] };
};

const Filter: v.GenericSchema<unknown, Filter> = oneOf({
  ...fieldFilters,
  compositeFilter: v.object({
    op: v.picklist(['AND', 'OR']),
    filters: listOf(
      v.lazy(() => Filter),
      MOST_PARTS,
    ),
  }),
});

const countParts = ({ compositeFilter, fieldFilter }: Filter): number =>
  compositeFilter
    ? compositeFilter.filters.reduce((sum, part) => sum + countParts(part), 0)
    : fieldFilter
      ? countChoices(fieldFilter)
      : 1;

const Cursor = objectOf({
  values: v.optional(listOf(Value, MOST_PARTS)),
  before: v.optional(v.boolean()),
});
export type Cursor = v.InferOutput<typeof Cursor>;

const Order = v.object({
  field: Field,
  direction: v.optional(v.picklist(['ASCENDING', 'DESCENDING'])),
});

const StructuredQuery = v.object({
  from: v.strictTuple([v.object({ collectionId: Id, allDescendants: v.optional(v.boolean()) })]),
  where: v.optional(
    v.pipe(
      Filter,
      v.check((filter) => countParts(filter) <= MOST_PARTS, 'The filter has too many parts'),
    ),
  ),
  orderBy: v.optional(listOf(Order, MOST_PARTS)),
  startAt: v.optional(Cursor),
  endAt: v.optional(Cursor),
  offset: v.optional(Count),
  limit: v.optional(v.union([Count, v.object({ value: Count })])),
});
export type StructuredQuery = v.InferOutput<typeof StructuredQuery>;

const Aggregation = v.pipe(
  v.object({
    alias: Name,
    count: v.optional(AnyObject),
    sum: v.optional(v.object({ field: Field })),
    avg: v.optional(v.object({ field: Field })),
  }),
  onlyOne('count', 'sum', 'avg'),
);
export type Aggregation = v.InferOutput<typeof Aggregation>;

export const BatchGetRequest = v.object({ documents: listOf(DocumentName, MOST_WRITES) });

/** Also a message of the Write stream. */
export const CommitRequest = objectOf({
  writes: v.pipe(
    v.optional(listOf(Write, MOST_WRITES), []),
    v.check(
      (writes) => writes.reduce((sum, write) => sum + countSought(write), 0) <= MOST_PARTS,
      `At most ${MOST_PARTS} values can be added to lists or taken out of them at once`,
    ),
  ),
});

export const QueryRequest = v.object({ structuredQuery: StructuredQuery });

export const AggregationRequest = v.object({
  structuredAggregationQuery: v.object({
    structuredQuery: StructuredQuery,
    aggregations: listOf(Aggregation, 5),
  }),
});

/** The target's own fault ends only the target, so it is checked apart from its message. */
export const TargetRequest = v.pipe(
  v.object({
    query: v.optional(v.object({ parent: Parent, structuredQuery: StructuredQuery })),
    documents: v.optional(v.object({ documents: v.strictTuple([DocumentName]) })),
    resumeToken: v.optional(Name),
    readTime: v.optional(Time),
  }),
  onlyOne('query', 'documents'),
);
export type TargetRequest = v.InferOutput<typeof TargetRequest>;

/** A message of the Listen stream. */
export const ListenRequest = v.pipe(
  v.object({
    addTarget: v.optional(v.looseObject({ targetId: Count })),
    removeTarget: v.optional(Count),
  }),
  onlyOne('addTarget', 'removeTarget'),
);
