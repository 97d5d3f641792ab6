import {
  browserLocalPersistence,
  indexedDBLocalPersistence,
  type Persistence,
} from 'firebase/auth';
import { KEYS_STRING } from '@/core/config/dataNames';

/** Nobody has been here yet, or their sign-in lies in the local storage. */
function isLocalStorageEnough(): boolean {
  try {
    const keys = Object.keys(localStorage);
    const isFirstVisit = !keys.includes(KEYS_STRING.IS_LOGGED_IN);
    return isFirstVisit || keys.some((key) => key.startsWith('firebase:authUser:'));
  } catch {
    return false;
  }
}

/**
 * Where the browser keeps who is signed in. The second store is for browsers that refuse the first,
 * and a sign-in found there moves over. Asking it holds up the start, so it is spared when it can be.
 */
export const authPersistence: Persistence[] = isLocalStorageEnough()
  ? [browserLocalPersistence]
  : [browserLocalPersistence, indexedDBLocalPersistence];
