import { authFB } from '@/core/backend/project';
import { loadedLater } from '@/core/utils/loadedLater';
import { sleep } from '@/core/utils/timing';

/** Milliseconds for a sign-in that is nearly restored, and for the database to send its request. */
const SIGN_IN_WAIT = 20;
const SENDING_TIME = 2;

const hasAllScripts = new Promise((resolve) => {
  if (document.readyState === 'complete') resolve(undefined);
  else addEventListener('DOMContentLoaded', resolve);
});

/**
 * The browser starts in three steps: the sign-in, which the first script holds; the database; the
 * interface. Nothing is sent while code runs, so each step gets its requests out before the next.
 */
export const Root = loadedLater(async () => {
  await hasAllScripts;
  (await import('./startup/readAhead')).readAhead();
  await Promise.race([authFB.authStateReady(), sleep(SIGN_IN_WAIT)]);
  await sleep(SENDING_TIME);
  return (await import('./UIWrapper')).UIWrapper;
});
