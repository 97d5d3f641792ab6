import { accountDocument } from '@/core/backend/accountDocument';
import { authFB } from '@/core/backend/backend';
import { getBackendUrl } from '@/core/backend/backendUrl';
import { getHTTPBody } from '@/core/backend/fetchFromAPI';
import { platformDocUpdate, platformServerTimestamp } from '@/core/platform/cloud/database';
import type { AccentCode, AuthUser, UserAccount } from '@/core/records/account';
import type { ChatMessage } from '@/core/records/message';
import type { PracticedWord } from '@/core/records/progress';
import { withTimeout } from '@/core/utils/timing';

const DAY_MS = 24 * 60 * 60 * 1000;
const REQUEST_TIMEOUT_MS = 8000;

const parsingFunctions: Record<AccentCode, number> = {
  enUS: 1,
  fiFI: 1,
  svSE: 1,
  ukUA: 1,
  daDK: 1,
  ruRU: 1,
  deDE: 2,
  jaJP: 2,
  koKR: 2,
  cmnCN: 2,
  itIT: 3,
  ptBR: 3,
  ptPT: 3,
  elGR: 3,
  frFR: 4,
  nlNL: 4,
  plPL: 4,
  esES: 4,
  trTR: 5,
};

/** The backend splits its word parser by language into functions with these numbers. */
export const languageToParsingFunction = (language: AccentCode) => parsingFunctions[language] ?? 0;

/** These functions stand beside the API, not below it. */
const functionUrl = (name: string) => `${getBackendUrl()}${name}`;

const parserUrl = (language: AccentCode) =>
  functionUrl(`py_vocabParsing_${languageToParsingFunction(language)}`);

async function fetchWithTimeout(url: string, user: AuthUser, body: object): Promise<Response> {
  const options = await getHTTPBody({ user, body });
  return withTimeout(fetch(url, options), REQUEST_TIMEOUT_MS);
}

/** Adds the words of a conversation to the learner's vocabulary. */
export async function updateVocabularyProgress(
  learnLanguage: AccentCode,
  transcript: ChatMessage[],
  favoritedWords: string[],
  user: AuthUser,
): Promise<unknown> {
  const url = parserUrl(learnLanguage);
  const response = await fetchWithTimeout(url, user, {
    transcript,
    learnLanguage,
    function: 'parseTranscript',
    favoritedWords,
  });
  if (response.ok) return response.json();
  const { status, statusText } = response;
  throw new Error(
    `fetchfromApi to ${url} failed. See firebase functions logs.\nResponse: ${JSON.stringify({ status, statusText })}`,
  );
}

/** Reports words that were practised outside a conversation. */
export async function updateWordProgress(
  learnLanguage: AccentCode,
  words: PracticedWord[],
  user: AuthUser,
): Promise<unknown> {
  const response = await fetchWithTimeout(parserUrl(learnLanguage), user, {
    words,
    learnLanguage,
    function: 'updateWordProficiency',
  });
  if (response.ok) return response.json();
  console.error('Failed to update Word Progress', response);
  return null;
}

function isProficiencyDue({ proficiencyLastUpdated }: UserAccount, language: AccentCode): boolean {
  const lastUpdated = proficiencyLastUpdated?.[language];
  if (lastUpdated === undefined) return true;
  // A stamp that the database has not confirmed yet reads as null: it was written just now.
  return lastUpdated !== null && Date.now() - lastUpdated.toMillis() > DAY_MS;
}

/** Lets the backend score the learner's words anew, once a day for each language. */
export async function updateVocabularyProficiency(userAccount: UserAccount, userId: string) {
  const language = userAccount.mainLanguage;
  if (!language || !isProficiencyDue(userAccount, language)) return;

  const options = await getHTTPBody({ body: { lang: language } });
  try {
    // A refusal counts as well: asking again at every start would not change it.
    await fetch(functionUrl('updateProficiency'), options);
    if (authFB.currentUser?.uid !== userId) return; // a learner who has left can't write any more
    await platformDocUpdate(accountDocument(userId), {
      [`proficiencyLastUpdated.${language}`]: platformServerTimestamp(),
    });
  } catch (error) {
    console.error('Error when updated proficiency: ', error);
  }
}
