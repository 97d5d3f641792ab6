import { accountDocument } from '@/core/backend/accountDocument';
import { authFB } from '@/core/backend/backend';
import { platformGetDoc, platformOnSnapshotDocument } from '@/core/platform/cloud/database';
import { readAccount, type UserAccount } from '@/core/records/account';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30000;

/**
 * Calls back with the stored record and with each change, until the returned function is called.
 * Null means that the server knows of no record: what the database calls missing from its own
 * memory, as it does without a connection, doesn't count. A listener that failed is started again.
 * Once somebody else is signed in, nothing more comes.
 */
export function followAccount(
  uid: string,
  onRecord: (record: Partial<UserAccount> | null) => void,
): () => void {
  const reference = accountDocument(uid);
  let pause = FIRST_PAUSE;
  let timer: ReturnType<typeof setTimeout>;
  let stopListening = () => {};
  const hasLeft = () => authFB.currentUser?.uid !== uid;
  /** The record was called missing, and the server has yet to say so. */
  let isInDoubt = false;

  function later(step: () => void) {
    clearTimeout(timer);
    timer = setTimeout(step, pause);
    pause = Math.min(pause * 2, LONGEST_PAUSE);
  }

  function report(record: Partial<UserAccount> | null) {
    clearTimeout(timer);
    isInDoubt = false;
    pause = FIRST_PAUSE;
    if (!hasLeft()) onRecord(record);
  }

  /** The listener brings a record that exists, but stays silent when the server has none either. */
  function askServer() {
    platformGetDoc(reference).then(
      (snapshot) => isInDoubt && !snapshot.exists && report(null),
      () => isInDoubt && later(askServer),
    );
  }

  function listen() {
    stopListening = platformOnSnapshotDocument(reference, {
      next: (snapshot) => {
        if (snapshot.exists || !snapshot.fromCache) return report(readAccount(snapshot));
        // The listener stays: a new one would only hear the same from memory, again and again.
        isInDoubt = true;
        later(askServer);
      },
      error: (error) => {
        if (hasLeft()) return;
        console.error("The learner's record can't be followed", error);
        isInDoubt = false;
        stopListening();
        later(listen);
      },
    });
  }

  listen();
  return () => {
    isInDoubt = false;
    clearTimeout(timer);
    stopListening();
  };
}
