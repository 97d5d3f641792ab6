import type { Segmentation } from '@/speech/segmentation';

export type Word = {
  text: string;
  /** Its number in the message. */
  place: number;
  pronunciation?: string;
};

const linesOf = (text: string) => text.split('\n').map((line) => line.trim());

/** The words of each line. The breaks of a text stand inside the pieces that it was cut into. */
export function getWordLines({ segmentation, pronunciation }: Segmentation): Word[][] {
  const isPaired = pronunciation.length === segmentation.length;
  const lines: Word[][] = [[]];
  let count = 0;
  for (const [at, piece] of segmentation.entries()) {
    const readings = linesOf(pronunciation[at] ?? '').filter(Boolean);
    for (const [part, text] of linesOf(piece).entries()) {
      if (part > 0) lines.push([]);
      if (!text) continue;
      const reading = isPaired ? (readings.shift() ?? '') : undefined;
      lines.at(-1)?.push({ text, place: count, pronunciation: reading });
      count += 1;
    }
  }
  return lines;
}
