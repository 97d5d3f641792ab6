import { type ComponentType, lazy, useState } from 'react';
import { KEYS_STRING } from '../config/dataNames';
import { getBoolean } from '../platform/keyValueStore';

/** Screens that few people open first load when they are needed. */
const lazyScreen = <Props,>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await load() }));

let loadedHome: ComponentType | undefined;
const loadHome = async () => {
  loadedHome = (await import('../../screens/home/Home')).Home;
  return loadedHome;
};
const LazyHome = lazyScreen(loadHome);
// Whoever was signed in at the last visit sees it first: its code comes beside their record. If that
// fails, the screen itself asks for it again.
if (getBoolean(KEYS_STRING.IS_LOGGED_IN)) loadHome().catch(() => {});

/** A lazy screen always shows a spinner first; this one only while there is something to load. */
function HomeScreen() {
  const [Home] = useState(() => loadedHome ?? LazyHome);
  return <Home />;
}

/** The component of each route. */
export const screens = {
  home: HomeScreen,
  progress: lazyScreen(async () => (await import('../../screens/progress/Progress')).Progress),
  account: lazyScreen(async () => (await import('../../screens/account/Account')).Account),
  accountSettings: lazyScreen(
    async () => (await import('../../screens/settings/AccountSettings')).AccountSettings,
  ),
  verification: lazyScreen(
    async () => (await import('../../accounts/verification/EmailVerification')).EmailVerification,
  ),
  signup: lazyScreen(async () => (await import('../../accounts/Signup')).Signup),
  tutorial: lazyScreen(async () => (await import('../../screens/welcome/Tutorial')).Tutorial),
  prepare: lazyScreen(async () => (await import('../../speech/practice/Prepare')).Prepare),
  preChat: lazyScreen(async () => (await import('../../conversation/preChat/PreChat')).PreChat),
  chat: lazyScreen(async () => (await import('../../conversation/screen/Chat')).Chat),
  postChat: lazyScreen(async () => (await import('../../conversation/postChat/PostChat')).PostChat),
  streak: lazyScreen(
    async () => (await import('../../screens/streak/PostChatStreak')).PostChatStreak,
  ),
  /** Shows every piece of the design system; only on the makers' own machines. */
  ui: lazyScreen(async () => (await import('./GalleryScreen')).GalleryScreen),
};
