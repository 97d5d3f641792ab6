/** The few Material Community glyphs of the home screen, which then needs no table of 7,000. */
export const homeGlyphs = {
  'chevron-down': 0xf0140,
  'chevron-up': 0xf0143,
  fire: 0xf0238,
  trophy: 0xf0538,
  'trophy-outline': 0xf053a,
};
