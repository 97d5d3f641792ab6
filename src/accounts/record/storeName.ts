import { getDefaultStore } from 'jotai';
import { platformUpdateProfile } from '@/core/platform/cloud/auth';
import type { AuthUser } from '@/core/records/account';
import { userAtom } from '@/core/state/appAtoms';
import { freshObject } from './useAuthState';

/** Stores the learner's name, and has every screen show it: the sign-in service tells nobody of it. */
export async function storeName(user: AuthUser, name: string) {
  await platformUpdateProfile(user, { displayName: name });
  getDefaultStore().set(userAtom, (now) => (now?.uid === user.uid ? freshObject(user) : now));
}
