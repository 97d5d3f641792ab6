import type { AccentCode } from '../../accounts/types';
import type { Chat } from '../../conversation/types';
import type { StreakDotFillType } from '../../learning/types';
import type { WordUsageLevel } from '../config/constants';

/** Names of the routes. Links, stored parameters and push messages use them. */
export const ConversationRoutes = {
  /** Holds the screens that depend on who is signed in. */
  AuthChecked: 'authChecked',
  PreChat: 'preChat',
  Prepare: 'prepare',
  Chat: 'chat',
  PostChat: 'postChat',
  PostChatStreak: 'streak',
} as const;

export const AuthenticatedTabRoutes = {
  Home: 'home',
  Account: 'account',
  Progress: 'progress',
  /** The same route as `ConversationRoutes.Prepare`. */
  Prepare: 'prepare',
} as const;

export const AuthenticatedStackRoutes = {
  AccountSettings: 'accountSettings',
  Tab: 'tab',
} as const;

export const UnverifiedRoutes = { verification: 'verification' } as const;

export const AnonymousRoutes = {
  /** Has a path, but no screen. */
  Welcome: 'welcome',
  Signup: 'signup',
  Tutorial: 'tutorial',
} as const;

/** A query with "deeplink=true" marks the address of a conversation that someone shared. */
export const DEEP_LINK_KEY = 'deeplink';
export const DEEP_LINK_VALUE = 'true';

type PracticeParams = {
  /** The route that opened the practice; with "progress" the learner picks the words by level. */
  origin?: string;
  learnLanguage?: AccentCode;
  knownLanguage?: AccentCode;
  proficiencyLevel?: WordUsageLevel;
  conversationDisplayName?: string;
};

/** What each route can be opened with. Screens read it through `useSavedRouteParams`. */
export type RouteParams = {
  preChat: {
    backScreen?: string;
    chat?: Chat;
    chatId?: string;
    isCustomScene?: boolean;
    /** Opened by a link or a push message. */
    isShared?: boolean;
    isTrial?: boolean;
    isTutorSession?: boolean;
  };
  chat: { transcriptId?: string; transcript?: Chat; isTrial?: boolean; backScreen?: string };
  postChat: { chatId?: string; mostRecentFillTypeAtChatStart?: StreakDotFillType };
  streak: {
    mostRecentFillType?: StreakDotFillType;
    pastFillTypes?: StreakDotFillType[];
    chatId?: string;
  };
  prepare: PracticeParams;
  signup: { isLogin?: boolean };
  tab: { screen?: string };
};
