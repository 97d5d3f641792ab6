import { translateText } from '../../translation/translationRoute.ts';
import { notBuilt, type Routes } from '../route.ts';

export const chatUtilRoutes: Routes = {
  'POST /v3/chatUtil/tts': notBuilt('speech audio'),
  'GET /v3/chatUtil/speechToken': notBuilt('speech recognition'),
  'POST /v3/chatUtil/fairyDust': { forEveryone: translateText },
  'POST /v3/chatUtil/barrier': notBuilt('content filter'),
  'POST /v3/chatUtil/pronunciationHelp': notBuilt('pronunciation help'),
  'POST /v3/chatUtil/segment': notBuilt('word segmentation'),
};
