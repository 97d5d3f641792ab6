import { explainPronunciation, segmentText } from '~/services/src/speech/readings.ts';
import { createSpeechToken } from '~/services/src/speech/speechTokens.ts';
import { createSpeech } from '~/services/src/speech/textToSpeech.ts';
import { translateText } from '~/services/src/translation/translationRoute.ts';
import { isSafe } from '../chat/safety.ts';
import { type RouteContext, type Routes, readAccent, readText } from '../route.ts';

export const chatUtilRoutes: Routes = {
  'POST /v3/chatUtil/tts': createSpeech,
  'GET /v3/chatUtil/speechToken': createSpeechToken,
  'POST /v3/chatUtil/fairyDust': { forEveryone: translateText },
  'POST /v3/chatUtil/barrier': filterContent,
  'POST /v3/chatUtil/pronunciationHelp': explainPronunciation,
  'POST /v3/chatUtil/segment': segmentText,
};

/** Judges {text, language} as a scene is judged; without a language by English words alone. */
function filterContent({ body }: RouteContext): object {
  const accent = body.language === undefined ? 'enUS' : readAccent(body, 'language');
  return { isSafe: isSafe(readText(body, 'text'), accent) };
}
