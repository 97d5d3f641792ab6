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
