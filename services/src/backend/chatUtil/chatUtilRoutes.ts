import { explainPronunciation, segmentText } from '../../speech/readings.ts';
import { createSpeechToken } from '../../speech/speechTokens.ts';
import { createSpeech } from '../../speech/textToSpeech.ts';
import { translateText } from '../../translation/translationRoute.ts';
import { notBuilt, type Routes } from '../route.ts';

export const chatUtilRoutes: Routes = {
  'POST /v3/chatUtil/tts': createSpeech,
  'GET /v3/chatUtil/speechToken': createSpeechToken,
  'POST /v3/chatUtil/fairyDust': { forEveryone: translateText },
  'POST /v3/chatUtil/barrier': notBuilt('content filter'),
  'POST /v3/chatUtil/pronunciationHelp': explainPronunciation,
  'POST /v3/chatUtil/segment': segmentText,
};
