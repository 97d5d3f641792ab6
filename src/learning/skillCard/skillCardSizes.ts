import { SPACER_SIZE } from '@/ui/theme/sizes';

/* Apart from the card, so that the home screen can make room for it before its code has come. */

export const ROW_HEIGHT = 64;

/** The height of a card whose description takes up to two lines. */
export const SKILL_PROGRESS_CARD_HEIGHT = ROW_HEIGHT + 2 * SPACER_SIZE.md;
