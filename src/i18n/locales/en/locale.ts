import { common } from './common';
import { components } from './components';
import curriculum from './curriculum';
import { helpers } from './helpers';
import { screens } from './screens';

/** All English texts. Every other language has the same files and the same keys. */
export default { common, helpers, screens, components, ...curriculum };
