import type { DocumentData } from 'firebase/firestore';
import { type TtsSpeed, ttsSpeed, ttsSpeedMappings } from '../config/constants';
import {
  platformAddDoc,
  platformCollection,
  platformCreateElement,
  platformDoc,
  platformDocUpdate,
  platformServerTimestamp,
  platformSetDoc,
} from '../platform/cloud/database';
import type { AccentCode, AuthUser } from '../records/account';
import { removeEmojis } from '../utils/text';
import { acceptedWrite } from './acceptedWrite';
import { accountDocument } from './accountDocument';
import { fullApiRoutes } from './apiRoutes';
import { db } from './backend';
import { fetchFromAPI } from './fetchFromAPI';

/** Stores an entry in the learner's name. Gives its id, or "error" when it wasn't stored. */
export async function createFirebaseEntry(
  data: DocumentData,
  user: Pick<AuthUser, 'uid'>,
  collectionPath: string,
  id?: string,
): Promise<string> {
  try {
    const entry = platformCreateElement(data, user.uid);
    if (!id) return (await platformAddDoc(platformCollection(db, collectionPath), entry)).id;
    await platformSetDoc(platformDoc(db, collectionPath, id), entry);
    return id;
  } catch (error) {
    console.error('ERROR', error);
    return 'error';
  }
}

/** Notes that the learner has accepted the legal documents. If that fails, the app asks again. */
export async function updateLegalAgreementTimestamp(uid: string): Promise<void> {
  try {
    const write = platformDocUpdate(accountDocument(uid), {
      termsAcceptedDate: platformServerTimestamp(),
      privacyAcceptedDate: platformServerTimestamp(),
    });
    await acceptedWrite(write);
  } catch (error) {
    console.error('UpdateLegal modal timestampt error\n', error);
  }
}

/** Changes fields of the learner's account; dotted names reach into maps. */
export async function updateUserAccount(
  fields: DocumentData | null | undefined,
  user: Pick<AuthUser, 'uid'> | null | undefined,
): Promise<void> {
  if (!fields || !user) throw new Error('User account or user is null');
  await platformDocUpdate(accountDocument(user.uid), fields);
}

/**
 * Has the backend delete the account and everything that belongs to it. Sign out only after this
 * has succeeded: a refused deletion must not look like a done one.
 */
export async function deleteAllUserDataInCollection(user: AuthUser): Promise<void> {
  await fetchFromAPI(fullApiRoutes.DELETE_USER_ACCOUNT, { user, method: 'DELETE' });
}

const XML_ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };

/** Speech with a short pause after each word. */
function toSlowSpeech(text: string): string {
  const words = text
    .replace(/[&<>]/g, (character) => XML_ENTITIES[character] ?? character)
    .split(' ');
  return `<speak>${words.join('<break time="300ms"/>')}</speak>`;
}

type Speech = { url: string; fileName: string };

/** What `getTTS` gives when there is no audio. */
const NO_AUDIO = 1;

export async function getTTS(
  text: string,
  accent: AccentCode,
  speed: TtsSpeed,
  gender?: string,
  voiceSessionHash?: string | number,
): Promise<Speech | typeof NO_AUDIO> {
  const spoken = removeEmojis(text);
  const body = {
    accent,
    speakingRate: ttsSpeedMappings[speed],
    voiceSessionHash,
    ...(speed === ttsSpeed.SLOW ? { ssml: toSlowSpeech(spoken) } : { text: spoken }),
    ...(gender && { ssmlGender: gender }),
  };
  try {
    const response = await fetchFromAPI(fullApiRoutes.POST_CHAT_UTIL_CREATE_TTS, { body });
    const { url, fileName } = await response.json();
    return { url, fileName };
  } catch (error) {
    console.error('There is no audio for the text.', error);
    return NO_AUDIO;
  }
}

/** The text in the other language. A text that needs no translation comes back as it is. */
export async function translateText(
  text: string,
  sourceLang: AccentCode | null | undefined,
  targetLang: AccentCode,
  context?: string,
): Promise<string> {
  if (!sourceLang || sourceLang === targetLang) {
    console.warn(`Translate to same language\n${text}`);
    return text;
  }
  if (!text?.trim()) {
    console.warn(`Translate empty string\n${text}`);
    return text;
  }
  const toTranslate = context?.trim() ? `${context}\n${text}` : text;
  const response = await fetchFromAPI(fullApiRoutes.POST_CHAT_UTIL_TRANSLATE_TEXT, {
    body: { toTranslate, targetLang, sourceLang },
  });
  return (await response.json()).translation;
}

export async function getTranslation(
  text: string,
  sourceLang: AccentCode,
  targetLang: AccentCode,
  onTranslated?: (translation: string) => void,
): Promise<string> {
  const translation = await translateText(text, sourceLang, targetLang);
  onTranslated?.(translation);
  return translation;
}
