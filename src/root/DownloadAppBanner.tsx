import { useState } from 'react';
import { Image, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { APP_NAME } from '@/core/config/constants';
import { isLocalMode, localServices, settings } from '@/core/config/settings';
import { isWeb } from '@/core/platform/device/device';
import { isBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { useIsLowWindow } from '@/ui/keyboard/useRoom';
import { ICON_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { openOutside } from './checks/versionChecks';

const downloadLink = settings.branchDomain
  ? `https://${settings.branchDomain}/tryit`
  : `http://${localServices.host}:${localServices.port}/tryit`;

/** A real deployment without the link service has nowhere to send people. */
const hasDownloadLink = isLocalMode || settings.branchDomain !== '';

/** Leads to the store that fits the phone. */
const webBasedOsRedirect = () => openOutside(downloadLink);

/** Invites people who use the web app on a phone to the phone app, until they close it. */
export function DownloadAppBanner() {
  const t = useText();
  const theme = useTheme();
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const [isClosed, setClosed] = useState(false);
  const isLow = useIsLowWindow();
  if (!isWeb || !hasDownloadLink || isClosed || isLow || isBigScreen(width)) return null;

  // The screen below keeps clear of the system's bar too; the banner lies over that empty strip.
  const place = { paddingTop: top + SPACER_SIZE.sm, marginBottom: -top };
  return (
    <View style={[styles.banner, place, { backgroundColor: theme['color-primary-default'] }]}>
      <Icon
        name="close-outline"
        accessibilityLabel={t('common.', 'close')}
        size="sm"
        color={theme['color-secondary-default']}
        onPress={() => setClosed(true)}
      />
      <Pressable
        role="button"
        accessibilityLabel={APP_NAME}
        onPress={webBasedOsRedirect}
        style={[styles.tile, { backgroundColor: theme['color-basic-100'] }]}
      >
        <Image aria-hidden source={require('~/assets/images/icon.png')} style={styles.icon} />
      </Pressable>
      <Text size="lg" weight="bold" color={theme['text-alternate-color']} style={styles.text}>
        {t('components.DownloadAppBanner.', 'desc1', { appName: APP_NAME })}
      </Text>
      <Button isRound appearance="secondary" onPress={webBasedOsRedirect}>
        {t('components.DownloadAppBanner.', 'callToAction')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    padding: SPACER_SIZE.sm,
    zIndex: 1,
  },
  tile: { borderRadius: ICON_SIZE.lg / 4, padding: SPACER_SIZE.sm },
  icon: { width: ICON_SIZE.lg, height: ICON_SIZE.lg, borderRadius: ICON_SIZE.lg / 4 },
  text: { flexShrink: 1, paddingHorizontal: SPACER_SIZE.sm / 2 },
});
