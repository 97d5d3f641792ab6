import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useAtomValue } from 'jotai';
import { useWindowDimensions } from 'react-native';
import { isDetox } from '@/core/config/flags';
import type { RouteParams } from '@/core/navigation/routeParams';
import { AnonymousRoutes } from '@/core/navigation/routes';
import { isWeb } from '@/core/platform/device/device';
import { shownTutorialAtom } from '@/core/state/appAtoms';
import { isBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { ScreenFrame } from './ScreenFrame';
import { screens } from './screens';
import { titleOf } from './screenTitles';

const Stack = createNativeStackNavigator<Pick<RouteParams, 'signup' | 'tutorial'>>();

/** For people without an account. A phone's first start begins with the tutorial. */
export function AnonymousStackNavigator() {
  const t = useText();
  const { width } = useWindowDimensions();
  const hasShownTutorial = useAtomValue(shownTutorialAtom);
  const hasTutorial = !hasShownTutorial && !isBigScreen(width) && !isDetox;

  return (
    <Stack.Navigator
      initialRouteName={hasTutorial && !isWeb ? AnonymousRoutes.Tutorial : AnonymousRoutes.Signup}
      screenLayout={ScreenFrame}
      screenOptions={{ headerShown: false }}
    >
      <Stack.Screen
        name={AnonymousRoutes.Signup}
        component={screens.signup}
        options={titleOf(t, 'signup')}
      />
      {hasTutorial && <Stack.Screen name={AnonymousRoutes.Tutorial} component={screens.tutorial} />}
    </Stack.Navigator>
  );
}
