import { components } from './components';
import { helpers } from './helpers';
import { screens } from './screens';

export default { helpers, screens, components } as const;
