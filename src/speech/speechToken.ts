import { fullApiRoutes } from '@/core/backend/apiRoutes';
import { fetchFromAPI } from '@/core/backend/fetchFromAPI';

const LIFETIME = 9 * 60 * 1000;

export type SpeechToken = {
  /** Empty when there is none; `error` then says why. */
  token: string;
  region: string;
  fetchType: 'read' | 'fetch';
  error?: unknown;
};

/** Kept in memory only: whoever holds the token can use the speech service in our name. */
let kept: { token: string; region: string; fetchedAt: number } | undefined;

/** After a failure the token may be the reason: the next start asks for another one. */
export function forgetToken() {
  kept = undefined;
}

/** What the speech service asks for, from the last nine minutes or from the backend. */
export async function getTokenOrRefresh(): Promise<SpeechToken> {
  // Also after the device's clock was set back, nobody knows how old the token is.
  if (kept && Math.abs(Date.now() - kept.fetchedAt) <= LIFETIME) {
    return { token: kept.token, region: kept.region, fetchType: 'read' };
  }
  kept = undefined;
  try {
    const response = await fetchFromAPI(fullApiRoutes.GET_CHAT_UTIL_STT_TOKEN, { method: 'GET' });
    const { token, region } = await response.json();
    if (!token || !region) throw new Error('The answer holds no token or no region.');
    kept = { token, region, fetchedAt: Date.now() };
    return { token, region, fetchType: 'fetch' };
  } catch (error) {
    return { token: '', region: '', fetchType: 'fetch', error };
  }
}
