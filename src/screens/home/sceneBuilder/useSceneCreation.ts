import { useNavigation } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { fetchNewCustomChat } from '@/conversation/data/chatCreation';
import { deleteConversation } from '@/conversation/data/messageStore';
import { ConversationRoutes } from '@/core/navigation/routes';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { useIsMounted } from '@/core/storage/hooks';
import { getLevelFromUserAccount } from '@/learning/curriculum';

export type Scene = { chatTopic: string; chatPartner: string; chatLocation: string };

/**
 * Has the backend make a conversation of a scene, and opens it. With `onUnsafe`, for a scene of the
 * learner's own, the backend's verdict counts.
 */
export function useSceneCreation(onUnsafe?: () => void) {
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
      if (isOpen.current) {
        const params = { backScreen: 'home', chatId, isCustomScene: true };
        navigation.navigate(ConversationRoutes.PreChat, params);
      }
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
