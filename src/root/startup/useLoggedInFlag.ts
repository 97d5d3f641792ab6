import { useEffect, useEffectEvent } from 'react';
import { KEYS_STRING } from '@/core/config/dataNames';
import { getBoolean } from '@/core/storage/keyValueStore';
import { useSyncState } from '@/core/storage/useSyncState';

const POLL_INTERVAL = 100;

/** Whether a learner was signed in at the last start. A first start waits until that is stored. */
export function useLoggedInFlag(): boolean {
  const [isLoggedIn, setIsLoggedIn] = useSyncState<boolean>(false, KEYS_STRING.IS_LOGGED_IN);

  const fetchIsLoggedIn = useEffectEvent((stopPolling: () => void) => {
    const stored = getBoolean(KEYS_STRING.IS_LOGGED_IN);
    if (stored === undefined) return;
    stopPolling();
    setIsLoggedIn(stored);
  });
  useEffect(() => {
    const stop = () => clearInterval(poll);
    const poll = setInterval(() => fetchIsLoggedIn(stop), POLL_INTERVAL);
    return stop;
  }, []);
  return isLoggedIn;
}
