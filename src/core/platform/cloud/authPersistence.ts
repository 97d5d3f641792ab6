import {
  browserLocalPersistence,
  indexedDBLocalPersistence,
  type Persistence,
} from 'firebase/auth';

/** Where the browser keeps who is signed in; the second is for browsers that refuse the first. */
export const authPersistence: Persistence[] = [indexedDBLocalPersistence, browserLocalPersistence];
