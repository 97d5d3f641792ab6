import { aiNames } from '@/i18n/aiNames';
import {
  accentLanguages,
  accentToEmoji,
  accentToFlagCode,
  accentToLanguage,
  languageToLocale,
  possibleKnownLanguages,
  searchTranslated,
} from '@/i18n/languages';
import { helpers } from '@/i18n/locales/en/helpers';
import { pngFlags } from '../flags/pngFlags';
import { svgFlags } from '../flags/svgFlags';

test.each(Object.values(accentLanguages))('%s has all that belongs to a language', (accent) => {
  const flagCode = accentToFlagCode[accent] ?? '';
  expect(possibleKnownLanguages).toContain(accentToLanguage[accent]);
  expect([
    svgFlags[`Svg${flagCode}`],
    pngFlags[flagCode.toUpperCase()],
    searchTranslated[accent],
    helpers.languageNames[accent],
    helpers.countryNames[accent],
    aiNames[accent]?.MALE[19],
    aiNames[accent]?.FEMALE[19],
  ]).not.toContain(undefined);
});

test('Norway: the flag has a code of its own', () => {
  expect([accentToFlagCode.nbNO, accentToEmoji.nbNO, accentToEmoji.enUS]).toEqual([
    'Nb',
    '🇳🇴',
    '🇺🇸',
  ]);
});

test.each([
  ['DE', 'de'],
  ['PT-BR', 'pt-BR'],
  ['pt-pt', 'pt-PT'],
  ['UK', 'uk'],
])('the language %s is shown in the locale %s', (language, locale) => {
  expect(languageToLocale(language)).toBe(locale);
});
