import { SPACER_SIZE } from '@/ui/theme/sizes';

/** The widest digit of the headline's number. */
const DIGIT_WIDTH = 42;

/**
 * The widths of the number's cell and of the labels beside it. They are equal where the room allows.
 * Elsewhere the labels keep what they need, and the number's cell narrows down to its digits.
 */
export function getHeadlineCells(
  count: number,
  room: number,
  labelWidth: number,
): { number: number; label: number } {
  const digits = String(count).length;
  const cell = (digits < 3 ? 40 : 48) * digits * 3;
  const roomForCells = room - 2 * SPACER_SIZE.md;
  const number = Math.min(cell, Math.max(DIGIT_WIDTH * digits, roomForCells - 2 * labelWidth));
  return { number, label: Math.min(cell, (roomForCells - number) / 2) };
}
