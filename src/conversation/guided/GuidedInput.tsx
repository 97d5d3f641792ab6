import { useAtomValue, useStore } from 'jotai';
import type { ChatMessage } from '@/core/records/message';
import { userAccountAtom } from '@/core/state/appAtoms';
import { chatMessagesAtom, mendedMessageAtom } from '@/core/state/chatScreenAtoms';
import { sendMessage } from '../input/sentMessage';
import { GuidedInputCard } from './GuidedInputCard';
import { getOpenTurn, isPartnerSilent, toSentTurn } from './guidedTurns';

/** Offers the prepared turn of the open chat as an exercise, and sends it once it is solved. */
export function GuidedInput({ preparedTurn }: { preparedTurn?: ChatMessage }) {
  const store = useStore();
  const account = useAtomValue(userAccountAtom);
  const messages = useAtomValue(chatMessagesAtom);
  const isMending = useAtomValue(mendedMessageAtom) !== null;

  function onCorrectGuidedInput(turn: ChatMessage) {
    const current = store.get(chatMessagesAtom);
    if (getOpenTurn(turn, current)) sendMessage(store, toSentTurn(turn, current));
  }
  return (
    <GuidedInputCard
      chatMessage={isMending ? undefined : getOpenTurn(preparedTurn, messages)}
      onCorrect={onCorrectGuidedInput}
      knownLanguage={account?.knownLanguage ?? ''}
      learnLanguage={account?.mainLanguage ?? ''}
      shouldCollapse={isPartnerSilent(messages)}
    />
  );
}
