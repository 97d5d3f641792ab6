import createIconSet from '@expo/vector-icons/createIconSet';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';

/** The pack with its font compressed for browsers: a third of the original. */
export default createIconSet(
  MaterialCommunityIcons.getRawGlyphMap(),
  'materialCommunity',
  '/fonts/material-community-icons.woff2',
);
