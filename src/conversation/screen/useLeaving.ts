import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useChatVisit } from '@/core/chat/chatVisits';
import { conversationType } from '@/core/config/constants';
import { findRouteAfterChat, safeGoHome } from '@/core/navigation/navigationHelpers';
import type { RouteParams } from '@/core/navigation/routeParams';
import { useIsInFront } from '@/core/navigation/useIsInFront';
import { userAccountAtom, userAtom, userLoadingAtom } from '@/core/state/appAtoms';
import { chatInputRefAtom, conversationCompletionAtom } from '@/core/state/chatScreenAtoms';
import { getStreakRow } from '@/learning/streakRules';
import { stopAllTTS } from '@/speech/playback';
import { updateFirestoreTranscript } from '../data/chatRecords';
import { deleteConversation } from '../data/messageStore';
import type { ChatSession } from './session/chatSession';

export type ChatProps = NativeStackScreenProps<RouteParams, 'chat'>;

type BackRequest = { preventDefault: () => void };

/** The ways out of the conversation. The device's way back asks first, the screen's own doesn't. */
export function useLeaving(session: ChatSession, { route, navigation }: ChatProps) {
  const [isAsking, setIsAsking] = useState(false);
  const isRouting = useRef(false);
  const isInFront = useIsInFront(navigation);
  useChatVisit(session.transcriptId);

  function fallSilent() {
    stopAllTTS();
    session.get(chatInputRefAtom).current?.stopListening();
  }

  /**
   * Opens what follows a conversation that came to its end. The chat stays open beneath it. Whoever has gone
   * on by themselves is left where they are.
   */
  function openNextScreen(shouldSkipPostChat = false) {
    if (!isInFront()) return;
    fallSilent();
    isRouting.current = true;
    findRouteAfterChat({
      user: session.get(userAtom),
      userAccount: session.get(userAccountAtom),
      userLoading: session.get(userLoadingAtom),
      chatId: session.transcriptId,
      chatType: session.chat.conversationType,
      currentRoute: route,
      argRoute: route,
      argNavigation: navigation,
      shouldSkipPostChat,
      mostRecentFillTypeAtChatStart: getStreakRow(session.streakAtOpening, 1)[0],
    });
  }

  function ask() {
    fallSilent();
    setIsAsking(true);
  }

  const answerBackRequest = useEffectEvent((request: BackRequest) => {
    // Going back a second time is an answer to the question.
    if (isRouting.current || (isAsking && !session.isPlacement)) return fallSilent();
    request.preventDefault();
    // After a reload the navigation doesn't know the browser's way any more, and leaves it back there.
    if (route.params?.isReopened) globalThis.history?.forward();
    if (!session.isPlacement) ask();
  });
  useEffect(
    () => navigation.addListener('beforeRemove', (event) => answerBackRequest(event)),
    [navigation],
  );

  return {
    isAsking,
    ask,
    cancel: () => setIsAsking(false),
    openNextScreen,

    /** Breaks the conversation off, or leaves after its review. */
    navigateBack(hasReviewed: boolean) {
      fallSilent();
      setIsAsking(false);
      if (!hasReviewed && session.get(conversationCompletionAtom) === 1) {
        updateFirestoreTranscript({ messageState: 'doAssessment' }, session.transcriptId);
      }
      if (isWorthless(session)) {
        deleteConversation(session.transcriptId).catch((error) =>
          console.error('The unused chat was not deleted:', error),
        );
      }
      if (session.isPlacement || hasReviewed) return openNextScreen();
      isRouting.current = true;
      safeGoHome(navigation, route);
    },
  };
}

/** A scene of the learner's own in which they have never said anything, not to the tutor either. */
const isWorthless = ({ chat, isUnused, chatMessages, uid }: ChatSession) =>
  chat.conversationType === conversationType.CUSTOM &&
  isUnused.current &&
  !chatMessages.valueRef.current.some(({ from }) => from === uid);
