import { atom } from 'jotai';
import { KEYS_STRING } from '@/core/config/dataNames';
import type { AuthUser } from '@/core/records/account';
import { resetAtom as resetAppAtom, userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { readStoreAgainAtom } from '@/core/state/atomStorage';
import { resetAtom as resetChatListAtom } from '@/core/state/chatListAtoms';
import { resetAtom as resetChatScreenAtom } from '@/core/state/chatScreenAtoms';
import { resetStorageAtom } from '@/core/state/chatSettingsAtoms';
import { getString, set as store } from '@/core/storage/keyValueStore';
import { forgetLearner, holdLearnersKeys } from './forgetLearner';

/**
 * Ends one learner: the running app and the device forget them, and no screen shows until it is known
 * who comes next. Every way in which a sign-in can end leads here.
 */
export const endLearnerAtom = atom(null, (get, set) => {
  const served = get(userAtom)?.uid;
  const owner = getString(KEYS_STRING.LEARNER);
  // In another tab the next learner may be at home already. What is stored is theirs, and stays.
  const putBack = served && owner && owner !== served ? holdLearnersKeys() : undefined;

  set(resetChatScreenAtom);
  set(resetStorageAtom);
  set(resetChatListAtom);
  set(resetAppAtom);
  set(userAtom, null);
  set(userAccountAtom, null);
  forgetLearner();
  if (putBack) {
    putBack();
    set(readStoreAgainAtom);
  }
  // The screens start anew from the browser's address, which would lead the next learner back here.
  if (served) globalThis.history?.replaceState(null, '', '/');
});

/**
 * Tells the app who is signed in. Whoever was there before ends, also when that happened while the app
 * was closed.
 */
export const publishUserAtom = atom(null, (get, set, user: AuthUser | null) => {
  const last = get(userAtom)?.uid ?? getString(KEYS_STRING.LEARNER);
  if (last && last !== user?.uid) set(endLearnerAtom);
  set(userAtom, user);
  store(KEYS_STRING.LEARNER, user?.uid);
});
