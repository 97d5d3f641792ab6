import type { UserAccount } from '@/core/records/account.ts';
import { type Languages, openExamples } from '~/services/src/partner/examples.ts';
import { translateWord } from '~/services/src/translation/wordList.ts';
import { withoutMarks } from '~/services/src/translation/words.ts';
import { type RouteContext, type Routes, route } from '../route.ts';
import { type Encounter, openVocabulary, readTranscript } from './vocabulary.ts';

/** Functions of their own, beside the API; the app chooses one by the language. */
const parsers = [0, 1, 2, 3, 4, 5].map((group) => [
  `POST /py_vocabParsing_${group}`,
  route('vocabulary', addWords),
]);

export const vocabularyRoutes: Routes = {
  ...Object.fromEntries(parsers),
  'POST /updateProficiency': route('proficiency', ({ records, caller, body }) => {
    openVocabulary(records, caller.uid, body.lang).scoreAnew();
    return { updated: true };
  }),
};

function addWords({ records, caller, body }: RouteContext<'vocabulary'>): object {
  const { learnLanguage } = body;
  const vocabulary = openVocabulary(records, caller.uid, learnLanguage);
  if (body.function === 'updateWordProficiency') {
    // The app names an exercise's answer, which is written as it stood in its sentence.
    const practised = body.words.map((word) => ({
      text: withoutMarks(word.word),
      exerciseCount: word.exerciseCountIncrease,
      usedCount: word.usedCountIncrease,
      seenCount: word.seenCountIncrease,
    }));
    return { words: vocabulary.add(practised, () => false) };
  }
  const account = records.get<UserAccount>(`userAccount/${caller.uid}`);
  const isExplained = explainable({
    learnLanguage,
    knownLanguage: account?.knownLanguage ?? 'enUS',
  });
  const met = readTranscript(body.transcript, learnLanguage, caller.uid);
  /** The app names a starred word in small letters. */
  const spell = (word: string) => met.find(({ text }) => text.toLowerCase() === word)?.text ?? word;
  const encounters: Encounter[] = [
    ...body.favoritedWords.map((word) => ({ text: spell(withoutMarks(word)), favorite: true })),
    ...met,
  ];
  const mayEnter = ({ text, favorite }: Encounter) => (favorite ? text !== '' : isExplained(text));
  return { words: vocabulary.add(encounters, mayEnter) };
}

/** A word of the vocabulary is shown with its translation and an example, and practised in one. */
function explainable(languages: Languages): (word: string) => boolean {
  const { learnLanguage, knownLanguage } = languages;
  const exampleOf = openExamples(languages);
  return (word) =>
    exampleOf(word) !== undefined &&
    (learnLanguage === knownLanguage ||
      translateWord(word, learnLanguage, knownLanguage) !== undefined);
}
