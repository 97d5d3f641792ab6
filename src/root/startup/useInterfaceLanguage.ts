import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { platformSetPageLanguage } from '@/core/platform/device/device';
import { getDeviceLocale } from '@/core/platform/device/deviceLocale';
import { userAccountAtom } from '@/core/state/appAtoms';
import { accentToLanguage, languageToLocale } from '@/i18n/languages';
import { getTextLanguage, setLocale } from '@/i18n/text';
import type { StartupStep } from './startupGate';

/** The app speaks the language that the learner knows; until that is known, the device's. */
export function useInterfaceLanguage(reportDone: (step: StartupStep) => void) {
  const knownLanguage = useAtomValue(userAccountAtom)?.knownLanguage;
  useEffect(() => {
    setLocale(localeOf(knownLanguage)).then(() => {
      platformSetPageLanguage(getTextLanguage());
      reportDone('localeReady');
    });
  }, [knownLanguage]);
}

function localeOf(knownLanguage: string | undefined): string {
  const language = accentToLanguage[knownLanguage ?? ''];
  return language ? languageToLocale(language) : getDeviceLocale();
}
