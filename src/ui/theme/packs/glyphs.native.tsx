import createIconSet from '@expo/vector-icons/createIconSet';
import FontAwesomeIconsPack from '@expo/vector-icons/FontAwesome5';
import MaterialCommunityIconsPack from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIconsPack from '@expo/vector-icons/MaterialIcons';
import type { ComponentType } from 'react';
import type { IconPackName } from '../iconPacks';
import evaGlyphs from './evaGlyphs.json';
import type { GlyphProps } from './glyphs';

/** What draws the glyphs of each pack. */
export const glyphs = {
  eva: createIconSet(evaGlyphs, 'eva', require('~/assets/fonts/EvaIcons.ttf')),
  fontAwesome: FontAwesomeIconsPack,
  material: MaterialIconsPack,
  materialCommunity: MaterialCommunityIconsPack,
} as Record<IconPackName | 'eva', ComponentType<GlyphProps>>;

/** A phone has all packs with it. */
export function preloadGlyphs() {}
