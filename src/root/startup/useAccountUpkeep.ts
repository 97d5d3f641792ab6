import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { isDevelopment } from '@/core/config/flags';
import { getPushToken, hasPushMessages, onPushTokenRefresh } from '@/core/platform/cloud/messaging';
import { setCrashContext } from '@/core/platform/reports/crashReporter';
import type { AuthUser, UserAccount } from '@/core/records/account';
import { remoteConfigAtom, userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { updateVocabularyProficiency } from '@/learning/vocabulary';
import { recordStart, updateDeviceToken } from './accountUpkeep';

const logFailure = (error: unknown) => console.error('The record could not be kept current', error);

/**
 * Keeps the learner's record current. For a moment after a change of user the old record is still
 * there; nothing is written until the user's own has come.
 */
export function useAccountUpkeep() {
  const user = useAtomValue(userAtom);
  const userAccount = useAtomValue(userAccountAtom);
  const remoteConfig = useAtomValue(remoteConfigAtom);
  const isOwnAccount = user !== null && userAccount?.userId === user.uid;
  const account = isOwnAccount ? userAccount : null;
  const isFirstRun = useRef(true);

  useEffect(() => {
    if (!user || !account) return;
    if (isFirstRun.current) {
      // The write below changes the record, which leads here again.
      isFirstRun.current = false;
      recordStart(user, account);
    }
    if (hasPushMessages) {
      getPushToken()
        .then((token) => updateDeviceToken(account, token))
        .catch(logFailure);
    }
  }, [user, account]);

  const storeNewToken = useEffectEvent((token: string) => {
    if (account) updateDeviceToken(account, token).catch(logFailure);
  });
  useEffect(() => onPushTokenRefresh(storeNewToken), []);

  useEffect(() => {
    if (!user || !account?.mainLanguage) return;
    updateVocabularyProficiency(account, user.uid).catch(logFailure);
    setCrashContext('User Info', crashContext(user, account, remoteConfig));
  }, [account?.userId, account?.mainLanguage, remoteConfig]);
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
