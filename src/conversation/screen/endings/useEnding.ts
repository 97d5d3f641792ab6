import { useEffect, useRef, useState } from 'react';
import type { FooterAction } from '@/conversation/messages/ChatMessagesScroll';
import { runStep } from '@/conversation/script/mockMessage';
import { shouldDisableChatInputAtom } from '@/core/state/chatScreenAtoms';
import { useText } from '@/i18n/useText';
import type { ChatSession } from '../session/chatSession';
import { offerToFinish } from './finishOffer';
import { endPlacement, goOnAfterSignUp } from './placementEnding';
import { askForReminders } from './reminderQuestion';
import { endReview, startReview } from './review';
import { useCompletion } from './useCompletion';

/**
 * How far the conversation has come: "extended" when the learner goes on after its end, "reviewed"
 * while the tutor gives feedback, "judged" until its goodbye, "finished" when only leaving is left.
 */
type Stage = 'talking' | 'extended' | 'reviewed' | 'judged' | 'finished';

type Options = { congratulate: () => void; leave: () => void };

export type Ending = ReturnType<typeof useEnding>;

/** The steps at the end of a conversation, and the button that the newest message offers for them. */
export function useEnding(session: ChatSession, { congratulate, leave }: Options) {
  const t = useText();
  const [stage, setStage] = useState<Stage>('talking');
  const [isSigningUp, setIsSigningUp] = useState(false);
  const hasReviewed = useRef(false);

  const placement = {
    onSignUp: () => setIsSigningUp(true),
    onFinished: () => setStage('finished'),
  };
  const isComplete = useCompletion(session, () => {
    if (session.isPlacement) return runStep(endPlacement(session, placement));
    startOver();
    congratulate();
    const answers = { onContinue: () => setStage('extended'), onReview: review };
    runStep(offerToFinish(session, answers));
  });

  // A mended message takes the conversation back, also to before its review.
  useEffect(() => {
    if (!isComplete && hasReviewed.current) startOver();
  }, [isComplete]);

  function startOver() {
    hasReviewed.current = false;
    setStage('talking');
  }
  function review() {
    if (hasReviewed.current) return;
    hasReviewed.current = true;
    setStage('reviewed');
    runStep(startReview(session));
  }
  function finish() {
    leave();
    session.set(shouldDisableChatInputAtom, false);
  }
  function finishAfterReminders() {
    askForReminders(session, finish).catch((error) => {
      console.error('The question about reminders has failed:', error);
      finish();
    });
  }

  const buttons: Partial<Record<Stage, FooterAction>> = {
    extended: {
      text: t('screens.chat.index.', 'reviewButton'),
      iconName: 'book-open-outline',
      appearance: 'filled',
      action: review,
    },
    reviewed: {
      text: t('screens.chat.index.', 'skipButton'),
      iconName: 'home-outline',
      appearance: 'filled',
      isSkip: true,
      wouldLeave: true,
      action: finish,
    },
    finished: {
      text: t('screens.chat.index.', 'leaveButton'),
      iconName: 'home-outline',
      appearance: 'filled',
      action: finishAfterReminders,
    },
  };

  return {
    isComplete,
    /** From the wish to look back until the tutor's goodbye. */
    isReviewing: stage === 'reviewed' || stage === 'judged',
    isFinished: stage === 'finished',
    hasReviewed: !session.isPlacement && stage !== 'talking' && stage !== 'extended',
    /** A continued chat that counts anew has nothing to review yet. */
    footerAction: stage === 'extended' && !isComplete ? undefined : buttons[stage],
    endReview() {
      setStage('judged');
      const answers = { onQuestion: () => setStage('finished'), onFinish: finishAfterReminders };
      runStep(endReview(session, answers));
    },
    signUp: {
      isOpen: isSigningUp,
      close: () => setIsSigningUp(false),
      goOn() {
        setIsSigningUp(false);
        runStep(goOnAfterSignUp(session, placement));
      },
    },
  };
}
