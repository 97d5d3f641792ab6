import './globals';
import { useFonts } from 'expo-font';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { MetaPixel } from '../../accounts/tracking/MetaPixel';
import { useUserData } from '../../accounts/useUserData';
import { EASUpdateModal } from '../../ui/dialogs/EASUpdateModal';
import { HomeSkeleton } from '../../ui/shell/HomeSkeleton';
import { appFonts } from '../../ui/theme/fonts';
import { ConnectionError } from '../navigation/ConnectionError';
import { NavigationStructure } from '../navigation/NavigationStructure';
import { reloadApp } from '../platform/updates';
import {
  legalAtom,
  remoteConfigAtom,
  themeAtom,
  userAccountAtom,
  userAtom,
  userLoadingAtom,
} from '../state/appAtoms';
import { loadedLater } from '../utils/loadedLater';
import { DownloadAppBanner } from './DownloadAppBanner';
import { skeletonColors } from './skeletonColors';
import { useStartupGate } from './startupGate';
import { useAccountUpkeep } from './useAccountUpkeep';
import { useInterfaceLanguage } from './useInterfaceLanguage';
import { useLaunch } from './useLaunch';
import { useLegalCheck } from './useLegalCheck';
import { useLoggedInFlag } from './useLoggedInFlag';
import { usePhoneChecks } from './usePhoneChecks';

const LegalModal = loadedLater(async () => (await import('../../accounts/LegalModal')).LegalModal);

/** Does the work of a start, follows the learner, and shows the screens. */
export function App() {
  const theme = useAtomValue(themeAtom);
  const [legalState, setLegalState] = useAtom(legalAtom);
  useFonts(appFonts);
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
        <LegalModal visible onContinue={() => setLegalState(0)} userId={user.uid} />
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
  const setUser = useSetAtom(userAtom);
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

const PATIENCE = 5000;

/** Nothing while the learner loads; after five seconds the likely reason. Loading goes on. */
function SlowStartNotice() {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isSlow ? <ConnectionError /> : null;
}
