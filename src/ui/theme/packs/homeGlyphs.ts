/**
 * The few Material Community glyphs of the home screen, which then needs neither the table nor the
 * font of all 7,000. public/fonts has a font of exactly these.
 */
export const homeGlyphs = {
  'chevron-down': 0xf0140,
  'chevron-up': 0xf0143,
  fire: 0xf0238,
  trophy: 0xf0538,
  'trophy-outline': 0xf053a,
};
