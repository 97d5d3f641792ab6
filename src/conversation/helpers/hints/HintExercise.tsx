import { useStore } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import { CorrectMeModal } from '@/conversation/messages/corrections/CorrectMeModal';
import { chatInputRefAtom, inputMessageAtom } from '@/core/state/chatScreenAtoms';
import type { ReplyHint } from './fetchHints';

/** Milliseconds in which the learner sees how well it went. */
const REWARD_TIME = 1300;

/** The learner says a hint aloud, and then finds it in the input. */
export function HintExercise({ hint, onClose }: { hint: ReplyHint; onClose: () => void }) {
  const store = useStore();
  const [isSaid, setSaid] = useState(false);

  const close = () => {
    onClose();
    if (!isSaid) return;
    // Not the exercise's own text: that has blanks between words in Japanese and Chinese, too.
    const input = store.get(chatInputRefAtom).current;
    input?.onInputMessageChange(hint.textLearn);
    // The text also waits for an input that isn't shown just now.
    store.set(inputMessageAtom, hint.textLearn);
  };
  const closeByItself = useEffectEvent(close);
  useEffect(() => {
    if (!isSaid) return;
    const timer = setTimeout(() => closeByItself(), REWARD_TIME);
    return () => clearTimeout(timer);
  }, [isSaid]);

  return (
    <CorrectMeModal
      visible
      correction={hint.textLearn}
      translation={hint.textKnown ?? ''}
      canEditTranslation={false}
      onCorrect={() => setSaid(true)}
      onClose={close}
    />
  );
}
