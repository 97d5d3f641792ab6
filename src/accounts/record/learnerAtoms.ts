import { atom } from 'jotai';
import type { AuthUser } from '@/core/records/account';
import { resetAtom as resetAppAtom, userAtom } from '@/core/state/appAtoms';
import { resetAtom as resetChatListAtom } from '@/core/state/chatListAtoms';
import { resetAtom as resetChatScreenAtom } from '@/core/state/chatScreenAtoms';
import { resetStorageAtom } from '@/core/state/chatSettingsAtoms';

/** Clears what the running app knows of the learner who leaves. */
export const resetLearnerAtom = atom(null, (_get, set) => {
  set(resetChatScreenAtom);
  set(resetStorageAtom);
  set(resetChatListAtom);
  set(resetAppAtom);
  // The screens start anew from the browser's address, which would lead the next learner back here.
  globalThis.history?.replaceState(null, '', '/');
});

/** Tells the app who is signed in. A sign-in also ends without a logout here, as in another tab. */
export const publishUserAtom = atom(null, (get, set, user: AuthUser | null) => {
  if (get(userAtom) && !user) set(resetLearnerAtom);
  set(userAtom, user);
});
