import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { clearChatHelperStates } from '@/conversation/data/chatHelperStates';
import { isDevelopment } from '@/core/config/flags';
import { activateRemoteConfig, fetchRemoteConfig } from '@/core/config/remoteConfig';
import { reportError, startCrashReporter } from '@/core/platform/reports/crashReporter';
import { reportOddRecordsTo } from '@/core/records/reading';
import { remoteConfigAtom, userAtom } from '@/core/state/appAtoms';
import { redirectIfDeepLink } from '@/screens/home/links/deepLinks';
import { deleteAllLocalPDFs } from './localFiles';
import { readAhead } from './readAhead';

/** What every start does once. None of these steps waits for another. */
export function useLaunch() {
  const setRemoteConfig = useSetAtom(remoteConfigAtom);
  useEffect(() => readAhead(), []);
  useEffect(() => {
    if (!isDevelopment()) startCrashReporter();
    reportOddRecordsTo(reportError);
    clearChatHelperStates();
    redirectIfDeepLink();
    activateRemoteConfig(setRemoteConfig)
      .then(fetchRemoteConfig)
      .catch((error) => console.warn('The remote configuration stays as it was', error));
  }, []);

  // Also with every change of learner: the next one finds nothing of the last.
  const uid = useAtomValue(userAtom)?.uid;
  useEffect(() => deleteAllLocalPDFs(), [uid]);
}
