import { type RouteContext, readAccent, readText } from '../backend/route.ts';
import { ServiceError } from '../wire/http.ts';
import { translate } from './translator.ts';

/** Only what is prepared has a translation: the rest is refused, so that no text passes for its own. */
export async function translateText({ body }: Pick<RouteContext, 'body'>): Promise<object> {
  const text = readText(body, 'toTranslate');
  const from = readAccent(body, 'sourceLang');
  const translation = await translate(text, from, readAccent(body, 'targetLang'));
  if (translation) return { translation };
  throw new ServiceError('NOT_FOUND', 'The local services have no translation of this text.', 404);
}
