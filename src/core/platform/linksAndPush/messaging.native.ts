import { Platform } from 'react-native';
import { KEYS_STRING } from '@/core/config/dataNames';
import { isInBuild } from '@/core/config/nativeServices';
import { getString, remove, set } from '@/core/storage/keyValueStore';
import type { PushMessage } from './messaging';

export type { PushMessage } from './messaging';

export const hasPushMessages = isInBuild('firebase');

/** Loaded on its first use: the library fails at once in a build without its native part. */
function client() {
  const library =
    require('@react-native-firebase/messaging') as typeof import('@react-native-firebase/messaging');
  return { library, messaging: library.getMessaging() };
}

// Android starts the app's code for each message that comes in the background, and keeps it awake
// until a handler has answered. The system shows the notification by itself.
if (hasPushMessages && Platform.OS === 'android') {
  const { library, messaging } = client();
  library.setBackgroundMessageHandler(messaging, async () => {});
}

let deletion: Promise<void> | undefined;

/**
 * The address of this device for push messages to this learner. One that still leads to somebody else
 * goes first, or their messages would come here as well.
 */
export async function getPushToken(uid: string): Promise<string> {
  if (!hasPushMessages) throw new Error('This build gets no push messages.');
  if (deletion || getString(KEYS_STRING.PUSH_TOKEN_OWNER) !== uid) await deletePushToken();
  set(KEYS_STRING.PUSH_TOKEN_OWNER, uid);
  const { library, messaging } = client();
  return library.getToken(messaging);
}

/**
 * Ends the messages to the learner who had this device. That takes a connection: without one it fails,
 * and is made up for before the next learner gets an address.
 */
export async function deletePushToken(): Promise<void> {
  if (!getString(KEYS_STRING.PUSH_TOKEN_OWNER)) return;
  const { library, messaging } = client();
  // A second deletion could hit the next learner's address.
  deletion ??= library.deleteToken(messaging).finally(() => {
    deletion = undefined;
  });
  await deletion;
  remove(KEYS_STRING.PUSH_TOKEN_OWNER);
}

/** Calls back when the service gives this device a new address. Returns the function that ends it. */
export function onPushTokenRefresh(listener: (token: string) => void): () => void {
  if (!hasPushMessages) return () => {};
  const { library, messaging } = client();
  return library.onTokenRefresh(messaging, listener);
}

/** Calls back when a notification brings the app to the front. */
export function onPushMessageOpened(listener: (message: PushMessage) => void): () => void {
  if (!hasPushMessages) return () => {};
  const { library, messaging } = client();
  return library.onNotificationOpenedApp(messaging, (message) => {
    // The library also keeps it as the one that started the app, for whoever asks next: another learner.
    library.getInitialNotification(messaging).catch(() => {});
    listener(message as PushMessage);
  });
}

/** The notification that started the app, if one did. */
export async function getInitialPushMessage(): Promise<PushMessage | null> {
  if (!hasPushMessages) return null;
  const { library, messaging } = client();
  return (await library.getInitialNotification(messaging)) as PushMessage | null;
}
