import { iconPackEnum } from './iconPacks';

/** The names that sizes go by; the tables below turn them into layout points. */
export const sizeEnum = {
  na: 'na',
  xs: 'xs',
  sm: 'sm',
  smd: 'smd',
  md: 'md',
  lg: 'lg',
  xl: 'xl',
  xxl: 'xxl',
  xxxl: 'xxxl',
} as const;

export type Size = keyof typeof sizeEnum;
type SizeTable = Readonly<Record<Size, number>>;

const names = Object.values(sizeEnum);

/** A table from its nine values, in the order of the size names. */
function sizes(
  ...values: [number, number, number, number, number, number, number, number, number]
) {
  return Object.fromEntries(names.map((name, index) => [name, values[index]])) as SizeTable;
}

/** Margins, paddings and gaps. */
export const SPACER_SIZE = sizes(0, 6, 8, 12, 16, 24, 32, 40, 48);
export const CARD_RADIUS = sizes(0, 2, 4, 6, 8, 12, 16, 26, 32);
export const CARD_PADDING = sizes(0, 4, 8, 12, 16, 24, 32, 40, 48);

/** A card's shadow: how far it falls, how strong and how soft it is, and its depth on Android. */
export const CARD_OFFSET_HEIGHT = sizes(1, 0.5, 1, 2, 2, 3, 4, 5, 6);
export const CARD_SHADOW_OPACITY = sizes(0, 0.11, 0.22, 0.235, 0.25, 0.29, 0.32, 0.36, 0.4);
export const SHADOW_RADIUS = sizes(0, 1.11, 2.22, 2.92, 3.84, 4.65, 5.46, 6.68, 8.32);
export const CARD_ELEVATION = sizes(0, 1, 3, 4, 5, 7, 9, 11, 13);

export const BUTTON_HEIGHT = sizes(0, 24, 32, 36, 40, 48, 56, 64, 72);
export const ICON_SIZE = sizes(0, 14, 16, 20, 24, 32, 40, 48, 56);
export const FONT_SIZE = sizes(0, 10, 12, 13, 14, 16, 18, 20, 24);
export const COUNTRY_FLAGS_SIZE = sizes(12, 16, 24, 28, 32, 48, 64, 96, 128);
export const DIVIDER_HEIGHT = sizes(0, 1, 1, 2, 2, 3, 4, 5, 6);
export const ACTION_ICON_SIZE = ICON_SIZE;
export const ACTION_ICON_RADIUS = sizes(0, 2, 4, 6, 8, 12, 16, 20, 24);
export const AVATAR_SIZE = sizes(0, 24, 24, 32, 38, 48, 64, 96, 128);

/** The glyph that stands for what the tutor found in a learner's message. */
export const CORRECTNESS_ICON_ENUM = {
  correct: { name: 'check-all', pack: iconPackEnum.materialCommunity },
  flagged: { name: 'check', pack: iconPackEnum.materialCommunity },
  bigdiff: { name: 'tilde', pack: iconPackEnum.materialCommunity },
  error: { name: 'minus-thick', pack: iconPackEnum.materialCommunity },
  failed: { name: 'signal-wifi-off', pack: iconPackEnum.material },
  unknown: { name: 'minus-thick', pack: iconPackEnum.materialCommunity },
} as const;
