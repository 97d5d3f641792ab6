import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { KEYS_STRING } from '@/core/config/dataNames';
import { sentBeforeAtom } from '@/core/state/chatScreenAtoms';
import { getString, remove, set } from '@/core/storage/keyValueStore';
import { isJsonString } from '@/core/utils/text';

/** Where the learner stands in an open chat, as far as its messages don't tell. */
export type Visit = {
  sentBefore: number;
  hasReviewed: boolean;
  /** The learner's last turn, while they wait for the review of it. */
  reviewedTurn?: string;
};

const keyOf = (chatId: string) => `${KEYS_STRING.VISIT_PREFIX}${chatId}`;

/** The visit that a reload has interrupted; none if the conversation had not been taken up yet. */
export function readVisit(chatId: string): Visit | undefined {
  const text = getString(keyOf(chatId)) ?? '';
  const stored = isJsonString(text) ? JSON.parse(text) : undefined;
  if (typeof stored?.sentBefore !== 'number') return undefined;
  const { sentBefore, hasReviewed, reviewedTurn } = stored;
  return { sentBefore, hasReviewed: hasReviewed === true, reviewedTurn };
}

export const forgetVisit = (chatId: string) => remove(keyOf(chatId));

/** Keeps the visit on the device until the screen closes. A page that loads anew doesn't close it. */
export function useSavedVisit(
  chatId: string,
  now: Omit<Visit, 'sentBefore'> & { isReady: boolean },
) {
  const { isReady, hasReviewed, reviewedTurn } = now;
  const sentBefore = useAtomValue(sentBeforeAtom);
  useEffect(() => {
    if (!isReady) return;
    set(keyOf(chatId), JSON.stringify({ sentBefore, hasReviewed, reviewedTurn } satisfies Visit));
    return () => forgetVisit(chatId);
  }, [chatId, isReady, sentBefore, hasReviewed, reviewedTurn]);
}
