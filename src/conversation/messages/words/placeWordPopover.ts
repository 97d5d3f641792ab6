import type { Box } from '@/ui/dialogs/placePopover';

type Placing = {
  /** Seen from the list. */
  word: Box;
  card: { width: number; height: number };
  containerWidth: number;
};

const gap = 10;
const margin = 4;

/**
 * Puts the card above the word, or below where there is no room. It begins at the word and reaches
 * to the right, or ends there and reaches to the left.
 */
export function placeWordPopover({ word, card, containerWidth }: Placing) {
  const isAbove = word.y - card.height - gap >= 0;
  const reachesRight = word.x + card.width < containerWidth;
  const left = reachesRight ? word.x : Math.max(margin, word.x - card.width);
  return {
    isAbove,
    top: isAbove ? word.y - card.height - gap : word.y + word.height + gap,
    left,
    reachesRight,
    /** Where the pointer's tip is, seen from the card: above the word when neither side has room. */
    pointAt: Math.min(word.x, card.width),
  };
}
