import { StyleSheet, View } from 'react-native';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

/** Stands where something could not be read, and offers to ask for it again. */
export function Failure({ onRetry }: { onRetry: () => void }) {
  const t = useText();
  const theme = useTheme();
  return (
    <View role="alert" style={styles.failure}>
      <Text center color={theme['text-hint-color']}>
        {t('common.', 'error')}
      </Text>
      <Button appearance="ghost" size="small" onPress={onRetry}>
        {t('common.', 'tryAgain')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: SPACER_SIZE.sm, paddingTop: SPACER_SIZE.md },
});
