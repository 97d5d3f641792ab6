import { Platform } from 'react-native';

export const isWeb = Platform.OS === 'web';
export const isMobile = !isWeb;

type PlatformName = 'ios' | 'android' | 'web';

/** The entry for the platform that the app runs on. */
export const PlatformSelect = <Value>(table: Record<PlatformName, Value>): Value =>
  table[Platform.OS as PlatformName];

/** Tells a phone's browser from a computer's. Phones' own builds have no browser: "unknown". */
export function getMobileOperatingSystemInBrowser() {
  if (isMobile) return 'unknown';
  const { userAgent, vendor } = navigator;
  const browser = userAgent || vendor || '';
  if (/windows phone/i.test(browser)) return 'Windows Phone';
  if (/android/i.test(browser)) return 'Android';
  if (/iPad|iPhone|iPod/.test(browser) && !('MSStream' in globalThis)) return 'iOS';
  return 'unknown';
}

/** Does nothing on phones, which have no cookies. */
export function platformSetCookie(cookie: string) {
  // biome-ignore lint/suspicious/noDocumentCookie: the Cookie Store API is missing in some browsers
  if (isWeb) document.cookie = cookie;
}

/** Screen readers choose their voice by it, browsers the shapes of letters. Phones have no page. */
export function platformSetPageLanguage(language: string) {
  if (isWeb) document.documentElement.lang = language;
}

/** What the browser draws itself, such as scroll bars, follows the page's theme. */
export function platformSetPageTheme(isDark: boolean) {
  if (isWeb) document.documentElement.classList.toggle('dark', isDark);
}
