import { firebaseCollection } from '../core/config/dataNames';
import { platformDB } from '../core/platform/app';
import { platformDoc, platformOnSnapshotDocument } from '../core/platform/database';
import type { UserAccount } from './types';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30000;

/**
 * Calls back with the stored record and with each change, until the returned function is called.
 * Null means that the server knows of no record: without a connection the database calls
 * everything missing, and a listener that failed stays silent, so both lead to another try.
 */
export function followAccount(
  uid: string,
  onRecord: (record: Partial<UserAccount> | null) => void,
): () => void {
  const reference = platformDoc(platformDB(), firebaseCollection.userAccount, uid);
  let pause = FIRST_PAUSE;
  let timer: ReturnType<typeof setTimeout>;
  let stopListening = () => {};

  function listenAgainLater() {
    stopListening();
    timer = setTimeout(listen, pause);
    pause = Math.min(pause * 2, LONGEST_PAUSE);
  }

  function listen() {
    stopListening = platformOnSnapshotDocument(reference, {
      next: (snapshot) => {
        if (!snapshot.exists && snapshot.fromCache) return listenAgainLater();
        pause = FIRST_PAUSE;
        onRecord(snapshot.exists ? (snapshot.data() ?? null) : null);
      },
      error: (error) => {
        console.error("The learner's record can't be followed", error);
        listenAgainLater();
      },
    });
  }

  listen();
  return () => {
    clearTimeout(timer);
    stopListening();
  };
}
