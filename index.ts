import { launch } from '@/root/launch';

launch();
