import { followAccount } from '@/accounts/record/followAccount';
import { authFB } from '@/core/backend/backend';
import { DATABASE_WAIT_MS } from '@/core/config/waits';
import { platformOnSnapshotQuery } from '@/core/platform/cloud/database';
import { getHomeQueries } from '@/screens/home/chats/homeQueries';

/** Whoever shows the answers has a listener of their own, and reports its failure. */
const unheard = { next: () => {}, error: () => {} };

/**
 * Asks for what the home screen shows as soon as the remembered user is known, while they are still
 * reloaded and the screen is drawn. Nothing is published from here: the database client hands what
 * it has to the listeners that follow. Ends by itself, or with the returned function.
 */
export function readAhead(): () => void {
  const stops: (() => void)[] = [];
  const end = () => {
    for (const stop of stops.splice(0)) stop();
  };

  function askFor(userId: string) {
    let hasAskedForChats = false;
    return followAccount(userId, (record) => {
      const { knownLanguage, mainLanguage: learnLanguage } = record ?? {};
      if (hasAskedForChats || !knownLanguage || !learnLanguage) return;
      hasAskedForChats = true;
      const queries = getHomeQueries({ userId, knownLanguage, learnLanguage });
      stops.push(...Object.values(queries).map((query) => platformOnSnapshotQuery(query, unheard)));
    });
  }

  let isRemembered = true;
  const timer = setTimeout(end, DATABASE_WAIT_MS);
  stops.push(
    () => clearTimeout(timer),
    authFB.onAuthStateChanged((user) => {
      if (!user || !isRemembered) return end();
      isRemembered = false;
      stops.push(askFor(user.uid));
    }),
  );
  return end;
}
