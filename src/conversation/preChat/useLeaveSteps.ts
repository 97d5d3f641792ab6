import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { findRouteAfterChat } from '@/core/navigation/navigationHelpers';
import type { PreChatParams, RouteParams } from '@/core/navigation/routeParams';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { deleteUnusedChat } from './unusedChat';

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

  async function preChatNavigateBack() {
    isLeaving.current = true;
    if (params.isCustomScene && chatId && user) {
      const deletion = deleteUnusedChat({ chatId, uid: user.uid, wasListed: Boolean(params.chat) });
      const ending = deletion.catch((error) => console.error('The chat was not deleted:', error));
      // From a screen with an address the way home loads the page anew, which would stop it.
      if (route.path) await ending;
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
