import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { clearChatHelperStates } from '../../conversation/data/chatHelperStates';
import { KEYS_STRING } from '../config/dataNames';
import { isDevelopment, processFlags } from '../config/flags';
import { activateRemoteConfig, fetchRemoteConfig } from '../config/remoteConfig';
import { redirectIfDeepLink } from '../navigation/deepLinks';
import { startCrashReporter } from '../platform/crashReporter';
import { getBoolean } from '../platform/keyValueStore';
import { remoteConfigAtom } from '../state/appAtoms';
import { deleteAllLocalPDFs } from './localFiles';

/** Signed-out people begin on the sign-up screen; its code comes while the sign-in is looked up. */
function loadFirstScreen() {
  const isLoggedIn = getBoolean(KEYS_STRING.IS_LOGGED_IN);
  // A failure shows where the screen does.
  if (!isLoggedIn) import('../../accounts/Signup').catch(() => {});
}

/** What every start does once. None of these steps waits for another. */
export function useLaunch() {
  const setRemoteConfig = useSetAtom(remoteConfigAtom);
  useEffect(() => {
    processFlags.useDevApi = isDevelopment();
    processFlags.canShowVolumeDisclaimer = true;
    if (!isDevelopment()) startCrashReporter();
    loadFirstScreen();
    clearChatHelperStates();
    deleteAllLocalPDFs();
    redirectIfDeepLink();
    activateRemoteConfig(setRemoteConfig)
      .then(fetchRemoteConfig)
      .catch((error) => console.warn('The remote configuration stays as it was', error));
  }, []);
}
