/*
 * Compares the translated texts with the English ones, which set the keys and marks a translation
 * has to have. The comparison flattens both nested objects to dotted paths, and a small invented
 * pair of objects tests it before it runs on the real languages. The other tests look at what it
 * can't notice: malformed marks in the English texts themselves, day names that coincide, and
 * language names placed inside sentences. Most texts come straight from the loaders in
 * `translations`; the last test instead switches the current locale and reads through `t` and `h`.
 */
import { h, setLocale, t } from '../text';
import english from './en/locale';
import { translations } from './locales';

/**
 * A nested object with strings as its leaves. Numbered keys such as `0` fit too, since JavaScript
 * stores them as strings.
 */
type Texts = { [name: string]: string | Texts };

/**
 * Walks down recursively and carries the path so far, ending in a dot, so that `{ b: { 0: 'x' } }`
 * gives `[['b.0', 'x']]`. An empty object adds nothing, so its own key doesn't show up in the
 * result.
 */
const flatten = (texts: Texts, path = ''): [string, string][] =>
  Object.entries(texts).flatMap(([name, text]) =>
    typeof text === 'string' ? [[path + name, text]] : flatten(text, `${path}${name}.`),
  );

/** What a translation has to keep: placeholders, tags and line breaks, in any order. */
const marks = (text: string) => (text.match(/\{\{\w+\}\}|<\w+|<\/|\n/g) ?? []).sort().join(' ');

/** Texts whose wording is settled although they leave a mark out or repeat one. */
const settled: Record<string, string[]> = {
  'screens.app.appVersionWarning1.desc2': ['id'],
  'screens.chat.index.hardcodedResponses.onboarding.level.qNoSignup': ['id', 'zh'],
  'screens.chat.index.hardcodedResponses.askFinish0Tutor.26': ['id'],
  'screens.chat.index.hardcodedResponses.onboarding.introduceConversation.q': ['id'],
};

/**
 * Returns the paths of the faulty texts: first those English doesn't have, then the missing, blank
 * or wrongly marked ones in the order of the English texts. An empty array means that the
 * translation passes.
 */
function findFaults(language: string, original: Texts, translated: Texts): string[] {
  const originals = new Map(flatten(original));
  const translations = new Map(flatten(translated));
  const unknown = [...translations.keys()].filter((key) => !originals.has(key));
  // Going through the English entries, not the translated ones, is what brings missing
  // translations to light.
  const faulty = [...originals].filter(([key, text]) => {
    const translation = translations.get(key);
    // Covers a missing key as well as a text of nothing but spaces. It comes before the look at
    // `settled`, so an exception there excuses different marks but not an absent text.
    if (!translation?.trim()) return true;
    // Both sides are sorted lists, so a mark may move within the sentence but may not be dropped,
    // added or repeated. The exception holds for the listed languages alone: a path settled for
    // `id` is still reported for `de`.
    return marks(translation) !== marks(text) && !settled[key]?.includes(language);
  });
  return [...unknown, ...faulty.map(([key]) => key)];
}

test('the check finds missing, unknown and empty texts and lost marks', () => {
  const original = {
    a: 'Hi {{name}}',
    b: { 0: '<b>Go</b> on', 1: 'Two\nlines', 2: 'Two' },
    c: 'C',
  };
  // The placeholder moves to the front and the tag to the end of its sentence, which must not
  // count as a fault. `c` stays the same as in English, which is accepted as well.
  const good = {
    a: '{{name}}, hallo',
    b: { 0: 'Nur <b>zu</b>', 1: 'Zwei\nZeilen', 2: 'Zwei' },
    c: 'C',
  };
  // One fault for each path: `a` has another placeholder name, `b.0` lacks the closing tag, `b.1`
  // lacks the line break, `b.2` is missing, `b.3` is unknown and `c` is blank.
  const bad = { a: 'Hallo {{nom}}', b: { 0: 'Nur <b>zu', 1: 'Zwei Zeilen', 3: 'Drei' }, c: ' ' };
  expect(findFaults('de', original, good)).toEqual([]);
  // `b.3` leads because unknown paths are put before the faulty ones; the rest follow the order of
  // `original`.
  expect(findFaults('de', original, bad)).toEqual(['b.3', 'a', 'b.0', 'b.1', 'b.2', 'c']);
});

