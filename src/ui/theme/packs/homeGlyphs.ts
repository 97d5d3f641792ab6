/**
 * The few glyphs of the home screen, which then needs neither the tables nor the fonts of the big
 * packs. public/fonts has a font of exactly these for each pack.
 */
export const homeGlyphs = {
  material: { 'local-fire-department': 0xef55 },
  materialCommunity: {
    'chevron-down': 0xf0140,
    'chevron-up': 0xf0143,
    trophy: 0xf0538,
    'trophy-outline': 0xf053a,
  },
};
