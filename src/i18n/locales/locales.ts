import type { LocaleTexts } from '../textKeys';

/**
 * The languages beside English, each loaded when it becomes current. A new one is a folder like
 * `en` and a line here: `de: () => import('./de/locale'),`
 */
export const translations: Record<string, () => Promise<{ default: LocaleTexts }>> = {
  cs: () => import('./cs/locale'),
  da: () => import('./da/locale'),
  de: () => import('./de/locale'),
  el: () => import('./el/locale'),
  es: () => import('./es/locale'),
  et: () => import('./et/locale'),
  fi: () => import('./fi/locale'),
  fr: () => import('./fr/locale'),
  id: () => import('./id/locale'),
  it: () => import('./it/locale'),
  ja: () => import('./ja/locale'),
  ko: () => import('./ko/locale'),
  lt: () => import('./lt/locale'),
  lv: () => import('./lv/locale'),
  nb: () => import('./nb/locale'),
  nl: () => import('./nl/locale'),
  pl: () => import('./pl/locale'),
  'pt-BR': () => import('./pt-BR/locale'),
  'pt-PT': () => import('./pt-PT/locale'),
  ro: () => import('./ro/locale'),
  ru: () => import('./ru/locale'),
  sl: () => import('./sl/locale'),
  sv: () => import('./sv/locale'),
  tr: () => import('./tr/locale'),
  uk: () => import('./uk/locale'),
  zh: () => import('./zh/locale'),
};
