import { atom } from 'jotai';
import type { PlatformQueryDocument } from '../platform/cloud/database';

/** The chats of the home screen's history, newest first. */
export const fetchedChatsAtom = atom<PlatformQueryDocument[]>([]);

/** False while the conversation screen is open, so that the home screen rests. */
export const loadChatsAtom = atom(true);

export const resetAtom = atom(null, (_get, set) => {
  set(fetchedChatsAtom, []);
  set(loadChatsAtom, true);
});
