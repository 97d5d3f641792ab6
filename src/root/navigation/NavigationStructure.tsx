import {
  DefaultTheme,
  NavigationContainer,
  type Theme,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { useAtomValue, useSetAtom } from 'jotai';
import { use, useEffect, useRef, useState } from 'react';
import { trackActivity } from '@/accounts/tracking/tracking';
import { APP_NAME, mixpanelPageVistingPrefix } from '@/core/config/constants';
import { ConversationRoutes } from '@/core/navigation/routes';
import type { AuthUser } from '@/core/records/account';
import { userAtom } from '@/core/state/appAtoms';
import { loadChatsAtom } from '@/core/state/chatListAtoms';
import { ThemeContext, useTheme } from '@/ui/theme/ThemeContext';
import { ConversationStackNavigator } from './ConversationStackNavigator';
import { linking } from './linking';
import { type EnteredScreen, ScreenName } from './ScreenName';
import { preloadScreens } from './screens';

type NavigationStructureProps = { setHideSplashScreen: (isReady: boolean) => void };

/** Milliseconds in which the first screen has the connection to itself. */
const FIRST_SCREEN_TIME = 2000;

/** All screens, with their addresses. Reports which one is looked at. */
export function NavigationStructure({ setHideSplashScreen }: NavigationStructureProps) {
  const navigationRef = useNavigationContainerRef();
  const focusedRoute = useRef<string | undefined>(undefined);
  const user = useAtomValue(userAtom);
  const setLoadChats = useSetAtom(loadChatsAtom);
  const [enteredScreen, setEnteredScreen] = useState<EnteredScreen>();

  useEffect(() => {
    const timer = setTimeout(preloadScreens, FIRST_SCREEN_TIME);
    return () => clearTimeout(timer);
  }, []);

  function onReady() {
    focusedRoute.current = navigationRef.getCurrentRoute()?.name;
    setHideSplashScreen(true);
  }

  function onStateChange() {
    const leftRoute = focusedRoute.current;
    const { key = '', name: route } = navigationRef.getCurrentRoute() ?? {};
    if (!route || route === leftRoute) return;
    focusedRoute.current = route;
    const { headerTitle = '' }: { headerTitle?: string } = navigationRef.getCurrentOptions() ?? {};
    setEnteredScreen({ key, name: headerTitle });
    trackScreenView(route, user);
    if (route === ConversationRoutes.Chat) setLoadChats(false);
    if (leftRoute === ConversationRoutes.Chat) setLoadChats(true);
  }

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      theme={useNavigationTheme()}
      documentTitle={{ formatter: (options) => options?.title ?? APP_NAME }}
      // Screens name the routes of other navigators without the way to them.
      navigationInChildEnabled
      onReady={onReady}
      onStateChange={onStateChange}
    >
      <ConversationStackNavigator />
      <ScreenName screen={enteredScreen} />
    </NavigationContainer>
  );
}

function trackScreenView(route: string, user: AuthUser | null) {
  trackActivity({
    mixpanel: true,
    ads: false,
    event: `${mixpanelPageVistingPrefix}${route}`,
    properties: user ? { userIsAnonymous: user.isAnonymous } : {},
  });
}

function useNavigationTheme(): Theme {
  const theme = useTheme();
  return {
    dark: use(ThemeContext).theme === 'dark',
    fonts: DefaultTheme.fonts,
    colors: {
      background: theme['background-basic-color-1'],
      primary: theme['color-primary-default'],
      border: theme['border-basic-color-1'],
      text: theme['text-basic-color'],
      card: theme['background-basic-color-2'],
      notification: theme['color-danger-500'],
    },
  };
}
