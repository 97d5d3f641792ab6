import { Dimensions } from 'react-native';
import { SPACER_SIZE } from '../theme/sizes';

export const LESSON_DETAIL_CARD_WIDTH =
  Math.round(Dimensions.get('window').width) - 2 * SPACER_SIZE.md;
export const LESSON_DETAIL_CARD_MAX_WIDTH = 355;
export const LESSON_DETAIL_CARD_HEIGHT = 268;
export const LESSON_BUBBLE_WIDTH = 90;
export const LESSON_BUBBLE_WIDTH_SMALL = 100;
