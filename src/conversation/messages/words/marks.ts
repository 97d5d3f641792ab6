const MARKS = /^[\s!-/:-?«»„“”‘’…–—\u3001-\u3003\u3008-\u301f\uff01-\uff0f\uff1a-\uff1f]+$/;
const OPENING = /^[«„“‘(「『（《]/;

/** Chinese, Japanese and French set punctuation apart from its word. It has no meaning to ask for. */
export const isMark = (piece: string) => MARKS.test(piece);

/** The places of the pieces, word by word: a line never breaks between a word and its marks. */
export function groupWithMarks(pieces: string[]): number[][] {
  const groups: number[][] = [];
  let isOpened = false;
  for (const [place, piece] of pieces.entries()) {
    const opens: boolean = isMark(piece) && OPENING.test(piece);
    const last = groups.at(-1);
    if (last && (isOpened || (isMark(piece) && !opens))) last.push(place);
    else groups.push([place]);
    isOpened = opens;
  }
  return groups;
}
