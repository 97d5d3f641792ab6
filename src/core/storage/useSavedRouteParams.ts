import { useEffect } from 'react';
import { KEYS_STRING } from '../config/dataNames';
import { isJsonString } from '../utils/text';
import { getString, set } from './keyValueStore';

/**
 * The parameters of a screen's route. Web addresses carry none, so after a reload the screen gets
 * those that it was last opened with.
 */
export function useSavedRouteParams<Params extends object>(
  route: { name?: string; params?: Params | object } | undefined,
): Partial<Params> | undefined {
  const key = `${KEYS_STRING.CACHED_ROUTE_PARAMS_PREFIX}${route?.name ?? 'undefinedRoute'}`;
  const given = route?.params && JSON.stringify(route.params);

  useEffect(() => {
    if (given) set(key, given);
  }, [key, given]);

  const text = given ?? getString(key);
  return text && isJsonString(text) ? JSON.parse(text) : undefined;
}
