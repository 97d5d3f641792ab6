import createIconSet from '@expo/vector-icons/createIconSet';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';

/** The pack with its font compressed for browsers: a third of the original. */
export default createIconSet(
  MaterialIcons.getRawGlyphMap(),
  'material',
  '/fonts/material-icons.woff2',
);
