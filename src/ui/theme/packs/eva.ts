import createIconSet from '@expo/vector-icons/createIconSet';
import { evaFont } from '../fonts';
import glyphMap from './evaGlyphs.json';

/** The default pack. */
export const EvaIcons = createIconSet(glyphMap, 'eva', evaFont);
