/*
 * Hands the root component to Expo, which mounts it at launch.
 */
import { registerRootComponent } from 'expo';
import { Root } from '@/root/Root';

registerRootComponent(Root);
