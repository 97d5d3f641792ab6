import { useNavigation } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import { fetchNewCustomChat } from '@/conversation/data/chatCreation';
import { ConversationRoutes } from '@/core/navigation/routes';
import { userAccountAtom } from '@/core/state/appAtoms';
import { getLevelFromUserAccount } from '@/learning/curriculum';

export type Scene = { chatTopic: string; chatPartner: string; chatLocation: string };

/** What became of the last scene that the backend was asked for. */
type Outcome = 'none' | 'unsafe' | 'failed';

/** Has the backend make a conversation of a scene, and opens it. */
export function useSceneCreation() {
  const navigation = useNavigation();
  const account = useAtomValue(userAccountAtom);
  const [isCreating, setIsCreating] = useState(false);
  const [outcome, setOutcome] = useState<Outcome>('none');
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  async function request(scene: Scene): Promise<Outcome> {
    const { knownLanguage, mainLanguage } = account ?? {};
    try {
      if (!knownLanguage || !mainLanguage) throw new Error('The account has no languages.');
      const { isSafe, chatId } = await fetchNewCustomChat({
        ...scene,
        knownLanguage,
        learnLanguage: mainLanguage,
        conversationLevel: getLevelFromUserAccount(account),
      });
      if (isSafe === false && !chatId) return 'unsafe';
      if (!chatId) throw new Error('The backend has made no chat.');
      if (isOpen.current) {
        const params = { backScreen: 'home', chatId, isCustomScene: true };
        navigation.navigate(ConversationRoutes.PreChat, params);
      }
      return 'none';
    } catch (error) {
      console.error('Error creating custom scene: ', error);
      return 'failed';
    }
  }

  async function create(scene: Scene) {
    if (isCreating) return;
    setIsCreating(true);
    setOutcome('none');
    setOutcome(await request(scene));
    setIsCreating(false);
  }

  return { isCreating, outcome, create };
}
