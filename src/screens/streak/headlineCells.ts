import { SPACER_SIZE } from '@/ui/theme/sizes';

/** The widest digit of the headline's number. */
const DIGIT_WIDTH = 42;

/**
 * The widths of the number's cell and of the labels beside it. They are equal where the room allows;
 * elsewhere the number takes what its digits need, and the labels share the rest.
 */
export function getHeadlineCells(count: number, room: number): { number: number; label: number } {
  const digits = String(count).length;
  const cell = (digits < 3 ? 40 : 48) * digits * 3;
  const roomForCells = room - 2 * SPACER_SIZE.md;
  if (3 * cell <= roomForCells) return { number: cell, label: cell };
  const number = DIGIT_WIDTH * digits;
  return { number, label: Math.min(cell, (roomForCells - number) / 2) };
}
