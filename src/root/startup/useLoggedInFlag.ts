import { useEffect } from 'react';
import { KEYS_STRING } from '@/core/config/dataNames';
import { getBoolean } from '@/core/storage/keyValueStore';
import { useSyncState } from '@/core/storage/useSyncState';

const POLL_INTERVAL = 100;

/** Whether a learner was signed in at the last start. A first start waits until that is stored. */
export function useLoggedInFlag(): boolean {
  const [isLoggedIn, setIsLoggedIn] = useSyncState<boolean>(false, KEYS_STRING.IS_LOGGED_IN);

  useEffect(() => {
    const poll = setInterval(() => {
      const stored = getBoolean(KEYS_STRING.IS_LOGGED_IN);
      if (stored === undefined) return;
      clearInterval(poll);
      setIsLoggedIn(stored);
    }, POLL_INTERVAL);
    return () => clearInterval(poll);
  }, []);
  return isLoggedIn;
}
