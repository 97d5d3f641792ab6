import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { AppNavigation } from '@/core/navigation/navigationHelpers';
import type { RouteParams } from '@/core/navigation/routeParams';
import { AuthenticatedStackRoutes, AuthenticatedTabRoutes } from '@/core/navigation/routes';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { fontFamilies } from '@/ui/theme/fonts';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { AuthenticatedTabNavigator } from './AuthenticatedTabNavigator';
import { ScreenFrame } from './ScreenFrame';
import { screens } from './screens';
import { titleOf } from './screenTitles';

const Stack = createNativeStackNavigator<Pick<RouteParams, 'tab' | 'accountSettings'>>();

/** For signed-in learners: the tabs, and the settings over them. */
export function AuthenticatedStackNavigator() {
  const t = useText();
  const theme = useTheme();
  return (
    <Stack.Navigator
      initialRouteName={AuthenticatedStackRoutes.Tab}
      screenLayout={ScreenFrame}
      screenOptions={{ headerShown: false }}
    >
      <Stack.Screen name={AuthenticatedStackRoutes.Tab} component={AuthenticatedTabNavigator} />
      <Stack.Screen
        name={AuthenticatedStackRoutes.AccountSettings}
        component={screens.accountSettings}
        options={({ navigation }) => ({
          ...titleOf(t, 'accountSettings'),
          headerShown: true,
          headerTitleAlign: 'center',
          headerTitleStyle: {
            fontFamily: fontFamilies.feixenBold,
            color: theme['text-basic-color'],
          },
          headerShadowVisible: false,
          headerStyle: { backgroundColor: theme['background-basic-color-0'] },
          headerBackVisible: false,
          headerLeft: () => (
            <Icon
              name="close-outline"
              accessibilityLabel={t('common.', 'close')}
              color={theme['text-basic-color']}
              style={{ marginLeft: SPACER_SIZE.md }}
              onPress={() => accountSettingBack(navigation)}
            />
          ),
        })}
      />
    </Stack.Navigator>
  );
}

function accountSettingBack(navigation: AppNavigation) {
  if (navigation.canGoBack()) return navigation.goBack();
  navigation.navigate(AuthenticatedStackRoutes.Tab, { screen: AuthenticatedTabRoutes.Account });
}
