import createIconSet from '@expo/vector-icons/createIconSet';
import glyphMap from './evaGlyphs.json';
import { evaFont } from './fonts';

/** The default pack. */
export const EvaIcons = createIconSet(glyphMap, 'eva', evaFont);
