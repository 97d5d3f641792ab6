import { useIsBigScreen } from '@/core/storage/screenSize';

const SMALL_FLAME_WIDTH = 102;
const SMALL_FLAME_HEIGHT = 144.5;
const SMALL_FLAME_WIDTH_SMALL_SCREEN = 71.4;
const SMALL_FLAME_HEIGHT_SMALL_SCREEN = 101.15;

/** The big flame is fitted into its box. */
const BIG_FLAME_WIDTH = 200;
const BIG_FLAME_HEIGHT = 266;
const BIG_FLAME_WIDTH_SMALL_SCREEN = 239.4;
const BIG_FLAME_HEIGHT_SMALL_SCREEN = 180;

const onBigScreens = {
  small: { width: SMALL_FLAME_WIDTH, height: SMALL_FLAME_HEIGHT },
  big: { width: BIG_FLAME_WIDTH, height: BIG_FLAME_HEIGHT },
};
const onPhones = {
  small: { width: SMALL_FLAME_WIDTH_SMALL_SCREEN, height: SMALL_FLAME_HEIGHT_SMALL_SCREEN },
  big: { width: BIG_FLAME_WIDTH_SMALL_SCREEN, height: BIG_FLAME_HEIGHT_SMALL_SCREEN },
};

export const useFlameSizes = () => (useIsBigScreen() ? onBigScreens : onPhones);
