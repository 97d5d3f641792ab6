import type { PracticedWord } from '@/core/records/progress.ts';
import type { StoredMessage } from '~/services/src/partner/conversation.ts';
import type { Data } from '~/services/src/stores/records.ts';
import { ServiceError } from '~/services/src/wire/http.ts';
import { type RouteContext, type Routes, readAccent, readText } from '../route.ts';
import { type Encounter, openVocabulary, readTranscript } from './vocabulary.ts';

/** Functions of their own, beside the API; the app chooses one by the language. */
const parsers = [0, 1, 2, 3, 4, 5].map((group) => [`POST /py_vocabParsing_${group}`, addWords]);

export const vocabularyRoutes: Routes = {
  ...Object.fromEntries(parsers),
  'POST /updateProficiency': ({ records, caller, body }) => {
    openVocabulary(records, caller.uid, readAccent(body, 'lang')).scoreAnew();
    return { updated: true };
  },
};

function addWords({ records, caller, body }: RouteContext): object {
  const accent = readAccent(body, 'learnLanguage');
  const readers: Record<string, () => Encounter[]> = {
    parseTranscript: () => [
      ...readTranscript(readList<StoredMessage>(body, 'transcript'), accent, caller.uid),
      ...readList<string>(body, 'favoritedWords').map((text) => ({ text, favorite: true })),
    ],
    updateWordProficiency: () => readList<PracticedWord>(body, 'words').map(toEncounter),
  };
  const name = readText(body, 'function');
  const read = Object.hasOwn(readers, name) ? readers[name] : undefined;
  if (!read) throw new ServiceError('INVALID_ARGUMENT', `There is no function "${name}".`);
  const encounters = read().filter(({ text }) => typeof text === 'string' && text !== '');
  openVocabulary(records, caller.uid, accent).add(encounters);
  return { words: encounters.length };
}

const toEncounter = (word: PracticedWord): Encounter => ({
  text: word.word,
  tag: word.tag,
  exerciseCount: word.exerciseCountIncrease,
  usedCount: word.usedCountIncrease,
  seenCount: word.seenCountIncrease,
});

function readList<Item>(body: Data, field: string): Partial<Item>[] & Item[] {
  const value = body[field];
  if (Array.isArray(value)) return value;
  throw new ServiceError('INVALID_ARGUMENT', `The body needs a list in "${field}".`);
}
