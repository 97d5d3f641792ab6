import { useNavigation } from '@react-navigation/native';
import { type ComponentType, lazy } from 'react';
import { useText } from '../../i18n/useText';
import { Button } from '../../ui/controls/Button';
import { PlaceholderScreen } from './PlaceholderScreen';
import { AuthenticatedStackRoutes } from './routes';
import { screenName } from './screenTitles';
import { useLinkRouting } from './useLinkRouting';

/** Screens that few people open first load when they are needed. */
const lazyScreen = <Props,>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await load() }));

function HomePlaceholder() {
  useLinkRouting();
  return <PlaceholderScreen />;
}

function AccountPlaceholder() {
  const t = useText();
  const navigation = useNavigation();
  return (
    <PlaceholderScreen>
      <Button onPress={() => navigation.navigate(AuthenticatedStackRoutes.AccountSettings)}>
        {screenName(t, 'accountSettings')}
      </Button>
    </PlaceholderScreen>
  );
}

/** The component of each route. */
export const screens = {
  home: HomePlaceholder,
  progress: PlaceholderScreen,
  account: AccountPlaceholder,
  accountSettings: PlaceholderScreen,
  verification: lazyScreen(
    async () => (await import('../../accounts/verification/EmailVerification')).EmailVerification,
  ),
  signup: lazyScreen(async () => (await import('../../accounts/Signup')).Signup),
  tutorial: PlaceholderScreen,
  prepare: PlaceholderScreen,
  preChat: lazyScreen(async () => (await import('../../conversation/preChat/PreChat')).PreChat),
  chat: PlaceholderScreen,
  postChat: PlaceholderScreen,
  streak: PlaceholderScreen,
  /** Shows every piece of the design system; only on the makers' own machines. */
  ui: lazyScreen(async () => (await import('./GalleryScreen')).GalleryScreen),
};
