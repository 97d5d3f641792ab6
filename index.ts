import { registerRootComponent } from 'expo';
import { UIWrapper } from '@/root/UIWrapper';

registerRootComponent(UIWrapper);
