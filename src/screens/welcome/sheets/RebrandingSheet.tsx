import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { APP_NAME } from '@/core/config/constants';
import { isBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { Wordmark } from '@/ui/display/Logo';
import { CARD_RADIUS, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { AnimatedMark } from '../AnimatedMark';
import { SheetFrame, type SheetProps } from './SheetFrame';

const prefix = 'components.ActionSheets.RebrandingSheet.';

/** Shows the app's new name and sign to those who knew it before. */
export function RebrandingSheet({ visible, onClose }: SheetProps) {
  const t = useText();
  const theme = useTheme();
  const { width, height } = useWindowDimensions();
  const side = isBigScreen(width) ? Math.min(450, height * 0.4) : 225;
  const backgroundColor = theme['background-basic-color-5'];
  const welcome = t(prefix, 'introductio1n', { appName: APP_NAME });
  return (
    <SheetFrame visible={visible} onClose={onClose} aria-label={welcome}>
      <View style={styles.column}>
        <View style={[styles.picture, { width: side, height: side, backgroundColor }]}>
          <AnimatedMark size={side * 0.5} delay={900} />
          <Wordmark height={side * 0.13} />
        </View>
        <Text size="lg" center>
          {t(prefix, 'text')}
        </Text>
        <Text role="heading" category="h5" shouldUseFeixen center>
          {welcome}
        </Text>
        <Button size="large" style={styles.button} onPress={onClose}>
          {t(prefix, 'buttonGreat')}
        </Button>
      </View>
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACER_SIZE.lg },
  picture: { alignItems: 'center', justifyContent: 'space-evenly', borderRadius: CARD_RADIUS.xxl },
  button: { minWidth: 230 },
});
