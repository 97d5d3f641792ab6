import { processFlags } from '../config/flags';
import { authFB } from './backend';
import { getBackendUrl } from './backendUrl';

type ApiOptions = { method?: 'GET' | 'POST' | 'DELETE'; body?: unknown };

/**
 * A JSON request in the name of whoever is signed in. The token is asked for before anything is
 * waited for, so a sign-out right after the call doesn't take it away.
 */
export async function getHTTPBody({ method = 'POST', body }: ApiOptions = {}) {
  const token = authFB.currentUser ? await authFB.currentUser.getIdToken() : 'null';
  return {
    method,
    body: body ? JSON.stringify(body) : undefined,
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
  };
}

/** Calls a route of `fullApiRoutes`. Any answer but a success is a failure. */
export async function fetchFromAPI(route: string, options?: ApiOptions): Promise<Response> {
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
