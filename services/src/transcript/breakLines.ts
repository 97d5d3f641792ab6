/** Chinese and Japanese may break after each character, but not before a closing mark. */
const UNSPACED = String.raw`\p{sc=Han}\p{sc=Hiragana}\p{sc=Katakana}`;
const PIECES = new RegExp(
  String.raw`[\p{Ps}\p{Pi}]*[${UNSPACED}][ー\p{Po}\p{Pe}\p{Pf}]* *|[^ ${UNSPACED}]+ *`,
  'gu',
);

/** The text in lines that fit. Only a word that is longer than a line is cut. */
export function breakLines(text: string, fits: (line: string) => boolean): string[] {
  return text.split('\n').flatMap((paragraph) => {
    const words: string[] = paragraph.match(PIECES) ?? [];
    const lines: string[] = [];
    let line = '';
    for (const piece of words.flatMap((word) => (fits(word.trimEnd()) ? [word] : [...word]))) {
      if (line && !fits((line + piece).trimEnd())) {
        lines.push(line.trimEnd());
        line = '';
      }
      line += piece;
    }
    return [...lines, line.trimEnd()];
  });
}
