import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { accentToLanguage, languageToLocale } from '../../i18n/languages';
import { getTextLanguage, setLocale } from '../../i18n/text';
import { platformSetPageLanguage } from '../platform/device';
import { getDeviceLocale } from '../platform/deviceLocale';
import { userAccountAtom } from '../state/appAtoms';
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
