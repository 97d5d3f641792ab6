import type { OpenContext } from '../backend/route.ts';
import { translate } from './translator.ts';

/** Only what is prepared has a translation. The rest gets an empty one, so that no text passes for its own. */
export async function translateText({ body }: OpenContext<'translation'>): Promise<object> {
  const translation = await translate(body.toTranslate, body.sourceLang, body.targetLang);
  return { translation: translation ?? '' };
}
