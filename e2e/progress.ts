/*
 * Signs in a new learner and returns functions that give this learner progress without going
 * through the screens. Fields such as skill progress are committed straight to the database, while
 * words go through the backend's parser as if the learner had said them. Both ways use the token
 * of a second sign-in made here.
 */
import type { Page } from './fixtures';
import { PASSWORD, post, type Services, signInNewLearner } from './learner';

const root = 'projects/talvora-local/databases/(default)/documents';

/** Signs a new learner in, and gives the ways in which the backend adds to what they know. */
export async function signInWithProgress(page: Page, { address, backendPort }: Services) {
  const email = await signInNewLearner(page, { address, backendPort });
  const login = `${address}/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword`;
  const { idToken, localId } = await post(login, { email, password: PASSWORD });
  const parser = `http://localhost:${backendPort}/talvora-local/europe-west1/py_vocabParsing_4`;

  /** Changes the given fields of a document; "a.b" names one inside another. */
  function write(path: string, values: Record<string, unknown>) {
    // Builds from the last name outward: "skillMetadata.esES" with a value x becomes {
    // skillMetadata: { esES: x } }.
    const nested = Object.entries(values).map(([field, value]) =>
      field.split('.').reduceRight((inner, name) => ({ [name]: inner }), value),
    );
    // Object.assign merges the first level only, so dotted keys in one call need different first
    // parts.
    const update = { name: `${root}/${path}`, fields: toFields(Object.assign({}, ...nested)) };
    // The mask limits the write to the named fields; without it the whole document would be
    // replaced.
    const writes = [{ update, updateMask: { fieldPaths: Object.keys(values) } }];
    return post(`${address}/v1/${root}:commit`, { writes }, idToken);
  }

  const spanish = `userProgress/${localId}/languages/esES`;
  return {
    email,
    changeRecord: (values: Record<string, unknown>) => write(`userAccount/${localId}`, values),
    meetWords: (words: string[], favoritedWords: string[] = []) =>
      post(
        parser,
        {
          function: 'parseTranscript',
          learnLanguage: 'esES',
          transcript: words.map((textLearn) => ({ from: localId, content: { textLearn } })),
          favoritedWords,
        },
        idToken,
      ),
    practiseSkill: (id: string, currentProgress: number) =>
      write(`${spanish}/skills/${id}`, { id, currentProgress }),
    practiseWord: (id: string, proficiency: number) =>
      write(`${spanish}/vocabulary/${id}`, { proficiency }),
  };
}

const toFields = (values: object): object =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, toValue(value)]));

function toValue(value: unknown): object {
  // Dates and arrays are objects too, so they have to be tested before the general object case.
  if (value instanceof Date) return { timestampValue: value.toISOString() };
  if (Array.isArray(value)) return { arrayValue: { values: value.map(toValue) } };
  if (typeof value === 'number') return { doubleValue: value };
  if (typeof value === 'object' && value) return { mapValue: { fields: toFields(value) } };
  return { stringValue: value };
}
