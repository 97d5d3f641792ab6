/*
 * Assembles the Japanese bundle by merging the folder's separate text modules into one
 * default-exported object.
 */
import { common } from './common';
import { components } from './components';
import curriculum from './curriculum';
import { helpers } from './helpers';
import { screens } from './screens';

/**
 * common, helpers, screens and components stay nested under their own names, while the top-level
 * keys of curriculum are spread in beside them. The spread comes last, so a curriculum key with
 * one of those four names would replace that whole section, not merge with it.
 */
export default { common, helpers, screens, components, ...curriculum };
