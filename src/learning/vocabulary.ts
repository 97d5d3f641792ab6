import type { AccentCode, UserAccount } from '../accounts/types';
import type { ChatMessage } from '../conversation/types';
import { db } from '../core/backend/backend';
import { getBackendUrl } from '../core/backend/backendUrl';
import { getHTTPBody } from '../core/backend/fetchFromAPI';
import { firebaseCollection } from '../core/config/dataNames';
import { processFlags } from '../core/config/flags';
import { platformDoc, platformDocUpdate, platformServerTimestamp } from '../core/platform/database';
import { withTimeout } from '../core/utils/timing';

/** A document of the learner's vocabulary. The one with the id "metadata" is not a word. */
export type VocabularyWord = {
  text: string;
  /** Part of speech. */
  tag: string;
  /** From 0 to 1. */
  proficiency: number;
  favorite?: boolean;
};

/** How often a word came up since the last report. */
export type PracticedWord = {
  word: string;
  tag: string;
  exerciseCountIncrease: number;
  usedCountIncrease: number;
  seenCountIncrease: number;
};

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

async function fetchWithTimeout(url: string, body: object): Promise<Response> {
  const options = await getHTTPBody({ body });
  return withTimeout(fetch(url, options), REQUEST_TIMEOUT_MS);
}

/** Adds the words of a conversation to the learner's vocabulary. */
export async function updateVocabularyProgress(
  learnLanguage: AccentCode,
  transcript: ChatMessage[],
  favoritedWords: string[],
): Promise<unknown> {
  const url = parserUrl(learnLanguage);
  const response = await fetchWithTimeout(url, {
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
): Promise<unknown> {
  const response = await fetchWithTimeout(parserUrl(learnLanguage), {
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
    const response = await fetch(functionUrl('updateProficiency'), options);
    if (!response.ok) throw new Error(`The backend answered ${response.status}`);
    await platformDocUpdate(platformDoc(db, firebaseCollection.userAccount, userId), {
      [`proficiencyLastUpdated.${language}`]: platformServerTimestamp(),
    });
  } catch (error) {
    console.error('Error when updated proficiency: ', error);
  }
}

/**
 * Writes single fields of a chat, without waiting: the database keeps the write until it is
 * online. The backend tells the app's writes from its own by `lastEditedBy`.
 */
export function updateFirestoreTranscript(fields: Record<string, unknown>, chatId: string) {
  const { chats, chatsDev } = firebaseCollection;
  const chat = platformDoc(db, processFlags.useDevApi ? chatsDev : chats, chatId);
  platformDocUpdate(chat, { ...fields, lastEditedBy: 'clientSide' }).catch((error) =>
    console.error(`The fields of chat ${chatId} could not be written:`, error),
  );
}
