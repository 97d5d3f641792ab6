import { settings } from '@/core/config/settings';
import english from './locales/en/locale';
import { translations } from './locales/locales';
import {
  commonPrefixLength,
  getCurrentLookup,
  h,
  i18n,
  loadLocale,
  mapLocaleToAccentLanguage,
  randomLocalesText,
  setLocale,
  t,
} from './text';
import type { LocaleTexts } from './textKeys';

jest.mock('./locales/locales', () => ({ translations: {} }));

const retry = 'screens.home.connectionError';

/** A language in which one text is translated. */
const texts = (connectionError: string) =>
  ({ screens: { home: { connectionError } } }) as unknown as LocaleTexts;

beforeEach(async () => {
  for (const name of ['de', 'pt-PT', 'pt-BR', 'nb', 'zh']) {
    const module = { default: texts(name) };
    translations[name] = jest.fn(async () => module);
  }
  i18n.translations = { en: english };
  await setLocale('en');
});

afterEach(() => jest.restoreAllMocks());

test('looks up texts by prefix and key and fills their placeholders', () => {
  const title = 'Verify your email to continue';
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  expect(t('screens.emailVerification.', 'title')).toBe(title);
  expect(t('screens.emailVerification.title', '')).toBe(title);
  expect(t('', 'screens.emailVerification.title')).toBe(title);
  expect(t('skills.', '11469342.description')).toBe('I can order a coffee or a tea in a café.');
  expect(h('languageNames.deDE')).toBe('German');
  expect(t('components.LanguageSelect.', 'try', { language: "$& $'", other: 1 })).toBe("Try $& $'");
  expect(warn).not.toHaveBeenCalled();

  const prefix = 'screens.emailVerification' as 'screens.emailVerification.';
  expect(t(prefix, 'title')).toBe(title);
  expect(warn).toHaveBeenCalledTimes(1);
});

test('a key that leads nowhere is an error when types are checked', () => {
  const [code, day] = ['deDE' as string, 'monday' as 'monday' | 'someday'];
  expect(t('helpers.', `languageNames.${code}`)).toBe('German');
  // @ts-expect-error
  expect(t('screens.home.', 'connectionErrors')).toBe('');
  // @ts-expect-error
  expect(t('components.NoSuchGroup.', 'title')).toBe('');
  // @ts-expect-error
  expect(t('helpers.', `languageName.${code}`)).toBe('');
  // @ts-expect-error
  expect(t('helpers.weekdays.', day)).toBe('Monday');
  // @ts-expect-error
  expect(t(code, '')).toBe('');
});

test('a missing text is empty for learners and named in development builds', () => {
  const missing = 'levels.C1.title' as 'levels.B1.title';
  expect(t(missing, '')).toBe('');
  jest.replaceProperty(settings, 'isDevelopment', true);
  expect(t(missing, '')).toMatch(/^\[missing.*levels\.C1\.title/);
});

test.each([
  ['de', 'de'],
  ['de-CH', 'de'],
  ['de-DE', 'de'],
  ['pt-BR', 'pt-BR'],
  ['pt', 'pt-PT'],
  ['pt-AO', 'pt-PT'],
  ['no', 'nb'],
  ['nb-NO', 'nb'],
  ['zh-Hant-TW', 'zh'],
  ['fr', 'English'],
  ['en-GB', 'English'],
  ['constructor', 'English'],
])('the code %s loads the texts of %s', async (code, language) => {
  expect(await loadLocale(code)).toEqual(language === 'English' ? english : texts(language));
});

test('shows a loaded language, with English for what it lacks, and loads it once', async () => {
  await setLocale('de');
  expect([t(retry, ''), t('screens.progress.title', '')]).toEqual(['de', 'Progress']);
  await setLocale('en-US');
  expect([i18n.locale, t(retry, '')]).toEqual(['en-US', english.screens.home.connectionError]);
  await setLocale('de');
  expect(translations.de).toHaveBeenCalledTimes(1);
  const drawn = getCurrentLookup();
  await setLocale('de-DE');
  expect([i18n.locale, getCurrentLookup() === drawn]).toEqual(['de-DE', true]);
});

test('of overlapping changes the last one wins, however long each takes to load', async () => {
  let finish = (_: { default: LocaleTexts }) => {};
  translations.de = () => new Promise((resolve) => (finish = resolve));
  const slow = setLocale('de');
  await setLocale('pt');
  finish({ default: texts('de') });
  await slow;
  expect([i18n.locale, t(retry, '')]).toEqual(['pt', 'pt-PT']);
});

test('a language that fails to load shows English and is tried again', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  translations.de = jest.fn().mockRejectedValueOnce(new Error('offline'));
  await setLocale('de');
  expect([i18n.locale, t(retry, '')]).toEqual(['de', english.screens.home.connectionError]);
  expect(error).toHaveBeenCalled();

  const drawn = getCurrentLookup();
  translations.de = async () => ({ default: texts('de') });
  await setLocale('de');
  expect([t(retry, ''), getCurrentLookup() === drawn]).toEqual(['de', false]);
});

test('draws numbered texts evenly, with dots only where they are missing', () => {
  const key = (random: number, count: number) => {
    jest.spyOn(Math, 'random').mockReturnValue(random);
    return randomLocalesText('screens.chat.index', 'hardcodedResponses.finish1User.', count);
  };
  const group = 'screens.chat.index.hardcodedResponses.finish1User';
  expect([key(0, 4), key(0.5, 4), key(0.999, 4), key(0.999, 1)]).toEqual(
    [0, 2, 3, 0].map((number) => `${group}.${number}`),
  );
  expect(randomLocalesText('', 'inputPlaceholderTutor', 1)).toBe('inputPlaceholderTutor.0');
});

test.each([
  ['de-DE', 'deDE'],
  ['de', 'deDE'],
  ['de-CH', 'deDE'],
  ['en-GB', 'enUS'],
  ['pt', 'ptPT'],
  ['pt-BR', 'ptBR'],
  ['zh-TW', 'cmnCN'],
  ['nb-NO', 'nbNO'],
  ['et', undefined],
  ['no', undefined],
  ['fil-PH', undefined],
  ['DE', undefined],
])('the interface language %s fits the accent %s', (code, accent) => {
  expect(mapLocaleToAccentLanguage(code)).toBe(accent);
});

test('counts the characters that two texts begin with in common', () => {
  expect([commonPrefixLength('deDE', 'de'), commonPrefixLength('', 'enUS')]).toEqual([2, 0]);
});
