import FontAwesomeIconsPack from '@expo/vector-icons/FontAwesome5';
import MaterialCommunityIconsPack from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIconsPack from '@expo/vector-icons/MaterialIcons';
import { useFonts } from 'expo-font';

/** The faces of the icons by family name. */
const appFonts: Record<string, number> = {
  eva: require('~/assets/fonts/EvaIcons.ttf'),
  ...MaterialCommunityIconsPack.font,
  ...MaterialIconsPack.font,
  ...FontAwesomeIconsPack.font,
};

/** Loads them with the start: a pack whose font comes later leaves its first icons blank for a moment. */
export const useAppFonts = () => useFonts(appFonts);

/**
 * What a style names to be set in a face. `app.json` builds these into the app, so that the first text
 * has them: Android knows each by its file's name, iOS by the name inside the file.
 */
export const fontFamilies = {
  inter: 'Inter-Regular',
  interBold: 'Inter-Bold',
  feixenBold: 'BricolageGrotesque-Bold',
};

/** None: asked for a weight, Android would look for another file of the family. */
export const fontWeights: Record<string, 'normal' | 'bold'> = {};
