import type { WordUsageLevel } from '../config/constants';
import type { AccentCode } from '../records/account';
import type { Chat } from '../records/chat';
import type { StreakDotFillType } from '../records/progress';

/** A screen that is opened without parameters gets those that it was last opened with. */
export type PreChatParams = {
  backScreen?: string;
  chat?: Chat;
  chatId?: string;
  isCustomScene?: boolean;
  /** A link or a push message named the conversation. */
  isShared?: boolean;
  /** The placement conversation. */
  isTrial?: boolean;
  isTutorSession?: boolean;
};

export type ChatParams = {
  transcriptId?: string;
  transcript?: Chat;
  isTrial?: boolean;
  backScreen?: string;
  /** All that the address tells after a reload. */
  conversationId?: string;
  /** The page was loaded with this chat open. */
  isReopened?: boolean;
};

export type PostChatParams = {
  chatId?: string;
  /** What the latest day of the streak showed when the chat started. */
  mostRecentFillTypeAtChatStart?: StreakDotFillType;
};

export type StreakParams = {
  mostRecentFillType?: StreakDotFillType;
  /** The days before the latest one. */
  pastFillTypes?: StreakDotFillType[];
  chatId?: string;
};

export type PrepareParams = {
  /** The route from which the practice was opened. */
  origin?: string;
  learnLanguage?: AccentCode;
  knownLanguage?: AccentCode;
  proficiencyLevel?: WordUsageLevel;
  conversationDisplayName?: string;
};

/** What is left of a shared conversation's address when it reaches the home screen. */
export type HomeParams = { deeplink?: string; conversationId?: string };

export type RouteParams = {
  authChecked: undefined;
  preChat: PreChatParams | undefined;
  prepare: PrepareParams | undefined;
  chat: ChatParams | undefined;
  postChat: PostChatParams | undefined;
  streak: StreakParams | undefined;
  tab: { screen: 'home' | 'account' | 'progress' } | undefined;
  home: HomeParams | undefined;
  progress: undefined;
  account: undefined;
  accountSettings: undefined;
  verification: undefined;
  signup: { isLogin?: boolean } | undefined;
  tutorial: undefined;
  ui: undefined;
};

declare global {
  namespace ReactNavigation {
    /** Gives `useNavigation()` the routes of the whole app. */
    interface RootParamList extends RouteParams {}
  }
}
