import { registerRootComponent } from 'expo';
import { UIWrapper } from './UIWrapper';

export const showApp = () => registerRootComponent(UIWrapper);
