/**
 * In the browser the page's own style sheet (public/fonts) brings the text faces while the scripts
 * still load, in small files for each script.
 */
export const useAppFonts = () => {};

/** What a style names to be set in a face, with what stands in for letters that it lacks. */
export const fontFamilies = {
  inter: 'inter, system-ui, sans-serif',
  interBold: 'interBold, system-ui, sans-serif',
  feixenBold: 'feixenBold, system-ui, sans-serif',
};

/** Our faces ignore it, but Chinese, Japanese and Korean come from the system, bold only if asked. */
export const fontWeights: Record<string, 'normal' | 'bold'> = {
  [fontFamilies.inter]: 'normal',
  [fontFamilies.interBold]: 'bold',
  [fontFamilies.feixenBold]: 'bold',
};
