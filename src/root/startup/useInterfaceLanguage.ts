import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { platformSetPageLanguage } from '@/core/platform/device/device';
import { getDeviceLocale } from '@/core/platform/device/deviceLocale';
import { userAccountAtom, userLoadingAtom } from '@/core/state/appAtoms';
import { accentToLanguage, languageToLocale } from '@/i18n/languages';
import { getTextLanguage, i18n, setLocale } from '@/i18n/text';
import { getLastLanguages } from '@/screens/home/chats/earlyChats';
import type { StartupStep } from './startupGate';

const TEXTS_RETRY_MS = 5000;

/**
 * The app speaks the language that the learner knows: until their record is there, that of their last
 * visit. Everybody else reads the device's.
 */
export function useInterfaceLanguage(reportDone: (step: StartupStep) => void) {
  const knownLanguage = useAtomValue(userAccountAtom)?.knownLanguage;
  const isLoading = useAtomValue(userLoadingAtom);
  const reportReady = useEffectEvent(() => reportDone('localeReady'));

  useEffect(() => {
    const locale = localeOf(isLoading ? getLastLanguages()[0] : knownLanguage);
    let isWanted = true;
    let timer: ReturnType<typeof setTimeout>;
    async function load() {
      await setLocale(locale);
      platformSetPageLanguage(getTextLanguage());
      reportReady();
      // Texts that did not arrive are asked for again; English shows until then.
      if (isWanted && !i18n.translations[locale]) timer = setTimeout(load, TEXTS_RETRY_MS);
    }
    load();
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [knownLanguage, isLoading]);
}

function localeOf(knownLanguage: string | undefined): string {
  const language = accentToLanguage[knownLanguage ?? ''];
  return language ? languageToLocale(language) : getDeviceLocale();
}
