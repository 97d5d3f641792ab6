import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { KEYS_STRING } from '@/core/config/dataNames';
import { sentBeforeAtom } from '@/core/state/chatScreenAtoms';
import { getString, remove, set } from '@/core/storage/keyValueStore';
import { isJsonString } from '@/core/utils/text';

/** Where the learner stands in an open chat, as far as its messages don't tell. */
export type Visit = { sentBefore: number; hasReviewed: boolean };

const keyOf = (chatId: string) => `${KEYS_STRING.VISIT_PREFIX}${chatId}`;

/** The visit that a reload has interrupted; none if the conversation had not been taken up yet. */
export function readVisit(chatId: string): Visit | undefined {
  const text = getString(keyOf(chatId)) ?? '';
  const stored = isJsonString(text) ? JSON.parse(text) : undefined;
  if (typeof stored?.sentBefore !== 'number') return undefined;
  return { sentBefore: stored.sentBefore, hasReviewed: stored.hasReviewed === true };
}

export const forgetVisit = (chatId: string) => remove(keyOf(chatId));

/** Keeps the visit on the device until the screen closes. A page that loads anew doesn't close it. */
export function useSavedVisit(chatId: string, now: { isReady: boolean; hasReviewed: boolean }) {
  const { isReady, hasReviewed } = now;
  const sentBefore = useAtomValue(sentBeforeAtom);
  useEffect(() => {
    if (!isReady) return;
    set(keyOf(chatId), JSON.stringify({ sentBefore, hasReviewed } satisfies Visit));
    return () => forgetVisit(chatId);
  }, [chatId, isReady, sentBefore, hasReviewed]);
}
