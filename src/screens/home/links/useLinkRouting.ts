import { useNavigation, useRoute } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import type { HomeParams } from '@/core/navigation/routeParams';
import { isMobile } from '@/core/platform/device/device';
import {
  getInitialPushMessage,
  onPushMessageOpened,
  type PushMessage,
} from '@/core/platform/linksAndPush/messaging';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { deepLinkHandler, deepLinkHandlerWeb } from './deepLinks';
import { handleNotification } from './notifications';

/** Opens what links, shared addresses and notifications ask for while the home screen is there. */
export function useLinkRouting() {
  const navigation = useNavigation();
  const params = useRoute().params as HomeParams | undefined;
  const user = useAtomValue(userAtom);
  const userAccount = useAtomValue(userAccountAtom);

  const openNotification = useEffectEvent((message: PushMessage | null) => {
    handleNotification(message, userAccount, user, navigation).catch(logFailure);
  });
  const followLinks = useEffectEvent(() => {
    if (isMobile) return deepLinkHandler(navigation, userAccount, user);
    if (!params?.deeplink) return;
    // A reload would open the shared conversation once more.
    navigation.setParams({ deeplink: undefined, conversationId: undefined });
    deepLinkHandlerWeb(params, navigation, userAccount, user);
  });

  useEffect(() => {
    if (!isMobile) return;
    getInitialPushMessage().then(openNotification).catch(logFailure);
    return onPushMessageOpened(openNotification);
  }, []);

  // A link may ask for the newest conversation, which is one in the language that is learnt now.
  useEffect(() => followLinks(), [params, userAccount?.mainLanguage]);
}

const logFailure = (error: unknown) => console.error('A link could not be opened', error);
