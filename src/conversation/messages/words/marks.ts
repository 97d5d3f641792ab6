const MARKS = /^[\s!-/:-?«»„“”‘’…–—\u3001-\u3003\u3008-\u301f\uff01-\uff0f\uff1a-\uff1f]+$/;
const OPENING = /^[«„“‘(「『（《]/;

/** Chinese, Japanese and French set punctuation apart from its word. It has no meaning to ask for. */
export const isMark = (piece: string) => MARKS.test(piece);

/** The pieces, word by word: a line never breaks between a word and its marks. */
export function groupWithMarks<Piece extends { text: string }>(pieces: Piece[]): Piece[][] {
  const groups: Piece[][] = [];
  let isOpened = false;
  for (const piece of pieces) {
    const opens: boolean = isMark(piece.text) && OPENING.test(piece.text);
    const last = groups.at(-1);
    if (last && (isOpened || (isMark(piece.text) && !opens))) last.push(piece);
    else groups.push([piece]);
    isOpened = opens;
  }
  return groups;
}
