import createIconSet from '@expo/vector-icons/createIconSet';
import FontAwesome from '@expo/vector-icons/FontAwesome5';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentType } from 'react';
import type { IconPackName } from '../iconPacks';
import evaGlyphs from './evaGlyphs.json';
import type { GlyphProps } from './glyphs';

/** What draws the glyphs of each pack. */
export const glyphs = {
  eva: createIconSet(evaGlyphs, 'eva', require('~/assets/fonts/EvaIcons.ttf')),
  fontAwesome: FontAwesome,
  material: MaterialIcons,
  materialCommunity: MaterialCommunityIcons,
} as Record<IconPackName | 'eva', ComponentType<GlyphProps>>;

/** A phone has all packs with it. */
export function preloadGlyphs() {}
