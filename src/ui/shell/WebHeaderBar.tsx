import { CommonActions, useLinkProps, useNavigationState } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { Image, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { showHeaderBar } from '@/core/navigation/navigationHelpers';
import { AuthenticatedStackRoutes, AuthenticatedTabRoutes } from '@/core/navigation/routes';
import { getMobileOperatingSystemInBrowser } from '@/core/platform/device/device';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { accentToFlagCode } from '@/i18n/languages';
import { useText } from '@/i18n/useText';
import { Icon } from '../base/Icon';
import { Text } from '../base/Text';
import { Avatar } from '../display/Avatar';
import { Logo } from '../display/Logo';
import { pngFlags } from '../flags/pngFlags';
import type { IconPackName } from '../theme/iconPacks';
import { SPACER_SIZE } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';
import { activeTabOf, getDisplayName } from './headerBar';

type TabName = 'home' | 'progress' | 'account';
type Tab = { name: TabName; iconName: string; iconPack?: IconPackName };

type WebHeaderBarProps = {
  tabs: readonly Tab[];
  activeTabColor: string;
  inactiveTabColor: string;
};

/** The top bar of wide browser windows, in place of the tabs at the bottom. */
export function WebHeaderBar(props: WebHeaderBarProps) {
  const { width } = useWindowDimensions();
  const [browserOS] = useState(getMobileOperatingSystemInBrowser);
  return showHeaderBar(width, browserOS) ? <HeaderBar {...props} /> : null;
}

function HeaderBar({ tabs, activeTabColor, inactiveTabColor }: WebHeaderBarProps) {
  const theme = useTheme();
  const activeTab = useNavigationState(activeTabOf);
  const home = useTabLink(AuthenticatedTabRoutes.Home);

  const tabProps = (name: TabName) => ({
    isActive: name === activeTab,
    color: name === activeTab ? activeTabColor : inactiveTabColor,
  });
  return (
    <View
      role="banner"
      style={[styles.bar, { backgroundColor: theme['background-basic-color-0'] }]}
    >
      <View style={styles.content}>
        <View style={[styles.part, styles.left]}>
          <Pressable {...home}>
            <Logo height={30} />
          </Pressable>
        </View>
        <View role="navigation" style={[styles.part, styles.middle]}>
          {tabs
            .filter(({ name }) => name !== AuthenticatedTabRoutes.Account)
            .map((tab) => (
              <HeaderTabElement key={tab.name} tab={tab} {...tabProps(tab.name)} />
            ))}
        </View>
        <View style={[styles.part, styles.right]}>
          <AccountButton {...tabProps(AuthenticatedTabRoutes.Account)} />
        </View>
      </View>
    </View>
  );
}

/** A link needs its address: without one the browser doesn't follow it on Enter. */
const useTabLink = (screen: TabName) =>
  useLinkProps({
    href: `/${screen}`,
    action: CommonActions.navigate(AuthenticatedStackRoutes.Tab, { screen }),
  });

type HeaderLinkProps = { isActive: boolean; color: string };

function HeaderTabElement({ tab, isActive, color }: HeaderLinkProps & { tab: Tab }) {
  const t = useText();
  const link = useTabLink(tab.name);
  return (
    <Pressable {...link} aria-current={isActive} style={styles.tab}>
      <Icon
        name={isActive ? tab.iconName : `${tab.iconName}-outline`}
        pack={tab.iconPack}
        color={color}
        style={styles.tabIcon}
      />
      <Text size="sm" color={color}>
        {t('helpers.shownTabElements.', tab.name)}
      </Text>
    </Pressable>
  );
}

function AccountButton({ isActive, color }: HeaderLinkProps) {
  const t = useText();
  const link = useTabLink(AuthenticatedTabRoutes.Account);
  const user = useAtomValue(userAtom);
  const userAccount = useAtomValue(userAccountAtom);
  const flagCode = accentToFlagCode[userAccount?.mainLanguage ?? '']?.toUpperCase();
  const name = getDisplayName(user?.displayName);
  return (
    <Pressable
      {...link}
      aria-current={isActive}
      aria-label={[t('helpers.shownTabElements.', 'account'), name].filter(Boolean).join(', ')}
      style={styles.account}
    >
      <View pointerEvents="none" aria-hidden>
        <Avatar using={user} size="md" inactive={!isActive} />
        {flagCode && <Image source={pngFlags[flagCode]} style={styles.flag} />}
      </View>
      <Text color={color} style={{ marginLeft: SPACER_SIZE.sm }}>
        {name}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { width: '100%', height: 65, alignItems: 'center' },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    height: '100%',
    width: '50%',
    minWidth: 600,
    maxWidth: 1200,
  },
  part: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  left: { justifyContent: 'flex-start' },
  middle: { justifyContent: 'space-evenly' },
  right: { justifyContent: 'flex-end' },
  tab: { alignItems: 'center', margin: SPACER_SIZE.sm },
  tabIcon: { marginBottom: SPACER_SIZE.sm },
  account: { flexDirection: 'row', alignItems: 'center' },
  flag: { position: 'absolute', right: -4, bottom: -2, width: 20, height: 20 },
});
