import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { isDevelopment } from '@/core/config/flags';
import {
  getPushToken,
  hasPushMessages,
  onPushTokenRefresh,
} from '@/core/platform/linksAndPush/messaging';
import { setCrashContext } from '@/core/platform/reports/crashReporter';
import type { AuthUser, UserAccount } from '@/core/records/account';
import { remoteConfigAtom, userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { updateVocabularyProficiency } from '@/learning/vocabulary';
import { recordStart, updateDeviceToken } from './accountUpkeep';

const logFailure = (error: unknown) => console.error('The record could not be kept current', error);

/** Keeps the learner's record current. */
export function useAccountUpkeep() {
  const user = useAtomValue(userAtom);
  const account = useAtomValue(userAccountAtom);
  const remoteConfig = useAtomValue(remoteConfigAtom);
  const isFirstRun = useRef(true);
  const uid = account?.userId;

  const updateUserInfo = useEffectEvent((isReturn = false) => {
    if (!user || !account) return;
    if (isFirstRun.current) {
      isFirstRun.current = false;
      recordStart(user, account);
    }
    if (hasPushMessages) {
      getPushToken(user.uid)
        .then((token) => updateDeviceToken(user.uid, token, isReturn))
        .catch(logFailure);
    }
  });
  useEffect(() => updateUserInfo(), [account]);

  useEffect(() => {
    if (!uid || !hasPushMessages) return;
    // The permission is changed in the system's settings, from where the learner comes back.
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active') updateUserInfo(true);
    });
    const stop = onPushTokenRefresh((token) => updateDeviceToken(uid, token).catch(logFailure));
    return () => {
      returns.remove();
      stop();
    };
  }, [uid]);

  const followLanguage = useEffectEvent(() => {
    if (!user || !account) return setCrashContext('User Info', null);
    if (!account.mainLanguage) return;
    updateVocabularyProficiency(account, user.uid).catch(logFailure);
    setCrashContext('User Info', crashContext(user, account, remoteConfig));
  });
  useEffect(() => followLanguage(), [uid, account?.mainLanguage, remoteConfig]);
}

/** The push token stays out of it: whoever holds it can write to the phone. */
function crashContext(user: AuthUser, account: UserAccount, remoteConfig: object) {
  const { acceptedNotifications, knownLanguage, mainLanguage, timezoneOffset } = account;
  return {
    acceptedNotifications,
    knownLanguage,
    mainLanguage,
    timezoneOffset,
    userId: user.uid,
    isDevelopment: isDevelopment(),
    remoteConfig,
  };
}
