import type { Access } from '../rules/access.ts';
import { check } from '../wire/check.ts';
import type { Doc, Documents } from './documents.ts';
import { toWire } from './listen.ts';
import { Query } from './query.ts';
import {
  type Aggregation,
  AggregationRequest,
  BatchGetRequest,
  QueryRequest,
  type StructuredQuery,
  type Value,
} from './schemas.ts';
import { formatTime, getField, parseFieldPath, toNumber } from './values.ts';
import { commitForApp } from './write.ts';

interface Call {
  /** The document, or the database's root, that the call's address names. */
  parent: string;
  body: unknown;
  documents: Documents;
  access: Access;
}

/** The calls with a single answer: transactions, counts and the "lite" client use them. */
export const calls: Record<string, (call: Call) => unknown> = {
  batchGet({ body, documents, access }) {
    const readTime = formatTime(documents.now());
    return check(BatchGetRequest, body).documents.map((name) => {
      const doc = documents.get(name);
      access.get(name, doc);
      return doc ? { found: toWire(doc), readTime } : { missing: name, readTime };
    });
  },

  commit: ({ body, documents, access }) => commitForApp(body, documents, access),

  runQuery(call) {
    const readTime = formatTime(call.documents.now());
    const docs = find(call, check(QueryRequest, call.body).structuredQuery);
    if (docs.length === 0) return [{ readTime }];
    return docs.map((doc) => ({ document: toWire(doc), readTime }));
  },

  runAggregationQuery(call) {
    const request = check(AggregationRequest, call.body);
    const { structuredQuery, aggregations } = request.structuredAggregationQuery;
    const docs = find(call, structuredQuery);
    const aggregateFields = Object.fromEntries(
      aggregations.map((aggregation) => [aggregation.alias, aggregate(aggregation, docs)]),
    );
    return [{ result: { aggregateFields }, readTime: formatTime(call.documents.now()) }];
  },
};

function find({ parent, documents, access }: Call, structured: StructuredQuery): Doc[] {
  const query = new Query(parent, structured);
  access.list(query.collection, structured.where);
  return query.read(documents);
}

function aggregate({ sum, avg }: Aggregation, docs: readonly Doc[]): Value {
  const field = sum ?? avg;
  if (!field) return { integerValue: String(docs.length) };
  const path = parseFieldPath(field.field.fieldPath);
  const values = docs.flatMap((doc) => {
    const value = getField(doc.fields, path);
    return value && ('integerValue' in value || 'doubleValue' in value) ? [value] : [];
  });
  const total = values.reduce((result, value) => result + toNumber(value), 0);
  if (avg) return values.length > 0 ? { doubleValue: total / values.length } : { nullValue: null };
  return values.every((value) => 'integerValue' in value)
    ? { integerValue: String(total) }
    : { doubleValue: total };
}
