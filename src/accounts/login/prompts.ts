import { Platform } from 'react-native';
import { isLocalMode, settings } from '@/core/config/settings';
import { PlatformSelect } from '@/core/platform/device/device';
import type { AppleAnswer } from './applePrompt';
import type { PromptAnswer } from './oauthPrompt';

/*
 * What asks Google and Apple who the learner is. Their libraries are large, so they load when they
 * are needed and not with the first screen.
 */

/** A deployment without a client id for the platform offers no sign-in with Google there. */
export const hasGoogle = isLocalMode || PlatformSelect(settings.googleClientIds) !== '';

let prepared: Promise<() => Promise<PromptAnswer>> | undefined;

/**
 * Loads what asking Google needs, so that its window opens right at the press: browsers block one
 * that comes later. Gives the function that releases it.
 */
export function warmUpGoogle(): () => void {
  if (!hasGoogle) return () => {};
  const timer = setTimeout(() => prepare().catch(forgetPrepared), 1500);
  if (Platform.OS !== 'android') return () => clearTimeout(timer);
  const browser = import('./promptLibraries');
  browser.then(({ warmUpAsync }) => warmUpAsync()).catch(() => {});
  return () => {
    clearTimeout(timer);
    browser.then(({ coolDownAsync }) => coolDownAsync()).catch(() => {});
  };
}

const forgetPrepared = () => {
  prepared = undefined;
};

function prepare() {
  prepared ??= import('./promptLibraries').then(({ preparePrompt }) =>
    preparePrompt({ provider: 'google.com' }),
  );
  return prepared;
}

export async function askGoogle(): Promise<PromptAnswer> {
  const asking = prepare();
  forgetPrepared();
  const ask = await asking;
  return ask();
}

/** Gives nothing when the learner changed their mind. */
export async function askApple(): Promise<AppleAnswer | undefined> {
  const prompt = await import('./promptLibraries');
  return prompt.askApple();
}
