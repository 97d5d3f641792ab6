import { APP_NAME } from '@/core/config/constants';
import type { TextLookup } from '@/i18n/text';

const names = 'helpers.screenNames.conversationStack.';

/** The keys of the screens' names. */
const titleKeys = {
  signup: 'authCheck.anonymousNavigation.signup',
  accountSettings: 'authCheck.authenticatedStack.accountSettings',
  home: 'authCheck.authenticatedStack.tab.home',
  progress: 'authCheck.authenticatedStack.tab.progressOverview',
  account: 'authCheck.authenticatedStack.tab.account',
  verification: 'authCheck.emailVerification',
  prepare: 'Prepare',
  preChat: 'PreChat',
  chat: 'Chat',
  postChat: 'PostChat',
  streak: 'PostChat',
} as const;

/** What the browser shows in its tab. */
const screenTitle = (name: string) => `${name} | ${APP_NAME}`;

/** The options of a route that name it: for the browser's tab, and for the screen's own header. */
export const titleOf = (t: TextLookup, route: keyof typeof titleKeys) => {
  const headerTitle = t(names, titleKeys[route]);
  return { title: screenTitle(headerTitle), headerTitle };
};
