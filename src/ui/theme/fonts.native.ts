/** The text faces by family name; loaded when the app starts. */
export const appFonts: Record<string, number> = {
  inter: require('~/assets/fonts/Inter-Regular.ttf'),
  interBold: require('~/assets/fonts/Inter-Bold.ttf'),
  feixenBold: require('~/assets/fonts/BricolageGrotesque-Bold.ttf'),
};

/** What a style names to be set in a face. */
export const fontFamilies = { inter: 'inter', interBold: 'interBold', feixenBold: 'feixenBold' };

/** None: asked for a weight, Android would look for another file of the family. */
export const fontWeights: Record<string, 'normal' | 'bold'> = {};
