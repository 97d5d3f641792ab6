import { mxTrack } from '@/accounts/tracking/tracking';
import { mixpanelEvents, notificationTypes } from '@/core/config/constants';
import type { PushMessage } from '@/core/platform/linksAndPush/messaging';
import type { AuthUser, UserAccount } from '@/core/records/account';
import { type NavigationOrRef, routingHandler } from './routingHandler';

/** Reports the notification that brought the app to the front, and opens what it names. */
export async function handleNotification(
  message: PushMessage | null,
  userAccount: UserAccount | null,
  user: AuthUser | null,
  navigation: NavigationOrRef,
) {
  const { type, category, route, conversationId } = message?.data ?? {};
  mxTrack({
    event: mixpanelEvents.openedPushNotification,
    properties: {
      notificationType: type ?? notificationTypes.undefined,
      notificationCategory: category,
      notificationText: message?.notification?.body ?? 'undefined',
    },
  });
  if (route) await routingHandler({ route, conversationId }, userAccount, user, navigation);
}
