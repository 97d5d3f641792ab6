import { getChatsCollectionName } from '@/conversation/data/chatRecords';
import type { AppNavigation } from '@/core/navigation/navigationHelpers';
import type { PreChatParams } from '@/core/navigation/routeParams';
import {
  AnonymousRoutes,
  AuthenticatedStackRoutes,
  AuthenticatedTabRoutes,
  ConversationRoutes,
  UnverifiedRoutes,
} from '@/core/navigation/routes';
import { platformDB } from '@/core/platform/cloud/app';
import { platformCollection, platformGetDocs, platformQuery } from '@/core/platform/cloud/database';
import type { AuthUser, UserAccount } from '@/core/records/account';
import { readChat } from '@/core/records/chat';

/** What a link or a push message asks for. */
type RequestedRoute = { route: string; conversationId?: string };

type Navigation = Pick<AppNavigation, 'navigate'> & { isFocused?: () => boolean };

/** A screen's `navigation`, or a reference that holds one. */
export type NavigationOrRef = Navigation | { current: Navigation | null };

const knownRoutes: string[] = [
  ConversationRoutes,
  AuthenticatedTabRoutes,
  AuthenticatedStackRoutes,
  UnverifiedRoutes,
  AnonymousRoutes,
].flatMap((routes) => Object.values(routes));

/** Links may write a route's name in any case. */
function mapRoute(name: string): string {
  return knownRoutes.find((route) => route.toLowerCase() === name.toLowerCase()) ?? name;
}

/** Opens what a link or a push message asks for; a conversation opens on its preparation screen. */
export async function routingHandler(
  { route: requestedRoute, conversationId }: RequestedRoute,
  userAccount: UserAccount | null,
  user: AuthUser | null,
  navigationOrRef: NavigationOrRef,
) {
  const navigation = 'current' in navigationOrRef ? navigationOrRef.current : navigationOrRef;
  const route = mapRoute(requestedRoute);
  if (route !== ConversationRoutes.PreChat && route !== ConversationRoutes.Chat) {
    return navigation?.navigate(route);
  }

  const wasInFront = navigation?.isFocused?.();
  const params =
    conversationId === 'newest'
      ? await redirectToNewestChat(userAccount, user)
      : sharedChatParams(conversationId);
  // Whoever has opened something else while the line was slow stays there.
  const hasMoved = navigation?.isFocused?.() !== wasInFront;
  if (params && !hasMoved) navigation?.navigate(ConversationRoutes.PreChat, params);
}

/** The id comes from outside; with a "/" it would lead to another document. */
function sharedChatParams(chatId: unknown): PreChatParams | null {
  if (typeof chatId !== 'string' || !chatId || chatId.includes('/')) return null;
  return { backScreen: AuthenticatedTabRoutes.Home, chatId, isShared: true, isCustomScene: true };
}

/** The learner's newest open chat that the backend made for them, or null. */
export async function redirectToNewestChat(
  userAccount: UserAccount | null,
  user: AuthUser | null,
): Promise<PreChatParams | null> {
  if (!user || !userAccount?.mainLanguage) return null;
  const query = platformQuery({
    colRef: platformCollection(platformDB(), getChatsCollectionName()),
    whereConstraints: [
      ['userIds', 'array-contains', user.uid],
      ['learnLanguage', '==', userAccount.mainLanguage],
      ['completed', '==', false],
      ['conversationType', '==', 'personalized'],
    ],
    orderByConstraints: [['created', 'desc']],
    limitConstraints: [1],
  });

  try {
    const [newest] = (await platformGetDocs(query)).docs;
    if (!newest) return null;
    return {
      backScreen: AuthenticatedTabRoutes.Home,
      chatId: newest.id,
      chat: readChat(newest),
      isShared: false,
      isCustomScene: false,
    };
  } catch (error) {
    console.error('The newest conversation could not be found', error);
    return null;
  }
}
