const inCodes = (letters: string) =>
  Array.from(letters, (letter) => `\\u{${letter.codePointAt(0)?.toString(16)}}`).join('');

/** The part of a text that was marked, with its own blanks and breaks. */
export function findMarked(marked: string, text: string): string | undefined {
  const words = marked.match(/\S+/gu) ?? [];
  const find = (pieces: string[], gap: string) =>
    new RegExp(pieces.map(inCodes).join(gap), 'u').exec(text)?.[0];
  // Some languages set no blanks between their words, nor before their marks.
  return find(words, '\\s+') ?? find([...words.join('')], '\\s*');
}
