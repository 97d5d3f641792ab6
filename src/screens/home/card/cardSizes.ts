import { Platform } from 'react-native';

/** A card of the carousel; the builder of custom scenes takes its place. */
export const BIG_CARD_HEIGHT = Platform.OS === 'web' ? 360 : 350;
export const BIG_CARD_WIDTH = 290;
export const BIG_CARD_PADDING = 28;

/** A past chat until it is opened. */
export const SMALL_CARD_SIDE = 160;

/** The round picture on a small card; on a big one it is twice as wide. */
export const IMG_SIZE = 72;
