/** The part of a text that was marked, with its own blanks and breaks. */
export function findMarked(marked: string, text: string): string | undefined {
  const letters = marked.match(/\S/gu) ?? [];
  const codes = letters.map((letter) => `\\u{${letter.codePointAt(0)?.toString(16)}}`);
  return new RegExp(codes.join('\\s*'), 'u').exec(text)?.[0];
}
