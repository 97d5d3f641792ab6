import createIconSet from '@expo/vector-icons/createIconSet';
import glyphMap from './evaGlyphs.json';

/** The default pack. */
export const EvaIcons = createIconSet(
  glyphMap,
  'eva',
  require('../../../assets/fonts/EvaIcons.ttf'),
);
