import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useRewindListener } from '@/conversation/data/rewinds';
import type { FooterAction } from '@/conversation/messages/list/FooterButton';
import { getIdOfLineAfter, runStep } from '@/conversation/script/mockMessage';
import {
  chatMessagesAtom,
  disablePartnerSwitchingAtom,
  shouldDisableChatInputAtom,
  talkingToTutorAtom,
} from '@/core/state/chatScreenAtoms';
import { useText } from '@/i18n/useText';
import type { ChatSession } from '../session/chatSession';
import { endPlacement, goOnAfterSignUp } from './endPlacement';
import { offerToFinish } from './finishOffer';
import { handleMsgPermission } from './reminderQuestion';
import { finishConversation, getReviewedTurn, onLastShitsandwhichReceived } from './review';
import { useCompletion } from './useCompletion';

/**
 * How far the conversation has come: "offered" while the tutor asks whether to go on, "reviewed"
 * while the tutor gives feedback, "judged" until its goodbye, "finished" when only leaving is left.
 */
type Stage = 'talking' | 'offered' | 'reviewed' | 'judged' | 'finished';

type Options = { congratulate: () => void; leave: () => void };

export type Ending = ReturnType<typeof useEnding>;

/** The steps at the end of a conversation, and the button that the newest message offers for them. */
export function useEnding(session: ChatSession, { congratulate, leave }: Options) {
  const t = useText();
  const wasReviewing = session.resumed?.hasReviewed ?? false;
  const [stage, setStage] = useState<Stage>(wasReviewing ? 'reviewed' : 'talking');
  const [isSigningUp, setIsSigningUp] = useState(false);
  /** The tutor's offer or goodbye, which any device with the chat open may answer. */
  const [questionId, setQuestionId] = useState('');
  const hasReviewed = useRef(wasReviewing);
  const [reviewedTurn, setReviewedTurn] = useState(session.resumed?.reviewedTurn);

  const placement = {
    goToSignup: () => setIsSigningUp(true),
    onFinished: () => setStage('finished'),
  };
  const isComplete = useCompletion(session, (messageId) => {
    if (session.isPlacement) return runStep(endPlacement(session, placement));
    // Before a reload the learner had chosen the review already.
    if (hasReviewed.current) return;
    const id = getIdOfLineAfter(messageId);
    const isOffered = session.hasMessage(id);
    setStage('offered');
    setQuestionId(id);
    if (!isOffered) congratulate();
    runStep(
      offerToFinish(session, { id, onContinue: () => setStage('talking'), onReview: review }),
    );
  });
  /** There is enough to review. A placement ends in its own way. */
  const isOver = isComplete && !session.isPlacement;

  function talkOn() {
    hasReviewed.current = false;
    setStage('talking');
    session.set(talkingToTutorAtom, false);
    session.set(disablePartnerSwitchingAtom, false);
  }
  // A mended message takes the conversation back, also to before its review.
  useRewindListener(() => {
    if (!session.isPlacement) talkOn();
  });

  const messages = useAtomValue(chatMessagesAtom);
  const isAsking = stage === 'offered' || stage === 'judged';
  const isAnsweredElsewhere = isAsking && messages.findIndex(({ id }) => id === questionId) > 0;
  const followOtherDevice = useEffectEvent(() =>
    stage === 'judged' ? setStage('finished') : talkOn(),
  );
  useEffect(() => {
    if (isAnsweredElsewhere) followOtherDevice();
  }, [isAnsweredElsewhere]);

  function review() {
    if (hasReviewed.current) return;
    hasReviewed.current = true;
    setStage('reviewed');
    setReviewedTurn(getReviewedTurn(session));
    runStep(finishConversation(session));
  }
  function finish() {
    leave();
    session.set(shouldDisableChatInputAtom, false);
  }
  function finishAfterReminders() {
    setQuestionId('');
    handleMsgPermission(session, finish).catch((error) => {
      console.error('The question about reminders has failed:', error);
      finish();
    });
  }

  const buttons: Partial<Record<Stage, FooterAction>> = {
    talking: {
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
    isOver,
    /** From the wish to look back until the tutor's goodbye. */
    isReviewing: stage === 'reviewed' || stage === 'judged',
    isFinished: stage === 'finished',
    hasReviewed: !session.isPlacement && stage !== 'talking' && stage !== 'offered',
    reviewedTurn: stage === 'reviewed' ? reviewedTurn : undefined,
    footerAction: stage === 'talking' && !isOver ? undefined : buttons[stage],
    endReview(feedbackId: string) {
      hasReviewed.current = true;
      const id = getIdOfLineAfter(feedbackId);
      setStage('judged');
      setQuestionId(id);
      const answers = { onQuestion: () => setStage('finished'), onFinish: finishAfterReminders };
      runStep(onLastShitsandwhichReceived(session, { id, ...answers }));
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
