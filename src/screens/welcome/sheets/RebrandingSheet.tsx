import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { APP_NAME } from '@/core/config/constants';
import { isBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { RebrandingPicture } from './RebrandingPicture';
import { SheetFrame, type SheetProps } from './SheetFrame';

const prefix = 'components.ActionSheets.RebrandingSheet.';

/** Shows the app's new name and sign to those who knew it before. */
export function RebrandingSheet({ visible, onClose }: SheetProps) {
  const t = useText();
  const { width, height } = useWindowDimensions();
  const side = isBigScreen(width) ? Math.min(450, height * 0.45) : 225;
  const welcome = t(prefix, 'introductio1n', { appName: APP_NAME });
  return (
    <SheetFrame visible={visible} onClose={onClose} aria-label={welcome}>
      <View style={styles.column}>
        <RebrandingPicture side={side} />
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
  button: { minWidth: 230 },
});
