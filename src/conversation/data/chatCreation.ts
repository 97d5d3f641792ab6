import { fullApiRoutes } from '@/core/backend/apiRoutes';
import { fetchFromAPI } from '@/core/backend/fetchFromAPI';
import { processFlags } from '@/core/config/flags';
import type { AccentCode, AuthUser, UserAccount } from '@/core/records/account';
import type { LevelId } from '@/core/records/levels';
import { getConversationLevel } from '@/core/utils/account';

async function requestChat(route: string, user: AuthUser | null, fields: object) {
  const body = { ...fields, isDev: processFlags.useDevApi };
  const response = await fetchFromAPI(route, { user, body });
  return response.json();
}

/** Asks for the next chat that fits the learner. It shows up among the unfinished chats. */
export async function fetchNewChat(wanted: {
  user: AuthUser | null;
  userAccount: UserAccount;
  /** Whether the learner's unfinished chats make room for it. */
  cleanConversationList: boolean;
  isGuidedChat?: boolean;
}): Promise<unknown> {
  const { user, userAccount, cleanConversationList, isGuidedChat = false } = wanted;
  try {
    const answer = await requestChat(fullApiRoutes.POST_CHAT_NEW_PERSONALIZED, user, {
      learnLanguage: userAccount.mainLanguage,
      knownLanguage: userAccount.knownLanguage,
      conversationLevel: getConversationLevel(userAccount),
      cleanUnfinishedConversations: cleanConversationList,
      isGuidedConversation: isGuidedChat,
    });
    return answer.response;
  } catch (error) {
    console.error('Error fetching new chat:', error);
    throw error;
  }
}

/** Asks for a placement chat and gives its id in `response`, or nothing when that failed. */
export async function fetchNewPlacementChat(wanted: {
  user: AuthUser | null;
  knownLanguage: AccentCode;
  learnLanguage: AccentCode;
}): Promise<{ response?: string } | undefined> {
  const { user, knownLanguage, learnLanguage } = wanted;
  try {
    return await requestChat(fullApiRoutes.POST_CHAT_NEW_PLACEMENT, user, {
      knownLanguage,
      learnLanguage,
    });
  } catch (error) {
    console.error(`Error fetching new placement chat: ${error}`);
    return undefined;
  }
}

/** Asks for a chat about a scene in the learner's own words; an unsafe one gives no chat. */
export const fetchNewCustomChat = (scene: {
  user: AuthUser | null;
  knownLanguage: AccentCode;
  learnLanguage: AccentCode;
  conversationLevel: LevelId;
  chatTopic?: string;
  chatPartner?: string;
  chatLocation?: string;
  roleplayArg?: string;
}): Promise<{ isSafe?: boolean; chatId?: string }> =>
  requestChat(fullApiRoutes.POST_CHAT_NEW_CUSTOM, scene.user, {
    customSceneElements: {
      about: scene.chatTopic ?? '',
      conversationPartner: scene.chatPartner ?? '',
      location: scene.chatLocation ?? '',
      roleplay: scene.roleplayArg ?? '',
    },
    creationKnownLanguage: scene.knownLanguage,
    creationLearnLanguage: scene.learnLanguage,
    isPublic: true,
    shouldStore: true,
    conversationLevel: scene.conversationLevel,
    isGuidedConversation: false,
  });

/** Makes the learner's own copy of a shared chat, without its messages. */
export const copyChat = (chatId: string, user: AuthUser | null): Promise<{ chatId?: string }> =>
  requestChat(fullApiRoutes.POST_CHAT_COPY, user, { chatId });
