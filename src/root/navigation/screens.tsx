import type { ComponentType } from 'react';
import { KEYS_STRING } from '@/core/config/dataNames';
import { getBoolean } from '@/core/storage/keyValueStore';
import { loadedLater } from '@/core/utils/loadedLater';
import { fetchHomePartsWith, pressedParts } from '@/screens/home/lazyParts';
import { ConnectionError } from '@/ui/shell/ConnectionError';
import { LoadingScreen } from '@/ui/shell/LoadingScreen';
import { preloadGlyphs } from '@/ui/theme/packs/glyphs';

/** The code of a screen is fetched when it is needed. */
const lazyScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  loadedLater(load, { Waiting: LoadingScreen, Failed: ConnectionError });

const later = () => import('./laterScreens');
fetchHomePartsWith(later);

/** The component of each route. */
export const screens = {
  home: lazyScreen(async () => (await import('@/screens/home/Home')).Home),
  signup: lazyScreen(async () => (await import('@/accounts/Signup')).Signup),
  verification: lazyScreen(
    async () => (await import('@/accounts/verification/EmailVerification')).EmailVerification,
  ),
  tutorial: lazyScreen(async () => (await later()).Tutorial),
  progress: lazyScreen(async () => (await later()).Progress),
  account: lazyScreen(async () => (await later()).Account),
  accountSettings: lazyScreen(async () => (await later()).AccountSettings),
  prepare: lazyScreen(async () => (await later()).Prepare),
  preChat: lazyScreen(async () => (await later()).PreChat),
  chat: lazyScreen(async () => (await later()).Chat),
  postChat: lazyScreen(async () => (await later()).PostChat),
  streak: lazyScreen(async () => (await later()).PostChatStreak),
  /** Shows every piece of the design system; only on the makers' own machines. */
  ui: lazyScreen(async () => (await later()).GalleryScreen),
};

// The first screen's code comes while the sign-in is looked up; the last visit tells which it is.
(getBoolean(KEYS_STRING.IS_LOGGED_IN) ? screens.home : screens.signup).preload();

/** Fetches what a learner opens next, so that it is there at once, also without a connection. */
export function preloadScreens() {
  const { verification, tutorial, ui, ...everyday } = screens;
  for (const screen of [...Object.values(everyday), ...pressedParts]) screen.preload();
  preloadGlyphs();
}
