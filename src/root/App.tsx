import './startup/globals';
import { atom, useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { publishUserAtom } from '@/accounts/record/learnerAtoms';
import { useUserData } from '@/accounts/record/useUserData';
import { MetaPixel } from '@/accounts/tracking/MetaPixel';
import { reloadApp } from '@/core/platform/cloud/updates';
import {
  legalAtom,
  remoteConfigAtom,
  themeAtom,
  userAccountAtom,
  userAtom,
  userLoadingAtom,
} from '@/core/state/appAtoms';
import { loadedLater } from '@/core/utils/loadedLater';
import { useText } from '@/i18n/useText';
import { ModalWindow } from '@/ui/base/ModalWindow';
import { useOpenDialog } from '@/ui/base/useOpenDialog';
import { EASUpdateModal } from '@/ui/dialogs/EASUpdateModal';
import { ConnectionError } from '@/ui/shell/ConnectionError';
import { HomeSkeleton } from '@/ui/shell/HomeSkeleton';
import { useAppFonts } from '@/ui/theme/fonts';
import { useLegalCheck } from './checks/useLegalCheck';
import { usePhoneChecks } from './checks/usePhoneChecks';
import { DownloadAppBanner } from './DownloadAppBanner';
import { NavigationStructure } from './navigation/NavigationStructure';
import { skeletonColors } from './skeletonColors';
import { useStartupGate } from './startup/startupGate';
import { useAccountUpkeep } from './startup/useAccountUpkeep';
import { useInterfaceLanguage } from './startup/useInterfaceLanguage';
import { useLaunch } from './startup/useLaunch';
import { useLoggedInFlag } from './startup/useLoggedInFlag';

const LegalModal = loadedLater(
  async () => (await import('@/accounts/legal/LegalModal')).LegalModal,
  { Failed: TermsAreMissing },
);

/** Nobody talks before they could read the terms. */
function TermsAreMissing() {
  const t = useText();
  useOpenDialog(true);
  return (
    <ModalWindow visible aria-label={t('common.', 'error')}>
      <ConnectionError />
    </ModalWindow>
  );
}

/** Whoever has agreed may have left while that was being stored. The next one has to agree anew. */
const acceptTermsAtom = atom(null, (get, set, uid: string) => {
  if (get(userAtom)?.uid === uid) set(legalAtom, 0);
});

/** Does the work of a start, follows the learner, and shows the screens. */
export function App() {
  const theme = useAtomValue(themeAtom);
  const legalState = useAtomValue(legalAtom);
  const acceptTerms = useSetAtom(acceptTermsAtom);
  useAppFonts();
  const { isSkeletonVisible, reportDone } = useStartupGate();
  const isLoggedIn = useLoggedInFlag();
  const { user, userLoading } = useLearner();
  const mustRestart = usePhoneChecks(reportDone);
  useLaunch();
  useLegalCheck();
  useAccountUpkeep();
  useInterfaceLanguage(reportDone);

  if (userLoading) return <SlowStartNotice />;
  return (
    <>
      <DownloadAppBanner />
      {user && legalState === 1 && (
        <LegalModal visible onContinue={() => acceptTerms(user.uid)} userId={user.uid} />
      )}
      <EASUpdateModal visible={mustRestart} onConfirm={reloadApp} />
      <NavigationStructure setHideSplashScreen={() => reportDone('navigationReady')} />
      <MetaPixel canTrack />
      {isSkeletonVisible && user && !user.isAnonymous && (
        <HomeSkeleton
          isLoggedIn={isLoggedIn}
          isDark={theme !== 'light'}
          {...skeletonColors[theme]}
        />
      )}
    </>
  );
}

/** The account loader, connected to the atoms that it keeps current. */
function useLearner() {
  const setUser = useSetAtom(publishUserAtom);
  const [userAccount, setUserAccount] = useAtom(userAccountAtom);
  const [userLoading, setUserLoading] = useAtom(userLoadingAtom);
  const legalState = useAtomValue(legalAtom);
  const remoteConfig = useAtomValue(remoteConfigAtom);
  return useUserData({
    setUser,
    userAccount,
    setUserAccount,
    userLoading,
    setUserLoading,
    platform: Platform.OS,
    legalState,
    remoteConfig,
  });
}

const SLOW_START_MS = 5000;

/** Nothing while the learner loads; after five seconds the likely reason. Loading goes on. */
function SlowStartNotice() {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), SLOW_START_MS);
    return () => clearTimeout(timer);
  }, []);
  return isSlow ? <ConnectionError /> : null;
}
