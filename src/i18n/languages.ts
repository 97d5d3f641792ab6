import type { AccentCode } from '@/core/records/account';

/** The languages that a learner may know, which are also those of the interface. */
const languageEnum = [
  'DE',
  'CS',
  'DA',
  'EL',
  'EN',
  'ES',
  'ET',
  'FI',
  'FR',
  'ID',
  'IT',
  'JA',
  'LT',
  'LV',
  'NL',
  'PL',
  'PT-PT',
  'PT-BR',
  'RO',
  'RU',
  'SL',
  'SV',
  'TR',
  'ZH',
  'UK',
  'KO',
  'NB',
] as const;

export const possibleKnownLanguages: readonly string[] = languageEnum;

type AccentRow = { language: (typeof languageEnum)[number]; flagCode: string; search: string };

/**
 * Every accent that can be learnt or chosen as the known language: a language as spoken in one
 * country. Their order decides which accent an interface language without a country gets.
 */
const accents = {
  enUS: { language: 'EN', flagCode: 'Us', search: 'Search' },
  nlNL: { language: 'NL', flagCode: 'Nl', search: 'Zoeken' },
  frFR: { language: 'FR', flagCode: 'Fr', search: 'Rechercher' },
  deDE: { language: 'DE', flagCode: 'De', search: 'Suchen' },
  elGR: { language: 'EL', flagCode: 'Gr', search: 'Αναζητήσω' },
  itIT: { language: 'IT', flagCode: 'It', search: 'Cercare' },
  ptPT: { language: 'PT-PT', flagCode: 'Pt', search: 'Procurar' },
  ptBR: { language: 'PT-BR', flagCode: 'Br', search: 'Procurar' },
  esES: { language: 'ES', flagCode: 'Es', search: 'Buscar' },
  svSE: { language: 'SV', flagCode: 'Se', search: 'Sök' },
  csCZ: { language: 'CS', flagCode: 'Cz', search: 'Vyhledávání' },
  daDK: { language: 'DA', flagCode: 'Dk', search: 'Søg' },
  fiFI: { language: 'FI', flagCode: 'Fi', search: 'haku' },
  idID: { language: 'ID', flagCode: 'Id', search: 'Pencarian' },
  jaJP: { language: 'JA', flagCode: 'Jp', search: '探索' },
  plPL: { language: 'PL', flagCode: 'Pl', search: 'wyszukiwanie' },
  roRO: { language: 'RO', flagCode: 'Ro', search: 'Căutare' },
  ruRU: { language: 'RU', flagCode: 'Ru', search: 'поиск' },
  trTR: { language: 'TR', flagCode: 'Tr', search: 'Arama' },
  cmnCN: { language: 'ZH', flagCode: 'Cn', search: '搜索' },
  ukUA: { language: 'UK', flagCode: 'Ua', search: 'Пошук' },
  koKR: { language: 'KO', flagCode: 'Kr', search: '검색' },
  nbNO: { language: 'NB', flagCode: 'Nb', search: 'Søk' },
} satisfies Record<AccentCode, AccentRow>;

export type Accent = keyof typeof accents;

const accentCodes = Object.keys(accents) as Accent[];

function forEachAccent<Value>(getValue: (accent: Accent) => Value): Record<AccentCode, Value> {
  return Object.fromEntries(accentCodes.map((accent) => [accent, getValue(accent)]));
}

/** Each accent code under itself, in the order above. */
export const accentLanguages = forEachAccent((accent) => accent) as { [Code in Accent]: Code };

/** Accent to language code, one of `possibleKnownLanguages`. */
export const accentToLanguage = forEachAccent((accent) => accents[accent].language);

/** The end of the flag drawings' names ("Us"); in capitals, the key of the flag picture. */
export const accentToFlagCode = forEachAccent((accent) => accents[accent].flagCode);

/** The word "Search" in the language of the accent. */
export const searchTranslated = forEachAccent((accent) => accents[accent].search);

const regionalIndicator = (letter: string) =>
  String.fromCodePoint(0x1f1e6 + letter.charCodeAt(0) - 'A'.charCodeAt(0));

export const accentToEmoji = forEachAccent((accent) =>
  [...accent.slice(-2)].map(regionalIndicator).join(''),
);

/** Only English, with its many accents, can be known and learnt at the same time. */
export const canBeBoth = (accent: AccentCode) => accent === accentLanguages.enUS;

/** The interface locale of a language code: "DE" gives "de", "PT-BR" gives "pt-BR". */
export function languageToLocale(language: string): string {
  const [name = '', ...regions] = language.toLowerCase().split('-');
  return [name, ...regions.map((region) => region.toUpperCase())].join('-');
}

/** These locales write a language's name with a capital letter everywhere. */
const capitalLocales = ['de', 'el', 'en', 'nl', 'tr'];

/** What loses its capital letter inside a sentence; a country in front keeps it. */
const smallInSentence =
  /^(?!Ameerika|Brasiilia|Brazilijos|Brazīlijas).| (?:Americano|Португальська)$/g;

/** A language's name as it is written inside a sentence: "Alemán" gives "alemán". */
export const nameInSentence = (name: string, locale: string): string =>
  capitalLocales.includes(locale)
    ? name
    : name.replace(smallInSentence, (capital) => capital.toLowerCase());

/** Not written in Latin letters: a pronunciation aid is offered. */
export const nonLatinAlphabetLanguages: AccentCode[] = [
  'cmnCN',
  'jaJP',
  'koKR',
  'ruRU',
  'ukUA',
  'elGR',
];

/** Written without blanks between words: the segmentation service splits their texts. */
export const nonWhitespaceTokenizedLanguages: AccentCode[] = ['cmnCN', 'jaJP'];

export const tutorEnabledLanguages: AccentCode[] = accentCodes;
