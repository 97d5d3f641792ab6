import { useEffect, useEffectEvent } from 'react';
import { accountDocument } from '@/core/backend/accountDocument';
import { authFB } from '@/core/backend/backend';
import { KEYS_STRING } from '@/core/config/dataNames';
import { isDevelopment } from '@/core/config/flags';
import { settings } from '@/core/config/settings';
import {
  platformDocUpdate,
  platformGetDoc,
  platformServerTimestamp,
} from '@/core/platform/cloud/database';
import { platformSetCookie } from '@/core/platform/device/device';
import { deletePushToken } from '@/core/platform/linksAndPush/messaging';
import type { AuthUser, UserAccount } from '@/core/records/account';
import type { LegalState, RemoteConfigValues } from '@/core/state/appAtoms';
import { set } from '@/core/storage/keyValueStore';
import { trackIdentify, trackPeopleSet } from '../tracking/tracking';
import { followAccount } from './followAccount';
import { withReadDefaults } from './recordDefaults';
import { useAuthState } from './useAuthState';
import { creationOf } from './userAccountWriters';

type UserDataInputs = {
  setUser: (user: AuthUser | null) => void;
  userAccount: UserAccount | null;
  setUserAccount: (userAccount: UserAccount | null) => void;
  userLoading: boolean;
  setUserLoading: (userLoading: boolean) => void;
  platform: string;
  legalState: LegalState;
  remoteConfig: RemoteConfigValues;
};

/**
 * Loads the signed-in user and their record and keeps both current. It is used once, by the root
 * of the app; every other component reads the atoms that it fills.
 */
export function useUserData(inputs: UserDataInputs) {
  const { userAccount, setUserAccount, userLoading, setUserLoading, platform } = inputs;
  const { legalState, remoteConfig } = inputs;
  const [user, authLoading] = useAuthState(authFB, inputs.setUser);
  const uid = user?.uid;
  const isAnonymous = user?.isAnonymous;

  const followUser = useEffectEvent(() => {
    rememberSignIn(user);
    if (!user) {
      setUserAccount(null);
      deletePushToken().catch((error) =>
        console.warn('This phone still gets the messages of who was here', error),
      );
      return;
    }
    return followAccount(user.uid, (record) => {
      if (record) correctRecord(user, record);
      setUserAccount(record && withReadDefaults(record, user, platform));
      const showScreens = () => {
        if (authFB.currentUser?.uid === user.uid) setUserLoading(false);
      };
      // Whoever has just signed up gets their record at this moment. When that fails, they may have left.
      const creation = record ? undefined : creationOf(user.uid);
      if (creation) creation.catch(showScreens);
      else showScreens();
    });
  });
  useEffect(() => (authLoading ? undefined : followUser()), [authLoading, uid, isAnonymous]);

  // Signing out makes the app wait again; this may come after the news that nobody is signed in.
  useEffect(() => {
    if (!authLoading && !user) setUserLoading(false);
  }, [authLoading, user, userLoading, setUserLoading]);

  // The analytics may know who the learner is once the terms are accepted.
  useEffect(() => {
    if (uid && legalState === 0) trackIdentify(uid);
  }, [uid, legalState]);
  useEffect(() => {
    if (!user || !userAccount || legalState !== 0) return;
    // Someone who signs out in the meantime must not be reported in the name of whoever comes next.
    return trackPeopleSet(userAccount, user, undefined, remoteConfig);
  }, [user, userAccount, legalState, remoteConfig]);

  return { user, userAccount, setUserAccount, userLoading: userLoading || authLoading };
}

/** For the next start, and for the other pages of the web domain. */
function rememberSignIn(user: AuthUser | null) {
  set(KEYS_STRING.IS_LOGGED_IN, JSON.stringify(user !== null && !user.isAnonymous));
  if (isDevelopment() || !settings.webDomain) return;
  const domain = `domain=.${settings.webDomain}`;
  platformSetCookie(`_isLoggedIn=${user !== null};${domain};expires=;SameSite=none;Secure=true`);
}

/** Stores a first streak, and that someone who signed up is no longer anonymous. */
async function correctRecord({ uid, isAnonymous }: AuthUser, record: Partial<UserAccount>) {
  const reference = accountDocument(uid);
  try {
    if (record.isAnonymous !== isAnonymous) await platformDocUpdate(reference, { isAnonymous });
    if (record.streak) return;
    // The backend may have stored a streak in the meantime.
    const stored = (await platformGetDoc(reference)).data();
    if (!stored || stored.streak) return;
    const streak = { current: 0, longest: 0, lastUpdated: platformServerTimestamp() };
    await platformDocUpdate(reference, { streak });
  } catch (error) {
    console.warn("The learner's record is corrected at the next start", error);
  }
}
