import { deleteAllUserDataInCollection } from '@/core/backend/dataOperations';
import type { AuthUser } from '@/core/records/account';

/**
 * Fails only for an account that is still there. There is no time limit: a request that is slow
 * is carried out all the same.
 */
export async function deleteAccountOf(user: AuthUser): Promise<void> {
  try {
    await deleteAllUserDataInCollection(user);
  } catch (error) {
    // It may be only the answer that was lost.
    if (!(await isGone(user))) throw error;
  }
}

/** What the sign-in service says of a deleted account; the learner has only just signed in anew. */
const codesOfGone = ['auth/user-token-expired', 'auth/invalid-user-token'];

const isGone = (user: AuthUser) =>
  user.reload().then(
    () => false,
    (error) => codesOfGone.includes(error?.code),
  );
