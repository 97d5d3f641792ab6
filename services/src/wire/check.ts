import * as v from 'valibot';
import { ServiceError } from './http.ts';

/** Ten times what the message field takes, and still read in a moment. */
export const LONGEST_TEXT = 10_000;
const LONGEST_NAME = 1500;

export const AnyText = v.pipe(v.string(), v.maxLength(LONGEST_TEXT));
export const Text = v.pipe(AnyText, v.nonEmpty());

/** What names something, such as an address or a field. The data file keeps only plain text. */
export const Name = v.pipe(
  v.string(),
  v.maxLength(LONGEST_NAME),
  v.regex(/^[^\p{Cc}\p{Cs}]*$/u, 'Only characters that can be printed are allowed'),
);

/** Of a document or a collection. With a "/" it would lead to another one. */
export const Id = v.pipe(Name, v.regex(/^(?!\.\.?$|__.*__$)[^/]+$/, 'This is no id'));

export const Count = v.pipe(v.number(), v.safeInteger(), v.minValue(0));

export const listOf = <Item extends v.GenericSchema>(item: Item, most: number) =>
  v.pipe(v.array(item), v.maxLength(most));

/** The library takes a list for an object, too. */
export const AnyObject = v.custom<Record<string, unknown>>(
  (input) => typeof input === 'object' && input !== null && !Array.isArray(input),
  'A JSON object is expected',
);

/** An object with these members; others are dropped. */
export const objectOf = <Entries extends v.ObjectEntries>(entries: Entries) =>
  v.pipe(AnyObject as v.GenericSchema<unknown>, v.object(entries));

/** What came from outside in the shape of the schema, or a refusal that says what is wrong where. */
export function check<Schema extends v.GenericSchema>(
  schema: Schema,
  input: unknown,
): v.InferOutput<Schema> {
  const result = v.safeParse(schema, input, { abortEarly: true });
  if (result.success) return result.output;
  const [issue] = result.issues;
  const place = v.getDotPath(issue)?.slice(0, 200);
  throw new ServiceError(
    'INVALID_ARGUMENT',
    `${place ? `"${place}"` : 'The request'} is not in order. ${explain(issue)}.`,
  );
}

/** The library's own sentences repeat what was sent, which may be long or a password. */
function explain({ message, input, expected, type }: v.BaseIssue<unknown>): string {
  if (!message.startsWith('Invalid ')) return message;
  if (input === undefined) return 'It is missing';
  if (expected === 'never') return 'There is no such member';
  return `Expected (${type.replaceAll('_', ' ')}): ${expected ?? 'another value'}`;
}
