import { conversationType } from '../config/constants';
import { accountProvider } from '../config/dataNames';
import { isWeb } from '../platform/device/device';
import type { AuthUser, UserAccount } from '../records/account';
import type { StreakDotFillType } from '../records/progress';
import { isBigScreen, isSmallBigScreen } from '../storage/screenSize';
import { getAccountProvider } from '../utils/account';
import {
  AnonymousRoutes,
  AuthenticatedStackRoutes,
  AuthenticatedTabRoutes,
  ConversationRoutes,
  UnverifiedRoutes,
} from './routes';

/** What the helpers need of a screen's `navigation`. */
export type AppNavigation = {
  // biome-ignore lint/suspicious/noExplicitAny: the library types this by the tree of navigators
  navigate: (...args: any) => void;
  goBack: () => void;
  canGoBack: () => boolean;
};

/** A route has a `path` when its screen was opened from an address. */
type OpenedRoute = { path?: string } | null | undefined;

/** Null counts as finished, a missing flag doesn't. */
type LoadingFlag = boolean | null | undefined;

export const navigationAuthState = {
  authenticated: 'authenticated',
  emailVerification: 'emailVerification',
  anonymous: 'anonymous',
} as const;

type NavigationAuthState = keyof typeof navigationAuthState;

/** Which of the three stacks a person sees. */
export function getNavigationAuthState(
  user: AuthUser | null | undefined,
  userAccount: UserAccount | null | undefined,
  userLoading: LoadingFlag,
): NavigationAuthState {
  const isLoaded = userLoading === false || userLoading === null;
  if (!isLoaded || !user || user.isAnonymous || !userAccount) return 'anonymous';
  return isVerified(user) ? 'authenticated' : 'emailVerification';
}

/** Google and Apple vouch for their addresses. */
function isVerified(user: AuthUser) {
  if (user.emailVerified) return true;
  const provider: string = getAccountProvider(user);
  return provider !== accountProvider.EMAIL && provider !== accountProvider.UNKNOWN;
}

/** Goes back; a screen that was opened first leads to where the person belongs. */
export function safeGoBack(
  navigation: AppNavigation,
  route: OpenedRoute,
  user: AuthUser | null | undefined,
  userAccount: UserAccount | null | undefined,
  userLoading: LoadingFlag,
) {
  if (navigation.canGoBack()) return navigation.goBack();

  const state = getNavigationAuthState(user, userAccount, userLoading);
  if (state === 'authenticated') return safeGoHome(navigation, route);
  if (state === 'emailVerification') return navigation.navigate(UnverifiedRoutes.verification);
  safeGoSignup(navigation, route);
}

export function safeGoHome(navigation: AppNavigation, route: OpenedRoute) {
  if (isWeb && route?.path) {
    console.warn('Ugly way to navigate home');
    return openPage('/');
  }
  navigation.navigate(
    AuthenticatedStackRoutes.Tab,
    { screen: AuthenticatedTabRoutes.Home },
    { pop: true },
  );
}

export function safeGoSignup(navigation: AppNavigation, route: OpenedRoute) {
  if (isWeb && route?.path) {
    console.warn('Ugly way to navigate signup');
    return openPage('/signup');
  }
  navigation.navigate(AnonymousRoutes.Signup, undefined, { pop: true });
}

/** Loads the web app anew in place of the opened address, to which Back then doesn't lead. */
function openPage(path: string) {
  globalThis.location.replace(path);
}

/** Whether the web header bar takes the place of the bottom tabs. */
export function showHeaderBar(width: number, browserOS: string) {
  const isPhoneBrowser = browserOS === 'Android' || browserOS === 'iOS';
  return isWeb && !isPhoneBrowser && isBigScreen(width) && !isSmallBigScreen(width);
}

type FinishedChat = {
  user: AuthUser | null | undefined;
  userAccount: UserAccount | null | undefined;
  userLoading: LoadingFlag;
  chatId?: string;
  chatType?: string;
  currentRoute: OpenedRoute;
  argRoute: OpenedRoute;
  argNavigation: AppNavigation;
  shouldSkipPostChat?: boolean;
  mostRecentFillTypeAtChatStart?: StreakDotFillType;
};

/** Opens the screen that follows a finished or abandoned chat. */
export function findRouteAfterChat(chat: FinishedChat) {
  try {
    openRouteAfterChat(chat);
  } catch (error) {
    console.error('The screen after the chat could not be opened.', error);
  }
}

function openRouteAfterChat(chat: FinishedChat) {
  const { argNavigation: navigation, argRoute: route, chatId } = chat;

  const state = getNavigationAuthState(chat.user, chat.userAccount, chat.userLoading);
  if (state === 'anonymous') return safeGoSignup(navigation, route);
  if (state === 'emailVerification') {
    if (isWeb && chat.currentRoute?.path) return openPage('/verification');
    return navigation.navigate(UnverifiedRoutes.verification);
  }

  const fillType = chat.mostRecentFillTypeAtChatStart;
  const chatType = chatId && !chat.shouldSkipPostChat ? chat.chatType : undefined;
  if (chatType === conversationType.PERSONALIZED) {
    return navigation.navigate(ConversationRoutes.PostChat, {
      chatId,
      mostRecentFillTypeAtChatStart: fillType,
    });
  }
  if (chatType === conversationType.CUSTOM && fillType !== 'streak') {
    return navigation.navigate(ConversationRoutes.PostChatStreak, {
      chatId,
      mostRecentFillType: fillType,
    });
  }
  safeGoHome(navigation, route);
}
