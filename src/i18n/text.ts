import { isDevelopment } from '@/core/config/flags';
import { accentLanguages, nameInSentence } from './languages';
import english from './locales/en/locale';
import { translations } from './locales/locales';
import type { KeyBelow, LocaleTexts } from './textKeys';

type TextParams = Record<string, string | number>;

/**
 * Looks up the text of prefix + key and fills its {{placeholders}}. The prefix names a group and
 * ends in "."; a full key goes into either argument, with the other one empty.
 */
export type TextLookup = <Prefix extends string, Key extends string>(
  prefix: Prefix,
  key: KeyBelow<Prefix, Key>,
  params?: TextParams,
) => string;

/** The current locale code and the texts loaded so far. Only `setLocale` writes here. */
export const i18n: { locale: string; translations: Record<string, LocaleTexts> } = {
  locale: 'en',
  translations: { en: english },
};

const missingText = '[missing';

function findText(texts: unknown, fullKey: string): string | undefined {
  let found = texts;
  for (const name of fullKey.split('.')) {
    if (typeof found !== 'object' || found === null) return undefined;
    found = (found as Record<string, unknown>)[name];
  }
  return typeof found === 'string' ? found : undefined;
}

/** The text in the current language, else in English, else a note that begins with "[missing". */
export function findLocalizedText(fullKey: string, params: TextParams = {}): string {
  const text = findText(i18n.translations[i18n.locale], fullKey) ?? findText(english, fullKey);
  if (text === undefined) return `${missingText} ${fullKey}]`;
  return text.replace(/\{\{(\w+)\}\}/g, (_, name: string, place: number) => {
    const value = String(params[name] ?? '');
    const isInSentence = place > 0 && /language$/i.test(name);
    return isInSentence ? nameInSentence(value, getTextLanguage()) : value;
  });
}

function ensureEndsInDot(prefix: string, key: string): string {
  if (!prefix || !key || prefix.endsWith('.')) return prefix;
  console.warn(`tPrefix of ${prefix} does not end with a dot. Fixing...\n message: ${key}`);
  return `${prefix}.`;
}

function createLookup(): TextLookup {
  return (prefix, key, params) => {
    const text = findLocalizedText(ensureEndsInDot(prefix, key) + key, params);
    return text.startsWith(missingText) && !isDevelopment() ? '' : text;
  };
}

/** For code outside rendering. Components take `const t = useText()`, which follows the language. */
export const t: TextLookup = createLookup();

/** The texts that many screens share: `t` with the prefix "helpers.". */
export function h<Key extends string>(key: KeyBelow<'helpers.', Key>, params?: TextParams): string {
  return t('helpers.', key, params);
}

let currentLookup = t;
let currentTexts: LocaleTexts = english;
const localeListeners = new Set<() => void>();

/** `t` as a function of its own for each language, so that a change of it can be seen. */
export const getCurrentLookup = () => currentLookup;

export function onLocaleChange(listener: () => void): () => void {
  localeListeners.add(listener);
  return () => localeListeners.delete(listener);
}

function makeCurrent(code: string) {
  i18n.locale = code;
  // "de-DE" and "de" say the same, and to draw everything anew takes time at each start.
  const texts = i18n.translations[code] ?? english;
  if (texts === currentTexts) return;
  currentTexts = texts;
  currentLookup = createLookup();
  for (const listener of localeListeners) listener();
}

/** The name in `translations` for a device's or an account's locale code; none means English. */
function findTranslation(code: string): string | undefined {
  const [language = ''] = code.split('-');
  const variants: Record<string, string> = { pt: 'pt-PT', no: 'nb' };
  return [code, variants[language] ?? language].find((name) => Object.hasOwn(translations, name));
}

/** The language that the current texts are in, as a tag for browsers and screen readers. */
export const getTextLanguage = () => findTranslation(i18n.locale) ?? 'en';

export async function loadLocale(code: string): Promise<LocaleTexts> {
  const name = findTranslation(code);
  const load = name && translations[name];
  return load ? (await load()).default : english;
}

let latestRequest = 0;

/** Makes a language current once its texts are there. Of overlapping calls the latest wins. */
export async function setLocale(code: string): Promise<void> {
  latestRequest += 1;
  const request = latestRequest;
  try {
    i18n.translations[code] ??= await loadLocale(code);
  } catch (error) {
    // English shows instead; the next call for this language tries again.
    console.error(`The texts of "${code}" could not be loaded:`, error);
  }
  if (request === latestRequest) makeCurrent(code);
}

type EndingInDot<Text extends string> = Text extends `${string}.` ? Text : `${Text}.`;

const endInDot = (text: string) => (text.endsWith('.') ? text : `${text}.`);

/** The full key of one of `count` numbered texts, drawn at random. */
export function randomLocalesText<Prefix extends string, Key extends string>(
  prefix: Prefix,
  key: Key,
  count: number,
) {
  const number = Math.floor(Math.random() * count);
  const fullKey = `${prefix && endInDot(prefix)}${endInDot(key)}${number}`;
  return fullKey as `${Prefix extends '' ? '' : EndingInDot<Prefix>}${EndingInDot<Key>}${number}`;
}

export function commonPrefixLength(a: string, b: string): number {
  let length = 0;
  while (length < Math.min(a.length, b.length) && a[length] === b[length]) length += 1;
  return length;
}

/** The accent that fits an interface language best: "de-CH" gives "deDE", "et" gives none. */
export function mapLocaleToAccentLanguage(code: string): string | undefined {
  const accent = code.replace('-', '');
  if (accent.startsWith('zh')) return 'cmnCN';
  // A language with three letters is not the one of its first two: "fil" is Filipino, not Finnish.
  if (/^(?!cmn)[a-z]{3}(-|$)/.test(code)) return undefined;
  let best: string | undefined;
  let bestLength = 1;
  for (const candidate of Object.keys(accentLanguages)) {
    const length = commonPrefixLength(accent, candidate);
    if (length <= bestLength) continue;
    best = candidate;
    bestLength = length;
  }
  return best;
}
