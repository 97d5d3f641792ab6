import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useAtomValue } from 'jotai';
import { useWindowDimensions } from 'react-native';
import { isLocalMode } from '@/core/config/settings';
import { getNavigationAuthState } from '@/core/navigation/navigationHelpers';
import type { RouteParams } from '@/core/navigation/routeParams';
import { ConversationRoutes } from '@/core/navigation/routes';
import { themeAtom, userAccountAtom, userAtom, userLoadingAtom } from '@/core/state/appAtoms';
import { useText } from '@/i18n/useText';
import { AnonymousStackNavigator } from './AnonymousStackNavigator';
import { AuthenticatedStackNavigator } from './AuthenticatedStackNavigator';
import { ScreenFrame } from './ScreenFrame';
import { orientationOf } from './screenLayout';
import { screens } from './screens';
import { titleOf } from './screenTitles';
import { UnverifiedStackNavigator } from './UnverifiedStackNavigator';

const Stack = createNativeStackNavigator<RouteParams>();

/** The root of all screens: the conversation covers whatever belongs to the sign-in state. */
export function ConversationStackNavigator() {
  const t = useText();
  const { width } = useWindowDimensions();
  const orientation = orientationOf('other', width);
  // An iPhone asks the screen in front, not the app, and that would go by the system's theme.
  const statusBarStyle = useAtomValue(themeAtom) === 'light' ? 'dark' : 'light';

  return (
    <Stack.Navigator
      initialRouteName={ConversationRoutes.AuthChecked}
      screenLayout={ScreenFrame}
      screenOptions={{
        headerShown: false,
        gestureEnabled: false,
        contentStyle: { flex: 1 },
        statusBarStyle,
      }}
    >
      <Stack.Screen
        name={ConversationRoutes.AuthChecked}
        component={AuthDependentChildren}
        options={{ orientation }}
      />
      <Stack.Screen
        name={ConversationRoutes.Prepare}
        component={screens.prepare}
        options={{ ...titleOf(t, 'prepare'), orientation }}
      />
      <Stack.Screen
        name={ConversationRoutes.PreChat}
        component={screens.preChat}
        options={{ ...titleOf(t, 'preChat'), orientation }}
      />
      <Stack.Screen
        name={ConversationRoutes.Chat}
        component={screens.chat}
        // One chat is open at a time: another one takes its place.
        getId={() => ConversationRoutes.Chat}
        options={{ ...titleOf(t, 'chat'), orientation: orientationOf('chat', width) }}
      />
      <Stack.Screen
        name={ConversationRoutes.PostChat}
        component={screens.postChat}
        options={titleOf(t, 'postChat')}
      />
      <Stack.Screen
        name={ConversationRoutes.PostChatStreak}
        component={screens.streak}
        options={{
          ...titleOf(t, 'streak'),
          // Nobody would hear the same name again.
          headerTitle: t('screens.account.statsCardSubtitles.', 'streak'),
        }}
      />
      {isLocalMode && <Stack.Screen name="ui" component={screens.ui} />}
    </Stack.Navigator>
  );
}

/** The stack for whoever is signed in. */
export function AuthDependentChildren() {
  const user = useAtomValue(userAtom);
  const userAccount = useAtomValue(userAccountAtom);
  const userLoading = useAtomValue(userLoadingAtom);

  switch (getNavigationAuthState(user, userAccount, userLoading)) {
    case 'authenticated':
      return <AuthenticatedStackNavigator />;
    case 'emailVerification':
      return <UnverifiedStackNavigator />;
    default:
      return <AnonymousStackNavigator />;
  }
}
