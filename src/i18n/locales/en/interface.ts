import { components } from './components';
import { helpers } from './helpers';
import { screens } from './screens';

/** All English texts of the interface. Every other language has the same keys. */
export default { helpers, screens, components } as const;
