import { registerRootComponent } from 'expo';
import { UIWrapper } from './src/core/startup/UIWrapper';

registerRootComponent(UIWrapper);
