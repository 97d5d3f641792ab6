import { explainPronunciation, segmentText } from '~/services/src/speech/readings.ts';
import { createSpeechToken } from '~/services/src/speech/speechTokens.ts';
import { createSpeech } from '~/services/src/speech/textToSpeech.ts';
import { translateText } from '~/services/src/translation/translationRoute.ts';
import { isSafe } from '../chat/safety.ts';
import { openRoute, type RouteContext, type Routes, route } from '../route.ts';

export const chatUtilRoutes: Routes = {
  'POST /v3/chatUtil/tts': route('speech', createSpeech),
  'GET /v3/chatUtil/speechToken': route('nothing', createSpeechToken),
  'POST /v3/chatUtil/fairyDust': openRoute('translation', translateText),
  'POST /v3/chatUtil/barrier': route('filter', filterContent),
  'POST /v3/chatUtil/pronunciationHelp': route('pronunciation', explainPronunciation),
  'POST /v3/chatUtil/segment': route('segments', segmentText),
};

/** Judges {text, language} as a scene is judged; without a language by English words alone. */
function filterContent({ body }: RouteContext<'filter'>): object {
  return { isSafe: isSafe(body.text, body.language) };
}
