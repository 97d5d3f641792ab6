import { isLocalMode } from '@/core/config/settings';
import type { PushMessage } from './messaging';

export type { PushMessage } from './messaging';

/** Loaded on its first use: without a Firebase project the build doesn't hold its native part. */
function client() {
  const library =
    require('@react-native-firebase/messaging') as typeof import('@react-native-firebase/messaging');
  return { library, messaging: library.getMessaging() };
}

/** The address of this device for push messages. */
export async function getPushToken(): Promise<string> {
  if (isLocalMode) throw new Error('There are no push messages without a Firebase project.');
  const { library, messaging } = client();
  return library.getToken(messaging);
}

/** Calls back when the service gives this device a new address. Returns the function that ends it. */
export function onPushTokenRefresh(listener: (token: string) => void): () => void {
  if (isLocalMode) return () => {};
  const { library, messaging } = client();
  return library.onTokenRefresh(messaging, listener);
}

/** Calls back when a notification brings the app to the front. */
export function onPushMessageOpened(listener: (message: PushMessage) => void): () => void {
  if (isLocalMode) return () => {};
  const { library, messaging } = client();
  return library.onNotificationOpenedApp(messaging, (message) => listener(message as PushMessage));
}

/** The notification that started the app, if one did. */
export async function getInitialPushMessage(): Promise<PushMessage | null> {
  if (isLocalMode) return null;
  const { library, messaging } = client();
  return (await library.getInitialNotification(messaging)) as PushMessage | null;
}
