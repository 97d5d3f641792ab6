import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { Image, Platform, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { userAccountIsCompleted } from '@/core/chat/chatHelpers';
import { showHeaderBar } from '@/core/navigation/navigationHelpers';
import type { RouteParams } from '@/core/navigation/routeParams';
import { AuthenticatedTabRoutes } from '@/core/navigation/routes';
import { getMobileOperatingSystemInBrowser, isWeb } from '@/core/platform/device/device';
import { userAccountAtom } from '@/core/state/appAtoms';
import { isBigScreen } from '@/core/storage/screenSize';
import { accentToFlagCode } from '@/i18n/languages';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { pngFlags } from '@/ui/flags/pngFlags';
import { useIsCrampedByKeyboard } from '@/ui/keyboard/useRoom';
import { WebHeaderBar } from '@/ui/shell/WebHeaderBar';
import { fontFamilies } from '@/ui/theme/fonts';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { ICON_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { TabFrame } from './ScreenFrame';
import { getTabNavigationBarHeight, tabBarPadding } from './screenLayout';
import { screens } from './screens';
import { titleOf } from './screenTitles';

const Tab = createBottomTabNavigator<Pick<RouteParams, 'home' | 'progress' | 'account'>>();

const tabs = [
  { name: AuthenticatedTabRoutes.Home, iconName: 'home' },
  {
    name: AuthenticatedTabRoutes.Progress,
    iconName: 'trophy',
    iconPack: iconPackEnum.materialCommunity,
  },
  { name: AuthenticatedTabRoutes.Account, iconName: 'person' },
] as const;

/** The library asks for a medium weight, which iOS takes for a bold one. */
const labelFont = { fontFamily: fontFamilies.inter, fontWeight: 'normal' } as const;

/** Wider than its item: a long name takes the free room beside it, up to a third of a small phone. */
const LABEL_WIDTH = 104;

// The bar is lower than the library's own, so icon and label take the items' padding.
const labelBelowIcon = {
  tabBarItemStyle: { maxWidth: '17%', marginHorizontal: 'auto' },
  tabBarLabelPosition: 'below-icon',
  tabBarIconStyle: { height: ICON_SIZE.md, marginTop: -5 },
  tabBarLabelStyle: {
    ...labelFont,
    flexShrink: 0,
    // Clear of the flag that hangs below the account's icon.
    marginTop: 4,
    marginBottom: -9,
    width: LABEL_WIDTH,
    maxWidth: LABEL_WIDTH,
  },
} as const;

/** On a tablet the home bar leaves no room for a second line. */
const labelBesideIcon = {
  tabBarLabelPosition: 'beside-icon',
  tabBarIconStyle: { height: ICON_SIZE.md },
  tabBarLabelStyle: {
    ...labelFont,
    flexShrink: 0,
    marginStart: 10,
    marginEnd: 0,
  },
} as const;

/** The three tabs. Wide browser windows show them in a bar at the top. */
export function AuthenticatedTabNavigator() {
  const t = useText();
  const theme = useTheme();
  const { place, height, hasHeaderBar } = useTabBar();
  const activeTabColor = theme['color-primary-default'];
  const inactiveTabColor = theme['color-basic-600'];

  return (
    <>
      <WebHeaderBar
        tabs={tabs}
        activeTabColor={activeTabColor}
        inactiveTabColor={inactiveTabColor}
      />
      <Tab.Navigator
        initialRouteName={AuthenticatedTabRoutes.Home}
        screenLayout={TabFrame}
        // The browser's Back goes through every tab that was open; a phone's leads home.
        backBehavior={isWeb ? 'fullHistory' : 'firstRoute'}
        screenOptions={{
          headerShown: false,
          tabBarHideOnKeyboard: false,
          tabBarActiveTintColor: activeTabColor,
          tabBarInactiveTintColor: inactiveTabColor,
          ...(isBigScreen(place.width) ? labelBesideIcon : labelBelowIcon),
          tabBarStyle: {
            ...tabBarPadding(place),
            height,
            display: height === 0 ? 'none' : 'flex',
          },
        }}
      >
        {tabs.map((tab) => {
          const label = t('helpers.shownTabElements.', tab.name);
          return (
            <Tab.Screen
              key={tab.name}
              name={tab.name}
              component={screens[tab.name]}
              options={{
                ...titleOf(t, tab.name),
                tabBarAccessibilityLabel: label,
                tabBarLabel: hasHeaderBar ? '' : label,
                tabBarIcon: ({ focused, color, size }) =>
                  hasHeaderBar ? null : (
                    <TabIcon tab={tab} isFocused={focused} color={color} size={size} />
                  ),
              }}
            />
          );
        })}
      </Tab.Navigator>
    </>
  );
}

/**
 * The bar keeps the height that it was opened with. Only one that had none, because the header bar
 * was there, gets its height when the window has become too narrow for that. On Android it follows
 * the system's own bar, which changes when the phone is turned.
 */
function useTabBar() {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [browserOS] = useState(getMobileOperatingSystemInBrowser);
  const place = { width, bottomInset: bottom, browserOS, platform: Platform.OS };
  const height = getTabNavigationBarHeight(place);
  const [openedHeight] = useState(height);
  const hasHeaderBar = showHeaderBar(width, browserOS);
  const keptHeight = Platform.OS === 'android' ? 0 : openedHeight;
  // A phone on its side has no room for the bar above its keyboard.
  const isCramped = useIsCrampedByKeyboard();
  return { place, height: isCramped ? 0 : keptHeight || height, hasHeaderBar };
}

type TabIconProps = {
  tab: (typeof tabs)[number];
  isFocused: boolean;
  color: string;
  size: number;
};

function TabIcon({ tab, isFocused, color, size }: TabIconProps) {
  return (
    <View>
      <Icon
        name={isFocused ? tab.iconName : `${tab.iconName}-outline`}
        pack={'iconPack' in tab ? tab.iconPack : undefined}
        size={size < 25 ? 'sm' : 'md'}
        color={color}
      />
      {tab.name === AuthenticatedTabRoutes.Account && <LearntFlag />}
    </View>
  );
}

/** The flag of the language that is being learnt, once the onboarding is done. */
function LearntFlag() {
  const userAccount = useAtomValue(userAccountAtom);
  const flagCode = accentToFlagCode[userAccount?.mainLanguage ?? '']?.toUpperCase();
  if (!userAccountIsCompleted(userAccount) || !flagCode) return null;
  return (
    <Image
      aria-hidden
      source={pngFlags[flagCode]}
      style={{ position: 'absolute', right: -8, bottom: -4, width: 16, height: 16 }}
    />
  );
}
