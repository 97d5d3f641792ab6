import type english from './locales/en/locale';

type KeysOf<Table, Path extends string = ''> = {
  [Name in keyof Table & (string | number)]: Table[Name] extends string
    ? `${Path}${Name}`
    : KeysOf<Table[Name], `${Path}${Name}.`>;
}[keyof Table & (string | number)];

/** The full key of a text: "screens.home.connectionError". The type for variables that hold a key. */
export type TextKey = KeysOf<typeof english>;

type GroupAt<Table, Prefix extends string> = Prefix extends `${infer Name}.${infer Rest}`
  ? Name extends keyof Table
    ? GroupAt<Table[Name], Rest>
    : Record<never, never>
  : Table;

/** The members of `Key` that lead to no text. */
type WrongKeys<Prefix extends string, Key extends string> = Key extends unknown
  ? `${Prefix}${Key}` extends TextKey
    ? never
    : string extends `${Prefix}${Key}`
      ? Key
      : [Extract<TextKey, `${Prefix}${Key}`>] extends [never]
        ? Key
        : never
  : never;

/**
 * A key that exists below the prefix. Where a part is known only at runtime, as in
 * `languageNames.${accent}`, the fixed parts have to fit some text.
 */
export type KeyBelow<Prefix extends string, Key extends string> = [WrongKeys<Prefix, Key>] extends [
  never,
]
  ? Key
  : KeysOf<GroupAt<typeof english, Prefix>> & string;

type KnownKeys<Table> = {
  [Name in keyof Table]?: Table[Name] extends string ? string : KnownKeys<Table[Name]>;
};

/**
 * The texts of one language, by the keys of the English ones. English stands in for a missing one, so
 * that a new text can be tried before it is translated; `locales.test.ts` lets none go out.
 */
export type LocaleTexts = KnownKeys<typeof english>;
