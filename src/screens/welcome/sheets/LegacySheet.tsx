import { StyleSheet, View } from 'react-native';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { SheetFrame, type SheetProps } from './SheetFrame';

const prefix = 'components.ActionSheets.LegacySheet.';

const news = [
  { index: 0, icon: 'pencil-outline' },
  { index: 1, icon: 'lightbulb-on-outline' },
  { index: 2, icon: 'chart-timeline-variant' },
  { index: 3, icon: 'medal-outline' },
] as const;

/** Tells learners from before the big update what it has brought. */
export function LegacySheet({ visible, onClose }: SheetProps) {
  const t = useText();
  const theme = useTheme();
  return (
    <SheetFrame visible={visible} onClose={onClose} title={t(prefix, 'title')}>
      {news.map(({ index, icon }) => (
        <View key={index} style={styles.row}>
          <Icon
            name={icon}
            pack={iconPackEnum.materialCommunity}
            size="lg"
            color={theme['color-primary-default']}
          />
          <View style={styles.texts}>
            <Text category="h6">{t(prefix, `infos.${index}.title`)}</Text>
            <Text>{t(prefix, `infos.${index}.description`)}</Text>
          </View>
        </View>
      ))}
      <Button size="large" style={styles.button} onPress={onClose}>
        {t(prefix, 'great')}
      </Button>
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACER_SIZE.lg,
    marginBottom: SPACER_SIZE.md,
  },
  texts: { flex: 1, gap: SPACER_SIZE.xs },
  button: { alignSelf: 'center', minWidth: 230, marginTop: SPACER_SIZE.sm },
});
