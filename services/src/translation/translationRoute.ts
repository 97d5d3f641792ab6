import type { OpenContext } from '../backend/route.ts';
import { ServiceError } from '../wire/http.ts';
import { translate } from './translator.ts';

/** Only what is prepared has a translation: the rest is refused, so that no text passes for its own. */
export async function translateText({ body }: OpenContext<'translation'>): Promise<object> {
  const translation = await translate(body.toTranslate, body.sourceLang, body.targetLang);
  if (translation) return { translation };
  throw new ServiceError('NOT_FOUND', 'The local services have no translation of this text.', 404);
}
