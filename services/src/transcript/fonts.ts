import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { create } from 'fontkit';

function openFont(path: string) {
  const file = fileURLToPath(new URL(path, import.meta.url));
  return { file, glyphs: create(readFileSync(file)) };
}

/** Latin, Greek and Cyrillic letters. */
const regular = openFont('../../../assets/fonts/Inter-Regular.ttf');
const bold = openFont('../../../assets/fonts/Inter-Bold.ttf');
const chinese = openFont('../../fonts/NotoSansSC-Regular.ttf');
const japanese = openFont('../../fonts/NotoSansJP-Regular.ttf');
const korean = openFont('../../fonts/NotoSansKR-Regular.ttf');

export type Lettering = {
  /** Japanese draws many of the Chinese characters in its own way. */
  accent: string;
  isBold?: boolean;
};

/** A piece of a text with the file of the font that it is set in. */
export type Run = { text: string; font: string };

/** The text in pieces, each in a font that has its letters. What no font has shows as an empty box. */
export function chooseFonts(text: string, { accent, isBold }: Lettering): Run[] {
  const first = isBold ? bold : regular;
  const fonts = [first, ...(accent === 'jaJP' ? [japanese] : []), chinese, japanese, korean];
  const runs: Run[] = [];
  for (const letter of text) {
    const codePoint = letter.codePointAt(0) ?? 0;
    const { file } = fonts.find(({ glyphs }) => glyphs.hasGlyphForCodePoint(codePoint)) ?? first;
    const last = runs.at(-1);
    if (last?.font === file) last.text += letter;
    else runs.push({ text: letter, font: file });
  }
  return runs;
}
