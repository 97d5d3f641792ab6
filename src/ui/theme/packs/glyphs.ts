import { type ComponentType, lazy } from 'react';
import type { IconPackName } from '../iconPacks';
import { EvaIcons } from './eva';

export type GlyphProps = { name: string; size: number; color: string };

/**
 * What draws the glyphs of each pack. In the browser the big packs come when they are first
 * needed: their glyph tables alone weigh as much as a screen.
 */
export const glyphs: Record<IconPackName | 'eva', ComponentType<GlyphProps>> = {
  eva: EvaIcons as ComponentType<GlyphProps>,
  fontAwesome: lazy(() => import('@expo/vector-icons/FontAwesome5')) as ComponentType<GlyphProps>,
  material: lazy(() => import('./material')) as ComponentType<GlyphProps>,
  materialCommunity: lazy(() => import('./materialCommunity')) as ComponentType<GlyphProps>,
};
