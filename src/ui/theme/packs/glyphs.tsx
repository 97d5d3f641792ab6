import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { loadedLater } from '@/core/utils/loadedLater';
import type { IconPackName } from '../iconPacks';
import evaGlyphs from './evaGlyphs.json';
import { homeGlyphs } from './homeGlyphs';

export type GlyphProps = { name: string; size: number; color: string };

/** Draws the glyphs of a font that the page's style sheet (public/fonts) brings. */
const packOf =
  (fontFamily: string, codePoints: Record<string, number>) =>
  ({ name, size, color }: GlyphProps) => {
    const codePoint = codePoints[name];
    return (
      <Text selectable={false} style={{ fontFamily, fontSize: size, color }}>
        {codePoint ? String.fromCodePoint(codePoint) : '?'}
      </Text>
    );
  };

const HomeMaterial = packOf('homeMaterial', homeGlyphs.material);
const HomeCommunity = packOf('homeMaterialCommunity', homeGlyphs.materialCommunity);

const MaterialCommunityIconsPack = loadedLater(async () => {
  const table = await import(
    '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/MaterialCommunityIcons.json'
  );
  return packOf('materialCommunity', table.default);
});

const MaterialIconsPack = loadedLater(async () => {
  const table = await import(
    '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/MaterialIcons.json'
  );
  return packOf('material', table.default);
});

const FontAwesomeIconsPack = loadedLater<GlyphProps>(
  async () => (await import('@expo/vector-icons/FontAwesome5')).default,
);

/**
 * What draws the glyphs of each pack. In the browser the big packs come when they are first
 * needed: their glyph tables alone weigh as much as a screen.
 */
export const glyphs: Record<IconPackName | 'eva', ComponentType<GlyphProps>> = {
  eva: packOf('eva', evaGlyphs),
  fontAwesome: FontAwesomeIconsPack,
  material: (props) =>
    props.name in homeGlyphs.material ? (
      <HomeMaterial {...props} />
    ) : (
      <MaterialIconsPack {...props} />
    ),
  materialCommunity: (props) =>
    props.name in homeGlyphs.materialCommunity ? (
      <HomeCommunity {...props} />
    ) : (
      <MaterialCommunityIconsPack {...props} />
    ),
};

/** Fetches the packs that most screens draw from. A font that fails is asked for again by its glyphs. */
export function preloadGlyphs() {
  MaterialCommunityIconsPack.preload();
  MaterialIconsPack.preload();
  for (const family of ['material', 'materialCommunity']) {
    document.fonts.load(`1em ${family}`).catch(() => {});
  }
}
