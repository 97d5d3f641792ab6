/** The icon packs that can be asked for by name. An icon without a pack is an Eva icon. */
export const iconPackEnum = {
  fontAwesome: 'fontAwesome',
  material: 'material',
  materialCommunity: 'materialCommunity',
} as const;

export type IconPackName = keyof typeof iconPackEnum;

/** Glyphs that a pack has under another name. */
export const otherGlyphNames: Record<string, Record<string, string>> = {
  eva: { reload: 'refresh' },
};
