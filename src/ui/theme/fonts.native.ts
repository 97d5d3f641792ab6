import FontAwesomeIconsPack from '@expo/vector-icons/FontAwesome5';
import MaterialCommunityIconsPack from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIconsPack from '@expo/vector-icons/MaterialIcons';

/**
 * The faces of texts and icons by family name; loaded when the app starts. A pack whose font comes
 * later leaves its first icons blank for a moment.
 */
export const appFonts: Record<string, number> = {
  inter: require('~/assets/fonts/Inter-Regular.ttf'),
  interBold: require('~/assets/fonts/Inter-Bold.ttf'),
  feixenBold: require('~/assets/fonts/BricolageGrotesque-Bold.ttf'),
  eva: require('~/assets/fonts/EvaIcons.ttf'),
  ...MaterialCommunityIconsPack.font,
  ...MaterialIconsPack.font,
  ...FontAwesomeIconsPack.font,
};

/** What a style names to be set in a face. */
export const fontFamilies = { inter: 'inter', interBold: 'interBold', feixenBold: 'feixenBold' };

/** None: asked for a weight, Android would look for another file of the family. */
export const fontWeights: Record<string, 'normal' | 'bold'> = {};
