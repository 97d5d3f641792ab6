import type { HomeParams } from '@/core/navigation/routeParams';
import { ConversationRoutes, DEEP_LINK_KEY, DEEP_LINK_VALUE } from '@/core/navigation/routes';
import { isWeb } from '@/core/platform/device/device';
import { platformBranchSubscribe } from '@/core/platform/linksAndPush/branch';
import type { AuthUser, UserAccount } from '@/core/records/account';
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

/** Web: leads every shared address to the home screen, which opens the conversation. */
export function redirectIfDeepLink() {
  if (!isWeb) return;
  const address = new URL(globalThis.location.href);
  const isDeepLink = address.searchParams.get(DEEP_LINK_KEY) === DEEP_LINK_VALUE;
  const isOwnChat = address.pathname === '/chat' && isRevisit(address.href);
  if (!isDeepLink || address.pathname === '/home' || isOwnChat) {
    return document.addEventListener('visibilitychange', rememberAddress);
  }
  address.pathname = '/home';
  globalThis.location.replace(address.href);
}

/** Where the app stood when this tab was last left or loaded anew. A link that is led on isn't noted. */
const LAST_ADDRESS = 'lastAddress';

const rememberAddress = () => tabStorage()?.setItem(LAST_ADDRESS, globalThis.location.href);

/** Missing when the learner has switched the browser's storage off. */
function tabStorage() {
  try {
    return globalThis.sessionStorage;
  } catch {
    return undefined;
  }
}

/** A link never stays in the tab under the chat's address: who finds it there had that chat open. */
function isRevisit(address: string) {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  if (visit?.type === 'reload' || visit?.type === 'back_forward') return true;
  // A reload without a network ends at the browser's own page, and the next one is a new visit.
  return tabStorage()?.getItem(LAST_ADDRESS) === address;
}
