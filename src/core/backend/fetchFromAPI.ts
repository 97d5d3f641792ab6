import { processFlags } from '../config/flags';
import type { AuthUser } from '../records/account';
import type { apiV3Routers, fullApiRoutes } from './apiRoutes';
import { authFB } from './backend';
import { getBackendUrl } from './backendUrl';

type ApiOptions = {
  method?: 'GET' | 'POST' | 'DELETE';
  body?: unknown;
  /** Whose request it is. */
  user?: AuthUser | null;
};

/** What changes nothing in an account may go out in the name of whoever is signed in at that moment. */
type HarmlessRoute =
  | `${(typeof apiV3Routers)['CHAT_UTIL' | 'LLM']}/${string}`
  | (typeof fullApiRoutes)['GET_LOOPS_SUBSCRIPTION_STATUS' | 'POST_USER_RESET_PASSWORD'];

/**
 * A JSON request in the name of whoever is signed in, unless a user is named. The token is asked for
 * before anything is waited for, so a sign-out right after the call doesn't take it away.
 */
export async function getHTTPBody(options: ApiOptions = {}) {
  const { method = 'POST', body, user = authFB.currentUser } = options;
  const token = user ? await user.getIdToken() : 'null';
  return {
    method,
    body: body ? JSON.stringify(body) : undefined,
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
  };
}

/**
 * Calls a route of `fullApiRoutes`. Any answer but a success is a failure. Learners come and go while the
 * app waits, so whatever changes an account names whose it is.
 */
export async function fetchFromAPI<Route extends string>(
  route: Route,
  ...[options]: Route extends HarmlessRoute
    ? [options?: ApiOptions]
    : [options: ApiOptions & { user: AuthUser | null }]
): Promise<Response> {
  const version = processFlags.useDevApi ? 'apiv3dev' : 'apiv3';
  const address = `${getBackendUrl()}${version}${route}`;
  const request = await getHTTPBody(options);
  try {
    const response = await fetch(address, request);
    if (response.ok) return response;
    const { status, statusText } = response;
    throw new Error(
      `fetchfromApi to ${route} failed. See firebase functions logs.\nResponse: ${JSON.stringify({ status, statusText })}`,
    );
  } catch (error) {
    console.error(`fetchfromApi to ${route} failed`, error);
    throw error;
  }
}
