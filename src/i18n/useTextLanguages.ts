import { useAtomValue } from 'jotai';
import type { AccentCode } from '@/core/records/account';
import { userAccountAtom } from '@/core/state/appAtoms';
import { getAzureLanguageRecognitionCode } from '@/core/utils/account';

/**
 * Tells which language a text is in, so that a screen reader takes the right voice and a browser the
 * right letters. `{...learnt}` belongs on each text in the learnt language, or on the button or field
 * that holds it; `{...known}` on what stands inside such a text in the learner's own language.
 */
export function useTextLanguages() {
  const account = useAtomValue(userAccountAtom);
  return { learnt: toProps(account?.mainLanguage), known: toProps(account?.knownLanguage) };
}

/** Browsers read the first, iPhones the second; Android has neither. */
function toProps(accent?: AccentCode) {
  if (!accent) return {};
  const lang = getAzureLanguageRecognitionCode(accent);
  return { lang, accessibilityLanguage: lang };
}
