import { nativeApplicationVersion } from 'expo-application';
import { useEffect, useEffectEvent, useState } from 'react';
import { onFetchUpdateAsync } from '@/core/chat/appUpdate';
import { isMobile } from '@/core/platform/device/device';
import type { StartupStep } from '../startup/startupGate';
import { checkAppVersion, checkForceEasUpdate } from './versionChecks';

/**
 * Compares the installed app with the store and fetches updates, all on phones only. Gives whether
 * the learner has to restart into an update before going on.
 */
export function usePhoneChecks(reportDone: (step: StartupStep) => void): boolean {
  const [isUpdateReady, setUpdateReady] = useState(false);
  const [isUpdateForced, setUpdateForced] = useState(false);
  const report = useEffectEvent(reportDone);

  useEffect(() => {
    if (!isMobile) return;
    const running = nativeApplicationVersion ?? undefined;
    checkAppVersion(running).finally(() => report('versionCheckDone'));
    checkForceEasUpdate(running)
      .then(setUpdateForced)
      .catch((error) => console.warn('No word on forced updates', error));
    onFetchUpdateAsync(setUpdateReady, () => report('updateCheckDone'));
  }, []);

  return isUpdateReady && isUpdateForced;
}
