import type { AuthUser, UserAccount } from '../../accounts/types';
import { KEYS_STRING } from '../config/dataNames';
import { platformBranchSubscribe } from '../platform/branch';
import { isWeb } from '../platform/device';
import { getString } from '../platform/keyValueStore';
import type { HomeParams } from './routeParams';
import { ConversationRoutes, DEEP_LINK_KEY, DEEP_LINK_VALUE } from './routes';
import { type NavigationOrRef, routingHandler } from './routingHandler';

/** Phones: follows the links that open the app, until the returned function is called. */
export function deepLinkHandler(
  navigation: NavigationOrRef,
  userAccount: UserAccount | null,
  user: AuthUser | null,
): () => void {
  return platformBranchSubscribe({
    onOpenStart: (event) => console.log('A link opens the app', event),
    onOpenComplete: ({ params }) => {
      if (typeof params?.route !== 'string') return;
      const { route, conversationId } = params;
      const requested = typeof conversationId === 'string' ? { route, conversationId } : { route };
      routingHandler(requested, userAccount, user, navigation);
    },
  });
}

const isSharedChat = (params: HomeParams | undefined) =>
  params?.[DEEP_LINK_KEY] === DEEP_LINK_VALUE && params.conversationId !== undefined;

/** Web: opens the shared conversation that the home screen's address names. */
export function deepLinkHandlerWeb(
  params: HomeParams | undefined,
  navigation: NavigationOrRef,
  userAccount: UserAccount | null,
  user: AuthUser | null,
) {
  if (!isWeb || !isSharedChat(params)) return;
  const requested = { route: ConversationRoutes.PreChat, conversationId: params?.conversationId };
  routingHandler(requested, userAccount, user, navigation);
}

function isOpenChat({ pathname, searchParams }: URL): boolean {
  const lastChat = getString(`${KEYS_STRING.CACHED_ROUTE_PARAMS_PREFIX}${ConversationRoutes.Chat}`);
  if (pathname !== '/chat' || !lastChat) return false;
  return JSON.parse(lastChat).transcriptId === searchParams.get('conversationId');
}

/**
 * Web: leads every shared address to the home screen, which opens the conversation. The chat that
 * was open here before the page was loaded anew just goes on.
 */
export function redirectIfDeepLink() {
  if (!isWeb) return;
  const address = new URL(globalThis.location.href);
  const isDeepLink = address.searchParams.get(DEEP_LINK_KEY) === DEEP_LINK_VALUE;
  if (!isDeepLink || address.pathname === '/home') return;
  if (isOpenChat(address)) return;
  address.pathname = '/home';
  globalThis.location.replace(address.href);
}