test('every language has all texts, with the marks of the English ones', async () => {
  // Compared with itself, English can't have unknown keys or differing marks, so what this finds
  // is blank English texts.
  expect(findFaults('en', english, english)).toEqual([]);
  for (const [language, load] of Object.entries(translations)) {
    const { default: texts } = await load();
    // The language is part of the compared object so that a failure shows which one the listed
    // paths belong to.
    expect({ language, faults: findFaults(language, english, texts) }).toEqual({
      language,
      faults: [],
    });
  }
});

test('every mark in the English texts is whole', () => {
  // The last tag of this one is cut off on purpose: nothing of it shows.
  const cutOff = 'screens.emailVerification.description';
  // Takes out whatever is well formed and then looks for leftover braces or angle brackets. `Hi
  // {{name}}` leaves `Hi `, which passes, while `Hi {{name}` stays as it is and is reported.
  const broken = flatten(english).filter(([key, text]) => {
    // The back-reference `\1` demands a closing tag of the same name, and `[^<]*` allows an empty
    // tag pair but no tag inside another. With nested tags, the single pass removes the inner pair
    // and leaves the outer one, so such a text is reported.
    const rest = text.replace(/\{\{\w+\}\}/g, '').replace(/<(\w+)>[^<]*<\/\1>/g, '');
    return /[{}<>]/.test(rest) && key !== cutOff;
  });
  expect(broken).toEqual([]);
});

test('the seven short day names differ in every language', async () => {
  // Loads the languages side by side; one loader that fails makes the whole test fail.
  const translated = await Promise.all(Object.values(translations).map((load) => load()));
  // English is added by hand because `translations` holds just the other languages. A locale
  // without `shortWeekdays` becomes an empty list here, which then fails the count of seven
  // instead of throwing.
  const weeks = [english, ...translated.map((locale) => locale.default)].map(({ helpers }) =>
    Object.values(helpers?.shortWeekdays ?? {}),
  );
  // A set drops duplicates, so two days with the same short name leave six. The failure shows the
  // names of the week concerned, not its language.
  expect(weeks.filter((days) => new Set(days).size !== 7)).toEqual([]);
});

/**
 * A dotted path of the same form as `flatten` builds, here handed to `t` as the key.
 */
const question = 'screens.chat.index.hardcodedResponses.onboarding.isGuided.q';

// Each row has the locale to switch to, the accent code whose language name is inserted, and the
// whole expected sentence. The same `deDE` has to come out as `alemán` in Spanish, as `Jerman` in
// Indonesian and as a capitalised `Немецкий` at the start of the Russian sentence, so spelling and
// capitals are tested along with the position.
test.each([
  ['es', 'deDE', '¿Has practicado hablar alemán antes?'],
  ['es', 'ptBR', '¿Has practicado hablar portugués de Brasil antes?'],
  ['pt-BR', 'enUS', 'Você já praticou falar inglês americano antes?'],
  ['id', 'deDE', 'Pernahkah Anda berlatih berbicara bahasa Jerman?'],
  ['et', 'enUS', 'Kas te olete varem harjutanud selles keeles (Ameerika inglise keel) rääkimist?'],
  ['ru', 'deDE', 'Немецкий: ты уже пробовал говорить на этом языке?'],
  ['de', 'esES', 'Hast du schon einmal geübt, Spanisch zu sprechen?'],
  ['tr', 'itIT', 'Daha önce İtalyanca konuşma alıştırması yaptınız mı?'],
])('the name of a language inside a sentence, as %s writes it', async (locale, accent, text) => {
  // Has to finish before the next line, because a locale's texts are loaded on demand and both
  // lookups below read from the current one.
  await setLocale(locale);
  // Two lookups in the same locale: `h` fetches the name of the language, and `t` puts it where
  // the sentence has `{{language}}`. For `es` and `deDE`, the name `alemán` ends up in `¿Has
  // practicado hablar alemán antes?`.
  expect(t('', question, { language: h(`languageNames.${accent}`) })).toBe(text);
});
