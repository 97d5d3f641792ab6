import { useAtomValue, useStore } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { RESPONSE_HELP_MESSAGE_CONTEXT } from '@/core/config/constants';
import { aiInChat, CHAT_HELPER_KEY_IDS } from '@/core/config/dataNames';
import { userAccountAtom } from '@/core/state/appAtoms';
import { chatMessagesAtom, transcriptIdAtom } from '@/core/state/chatScreenAtoms';
import { helperMemory, useHelperMemory } from '../helperMemory';
import { fetchHints, type HintScene, type ReplyHint } from './fetchHints';

const keys = CHAT_HELPER_KEY_IDS.hints;
/** Absent until hints were made, which is not the same as none. */
const shownHints = helperMemory<ReplyHint[] | undefined>(keys.shownHints, undefined);
/** How many messages the partner had sent when hints were last asked for. */
const askedAtCount = helperMemory<number | undefined>(keys.hintsForMessageLength, undefined);

/** The hints for what the partner has said last. New ones come when the partner speaks again. */
export function useHints(scene: HintScene) {
  const store = useStore();
  const messages = useAtomValue(chatMessagesAtom);
  const hints = useHelperMemory(shownHints);
  const hasContext = messages.length >= RESPONSE_HELP_MESSAGE_CONTEXT;
  const partnerCount = messages.filter(
    ({ from }) => from === aiInChat.AI_CONVERSATIONPARTNER,
  ).length;
  const areOutdated = () => !shownHints.get() || askedAtCount.get() !== partnerCount;
  const [step, setStep] = useState<'loading' | 'done' | 'failed'>(() =>
    areOutdated() ? 'loading' : 'done',
  );
  const lastRequest = useRef(0);

  const generateNewHints = async () => {
    lastRequest.current += 1;
    const request = lastRequest.current;
    const chatId = store.get(transcriptIdAtom);
    askedAtCount.set(partnerCount);
    // Should no answer come, the hints for an earlier message must not pass for new ones.
    shownHints.set(undefined);
    setStep('loading');
    const fetched = await fetchHints(scene, messages[0], store.get(userAccountAtom)).catch(
      (error) => console.warn('No hints came:', error),
    );
    if (request !== lastRequest.current) return;
    const isWanted = store.get(transcriptIdAtom) === chatId && askedAtCount.get() === partnerCount;
    if (fetched && isWanted) shownHints.set(fetched);
    setStep(fetched ? 'done' : 'failed');
  };

  const renew = useEffectEvent(() => {
    if (areOutdated()) generateNewHints();
  });
  useEffect(() => {
    if (hasContext) renew();
  }, [hasContext, partnerCount]);

  return {
    hints: hints ?? [],
    step: hasContext ? step : ('waiting' as const),
    generateNewHints,
    /** Finds the hint by its text: the list may have changed while it was being translated. */
    updateHint(hint: ReplyHint) {
      const isSame = ({ textLearn }: ReplyHint) => textLearn === hint.textLearn;
      shownHints.set(shownHints.get()?.map((other) => (isSame(other) ? hint : other)));
    },
  };
}
