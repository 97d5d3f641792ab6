import { isLegacyUser, userAccountIsCompleted } from '@/core/chat/chatHelpers';
import { conversationType } from '@/core/config/constants';
import type { PlatformQueryDocument } from '@/core/platform/cloud/database';
import type { UserAccount } from '@/core/records/account';
import { type Chat, readChat } from '@/core/records/chat';

export type ChatEntry = Pick<PlatformQueryDocument, 'id' | 'data'>;

export const chatOf = (entry: ChatEntry) => readChat(entry);

/** In seconds. */
function createdAt(entry: ChatEntry): number {
  const { seconds = 0, nanoseconds = 0 } = chatOf(entry).created ?? {};
  return seconds + nanoseconds / 1e9;
}

/** How many past chats are read at once. */
export const HISTORY_PAGE = 10;

/** The held chats and newly read ones, newest first. A chat that was read again takes its place. */
export function mergeHistory<Entry extends ChatEntry>(held: Entry[], batch: Entry[]): Entry[] {
  const readAgain = new Set(batch.map(({ id }) => id));
  const others = held.filter(({ id }) => !readAgain.has(id));
  return [...batch, ...others].sort((a, b) => createdAt(b) - createdAt(a));
}

/**
 * Leaves out chats that were deleted: those that the newest page should hold and doesn't. Older ones
 * than its last chat may have been pushed out.
 */
export function withoutDeleted<Entry extends ChatEntry>(held: Entry[], newestPage: Entry[]) {
  const last = newestPage.length < HISTORY_PAGE ? undefined : newestPage.at(-1);
  const oldest = last ? createdAt(last) : Number.NEGATIVE_INFINITY;
  const onPage = new Set(newestPage.map(({ id }) => id));
  return held.filter((entry) => onPage.has(entry.id) || createdAt(entry) <= oldest);
}

/**
 * Whether the learner has a placement before them. In their first language it stays until they have
 * told that language and their level, whatever scenes they have played meanwhile. In another one it
 * makes room for any finished conversation. Whoever has filled a page before accounts told the level
 * has begun long ago.
 */
export function needsPlacement(history: ChatEntry[], account: UserAccount | null): boolean {
  const isFull = history.length >= HISTORY_PAGE;
  return userAccountIsCompleted(account)
    ? !isFull && !history.some((entry) => chatOf(entry).completed)
    : !(isFull && isLegacyUser(account)) && history.every((entry) => isScene(chatOf(entry)));
}

/** A conversation of the learner's own making, or of a friend's. */
const isScene = (chat: Chat) => chat.conversationType === conversationType.CUSTOM || chat.isShared;

/** The places of the carousel that hold no open chat. */
const WAITING = 'loading';
export const PLACEMENT = 'placement';
export const CUSTOM_SCENE = '';

/**
 * What the carousel shows: the unfinished chats, oldest first, for a newcomer the placement, and the
 * way to a scene of one's own.
 */
export function carouselKeys(openChats: ChatEntry[] = [], isNewcomer = false): string[] {
  const chats = openChats.map(({ id }) => id);
  if (isNewcomer) chats.push(PLACEMENT);
  return [...(chats.length > 0 ? chats : [WAITING]), CUSTOM_SCENE];
}

/** Where the carousel stands when its entries have changed, and where it then slides to. */
export type CarouselMove = { index: number; slideTo?: number };

/**
 * What the learner looks at stays in its place; then the newest chat slides in. It takes the place of
 * an entry that is gone at once. Whoever is busy with a scene of their own is left alone.
 */
export function followEntries(before: string[], index: number, after: string[]): CarouselMove {
  const newest = after.length - 2;
  const current = before[index];
  const place = current === undefined ? -1 : after.indexOf(current);
  if (place === -1) return { index: newest };
  return current === CUSTOM_SCENE || place === newest
    ? { index: place }
    : { index: place, slideTo: newest };
}
