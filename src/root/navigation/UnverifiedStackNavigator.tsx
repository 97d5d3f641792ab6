import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RouteParams } from '@/core/navigation/routeParams';
import { UnverifiedRoutes } from '@/core/navigation/routes';
import { useText } from '@/i18n/useText';
import { ScreenFrame } from './ScreenFrame';
import { screens } from './screens';
import { titleOf } from './screenTitles';

const Stack = createNativeStackNavigator<Pick<RouteParams, 'verification'>>();

/** For learners who have yet to confirm their e-mail address. */
export function UnverifiedStackNavigator() {
  const t = useText();
  return (
    <Stack.Navigator screenLayout={ScreenFrame}>
      <Stack.Screen
        name={UnverifiedRoutes.verification}
        component={screens.verification}
        options={{ ...titleOf(t, 'verification'), headerShown: false }}
      />
    </Stack.Navigator>
  );
}
