import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useChatVisit } from '@/core/chat/chatVisits';
import { findRouteAfterChat } from '@/core/navigation/navigationHelpers';
import type { PreChatParams, RouteParams } from '@/core/navigation/routeParams';
import { useIsInFront } from '@/core/navigation/useIsInFront';
import type { Chat } from '@/core/records/chat';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { deleteConversation } from '../data/messageStore';

export type PreChatProps = NativeStackScreenProps<RouteParams, 'preChat'>;

type Visit = {
  params: PreChatParams;
  chatId: string | undefined;
  /** False once the conversation has started. */
  isWaiting: boolean;
};

/** The way out of the screen before a chat, which the device's way back takes as well. */
export function useLeaveSteps({ route, navigation }: PreChatProps, visit: Visit) {
  const { params, chatId, isWaiting } = visit;
  const user = useAtomValue(userAtom);
  const userAccount = useAtomValue(userAccountAtom);
  const isLeaving = useRef(false);
  const isInFront = useIsInFront(navigation);
  useChatVisit(chatId);

  async function preChatNavigateBack() {
    isLeaving.current = true;
    if (params.isCustomScene && chatId && isUnused(params.chat, user?.uid)) {
      const ending = deleteConversation(chatId).catch((error) =>
        console.error('The chat was not deleted:', error),
      );
      // From a screen with an address the way home loads the page anew, which would stop it.
      if (route.path) {
        await ending;
        if (!isInFront()) return;
      }
    }
    findRouteAfterChat({
      user,
      userAccount,
      userLoading: false,
      currentRoute: route,
      argRoute: route,
      argNavigation: navigation,
    });
  }

  const leaveInstead = useEffectEvent((backRequest: { preventDefault: () => void }) => {
    if (isLeaving.current) return;
    backRequest.preventDefault();
    preChatNavigateBack();
  });
  useEffect(() => {
    if (!isWaiting || params.isShared) return;
    return navigation.addListener('beforeRemove', (event) => leaveInstead(event));
  }, [isWaiting, params.isShared, navigation]);

  return preChatNavigateBack;
}

/** Without a record, the chat was made for this visit. */
const isUnused = (listed: Chat | undefined, uid = '') =>
  !listed || listed.numberOfMessages?.[uid] === 0;
