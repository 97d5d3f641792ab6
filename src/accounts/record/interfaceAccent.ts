import type { AccentCode } from '@/core/records/account';
import { i18n, mapLocaleToAccentLanguage } from '@/i18n/text';

/**
 * The accent that fits the language of the interface. Languages that no accent fits, such as
 * Estonian, count as English: a learner has to have a known language.
 */
export const getInterfaceAccent = (): AccentCode =>
  mapLocaleToAccentLanguage(i18n.locale) ?? 'enUS';
