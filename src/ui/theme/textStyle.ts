import type { TextStyle } from 'react-native';
import { fontFamilies } from './fonts';
import { FONT_SIZE, type Size } from './sizes';

export type TextCategory =
  'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6' | 's1' | 's2' | 'p1' | 'p2' | 'c1' | 'c2' | 'label';

/** The type scale. The bold ones keep their size and weight; h1 to h3 are set in the display face. */
const categories: Record<TextCategory, { fontSize: number; bold?: boolean }> = {
  h1: { fontSize: 36 },
  h2: { fontSize: 30 },
  h3: { fontSize: 26 },
  h4: { fontSize: 24 },
  h5: { fontSize: 24, bold: true },
  h6: { fontSize: 20, bold: true },
  s1: { fontSize: 18, bold: true },
  s2: { fontSize: 15 },
  p1: { fontSize: 15 },
  p2: { fontSize: 13 },
  c1: { fontSize: 12 },
  c2: { fontSize: 12 },
  label: { fontSize: 12 },
};

export type TypeOptions = {
  category?: TextCategory;
  size?: Size | number;
  weight?: 'bold' | 'normal' | number | `${number}`;
  /** Whether to use the display face; h1 to h3 do so by themselves. */
  shouldUseFeixen?: boolean;
};

const isBold = (weight: TypeOptions['weight']) => weight === 'bold' || Number(weight) >= 600;

/** Each weight is a family of its own. */
export function fontFamilyOf({ category = 'p1', weight, shouldUseFeixen }: TypeOptions): string {
  if (shouldUseFeixen ?? ['h1', 'h2', 'h3'].includes(category)) return fontFamilies.feixenBold;
  return categories[category].bold || isBold(weight) ? fontFamilies.interBold : fontFamilies.inter;
}

/** The size of a text. The titles h5, h6 and s1 keep theirs, whatever size is asked for. */
export function fontSizeOf({ category = 'p1', size }: TypeOptions): number {
  const { fontSize, bold: isTitle } = categories[category];
  if (size === undefined || isTitle) return fontSize;
  return typeof size === 'number' ? size : FONT_SIZE[size];
}

/** Lines of titles stand closer than those of running text. */
export function lineHeightOf(fontSize: number): TextStyle['lineHeight'] {
  return Math.round(fontSize * (fontSize > 18 ? 1.25 : 1.45));
}
