/*
 * The screens that nobody sees first, as one file of the web build. The bundler puts whatever two
 * such files share into the first page, and these screens share much.
 */
import { getDefaultStore } from 'jotai';
import type { ComponentType } from 'react';
import { userAccountAtom } from '@/core/state/appAtoms';
import { preloadSpeechClient } from '@/speech/recognition/speechClient';

export { PostChat } from '@/conversation/postChat/PostChat';
export { PreChat } from '@/conversation/preChat/PreChat';
export { Chat } from '@/conversation/screen/Chat';
export { Account } from '@/screens/account/Account';
export * from '@/screens/home/laterParts';
export { Progress } from '@/screens/progress/Progress';
export { AccountSettings } from '@/screens/settings/AccountSettings';
export { PostChatStreak } from '@/screens/streak/PostChatStreak';
export { Tutorial } from '@/screens/welcome/Tutorial';
export { Prepare } from '@/speech/practice/Prepare';

/** The bundler reads this setting, and leaves the gallery out of a build for a real project. */
export const GalleryScreen: ComponentType = process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID
  ? () => null
  : require('@/gallery/Gallery').Gallery;

/** Whoever is signed in, be it for a trial, is about to speak. */
function prepareToSpeak() {
  if (getDefaultStore().get(userAccountAtom)) preloadSpeechClient();
}
getDefaultStore().sub(userAccountAtom, prepareToSpeak);
prepareToSpeak();
