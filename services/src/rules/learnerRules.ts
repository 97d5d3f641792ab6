import type { Change, Doc, Documents } from '../firestore/documents.ts';
import { asksForMember, demands } from '../firestore/query.ts';
import type { Value } from '../firestore/schemas.ts';
import { compareValues, toNumber } from '../firestore/values.ts';
import { LONGEST_TEXT } from '../wire/check.ts';
import { ServiceError } from '../wire/http.ts';
import type { Rules } from './access.ts';

const ROOT_DEPTH = 5; // projects/P/databases/D/documents
const CHAT_DEPTH = ROOT_DEPTH + 2;

const chatCollections = new Set(['chatsNBT', 'chatsDev']);

/**
 * Learners reach what is theirs, and little else. What isn't named here is refused. A Firebase project
 * has the same rules from `firestore.rules` and `storage.rules`.
 */
export function learnerRules(documents: Documents): Rules {
  /** Whether the name stands for something of the learner's own, whatever the document holds. */
  function isOwn(uid: string, name: string): boolean {
    const [collection = '', id, ...below] = name.split('/').slice(ROOT_DEPTH);
    if (collection === 'userAccount') return id === uid && below.length === 0;
    if (collection === 'userProgress') return id === uid;
    if (!chatCollections.has(collection) || below.length === 0) return false;
    return isMember(uid, documents.get(name.split('/').slice(0, CHAT_DEPTH).join('/')));
  }

  /** Whether the learner has a chat of this id, in the database that the name lies in. */
  function hasChat(uid: string, name: string, chatId: string): boolean {
    const root = name.split('/').slice(0, ROOT_DEPTH).join('/');
    return [...chatCollections].some((chats) => {
      const chat = `${root}/${chats}/${chatId}`;
      return isChat(chat) && isMember(uid, documents.get(chat));
    });
  }

  return {
    get(uid, name, document) {
      const collection = collectionOf(name);
      if (collection === 'settings') return true;
      if (uid === null) return false;
      if (isChat(name)) return document === null || isMember(uid, document);
      return collection === 'communityEvents' || isOwn(uid, name);
    },

    list(uid, name, where) {
      const collection = collectionOf(name);
      if (collection === 'settings') return true;
      if (uid === null) return false;
      if (chatCollections.has(collection) && name.split('/').length === ROOT_DEPTH + 1) {
        return asksForMember(where, 'userIds', uid);
      }
      // Whoever has the link to a scene can open it, so nobody finds those of others.
      if (collection === 'shortenedUrls') {
        const isAllowed = (chatId: string) => hasChat(uid, name, chatId);
        return demands(where, { field: 'linkData.conversationId', op: 'EQUAL', isAllowed });
      }
      return collection === 'communityEvents' || isOwn(uid, name);
    },

    change(uid, change) {
      if (uid === null) return false;
      const { name, before, after } = change;
      // A device that missed the answer deletes a chat and what lay in it once more.
      if (!before && !after) return chatCollections.has(collectionOf(name));
      if (collectionOf(name) === 'userFeedback') {
        // A device that missed the answer sends its feedback again.
        return isBy(uid, after) && (before === null || isBy(uid, before));
      }
      const isAllowed = isChat(name) ? mayChangeChat(uid, change) : isOwn(uid, name);
      if (isAllowed && after) demandShortTexts({ mapValue: { fields: after.fields } });
      return isAllowed;
    },

    file(uid, path) {
      if (uid === null) return false;
      return path.startsWith('images/') || path.startsWith(`transcripts/${uid}/`);
    },
  };
}

const collectionOf = (name: string): string => name.split('/')[ROOT_DEPTH] ?? '';

/** Whether the name stands for a chat itself, not for something below it. */
export const isChat = (name: string): boolean =>
  chatCollections.has(collectionOf(name)) && name.split('/').length === CHAT_DEPTH;

const isBy = (uid: string, feedback: Doc | null): boolean =>
  feedback?.fields.userId?.stringValue === uid;

const isMember = (uid: string, chat: Doc | null): boolean =>
  chat?.fields.userIds?.arrayValue?.values?.some((value) => value.stringValue === uid) ?? false;

/** By then the learner may have come back to a chat whose deletion was on its way. */
function hasTalked(uid: string, { fields }: Doc): boolean {
  const count = fields.numberOfMessages?.mapValue?.fields?.[uid];
  return count !== undefined && toNumber(count) > 0;
}

/** Chats are created by the backend, and nobody brings another person into one. */
function mayChangeChat(uid: string, { before, after }: Change): boolean {
  if (!before || !isMember(uid, before)) return false;
  if (!after) return !hasTalked(uid, before);
  const [old, now] = [before.fields.userIds, after.fields.userIds];
  return !!old && !!now && compareValues(old, now) === 0;
}

/** The partner reads what learners store, and everybody waits meanwhile. */
function demandShortTexts({ stringValue = '', arrayValue, mapValue }: Value): void {
  if (stringValue.length > LONGEST_TEXT) {
    const message = `A text is longer than ${LONGEST_TEXT} characters.`;
    throw new ServiceError('INVALID_ARGUMENT', message);
  }
  const members = arrayValue?.values ?? Object.values(mapValue?.fields ?? {});
  for (const member of members) demandShortTexts(member);
}
