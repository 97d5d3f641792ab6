/**
 * Writes `src/core/utils/characterTables.ts` from the Unicode tables. Run it again only to move to
 * another version of Unicode: names and texts are judged by the same characters on every device.
 */
import { writeFileSync } from 'node:fs';
import emoji from '@unicode/unicode-15.1.0/Binary_Property/Extended_Pictographic/code-points.mjs';
import letters from '@unicode/unicode-15.1.0/General_Category/Letter/code-points.mjs';

/** Each range as its distance from the last one and its length less one, in base 36. */
function pack(codePoints) {
  const ranges = [];
  for (const codePoint of codePoints) {
    const last = ranges.at(-1);
    if (last?.end === codePoint - 1) last.end = codePoint;
    else ranges.push({ start: codePoint, end: codePoint });
  }
  return ranges
    .flatMap(({ start, end }, at) => [start - (ranges[at - 1]?.end ?? 0), end - start])
    .map((number) => number.toString(36))
    .join(' ');
}

const file = `/* Written by scripts/makers/make-character-tables.mjs from Unicode 15.1. */

/** Characters of the general category "letter". */
export const LETTERS =
  '${pack(letters)}';

/** Characters with the property "Extended_Pictographic". */
export const EMOJIS =
  '${pack(emoji)}';
`;

writeFileSync(new URL('../../src/core/utils/characterTables.ts', import.meta.url), file);
