import { useNavigation } from '@react-navigation/native';
import { useAtomValue, useStore } from 'jotai';
import { useState } from 'react';
import { fetchNewCustomChat } from '@/conversation/data/chatCreation';
import { deleteConversation } from '@/conversation/data/messageStore';
import { ConversationRoutes } from '@/core/navigation/routes';
import { modalVisibleAtom, userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { useIsMounted } from '@/core/storage/hooks';
import { getLevelFromUserAccount } from '@/learning/curriculum';

export type Scene = { chatTopic: string; chatPartner: string; chatLocation: string };

/**
 * Has the backend make a conversation of a scene, and opens it. If the learner is somewhere else by
 * then, it waits among the chats, and `close` ends the builder. With `onUnsafe`, for a scene of the
 * learner's own, the backend's verdict counts.
 */
export function useSceneCreation(close: () => void, onUnsafe?: () => void) {
  const store = useStore();
  const navigation = useNavigation();
  const user = useAtomValue(userAtom);
  const account = useAtomValue(userAccountAtom);
  const [isCreating, setIsCreating] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const isOpen = useIsMounted();

  async function request(scene: Scene) {
    const { knownLanguage, mainLanguage } = account ?? {};
    try {
      if (!knownLanguage || !mainLanguage) throw new Error('The account has no languages.');
      const { isSafe, chatId } = await fetchNewCustomChat({
        ...scene,
        user,
        knownLanguage,
        learnLanguage: mainLanguage,
        conversationLevel: getLevelFromUserAccount(account),
      });
      if (isSafe === false && onUnsafe) {
        if (chatId) dropRefusedChat(chatId);
        return onUnsafe();
      }
      if (!chatId) throw new Error('The backend has made no chat.');
      if (!isOpen.current) return;
      if (!navigation.isFocused() || store.get(modalVisibleAtom)) return close();
      const params = { backScreen: 'home', chatId, isCustomScene: true };
      navigation.navigate(ConversationRoutes.PreChat, params);
    } catch (error) {
      console.error('Error creating custom scene: ', error);
      setFailed(true);
    }
  }

  async function create(scene: Scene) {
    if (isCreating) return;
    setIsCreating(true);
    setFailed(false);
    await request(scene);
    setIsCreating(false);
  }

  return { isCreating, hasFailed, create };
}

/** Among the past conversations it could be started all the same. */
function dropRefusedChat(chatId: string) {
  deleteConversation(chatId).catch((error) =>
    console.error('The chat of a refused scene was not deleted:', error),
  );
}
