import { StyleSheet, View } from 'react-native';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { SPACER_SIZE } from '@/ui/theme/sizes';

/** In place of a conversation that is out of reach. */
export function OpeningProblem({ onRetry }: { onRetry: () => void }) {
  const t = useText();
  return (
    <View role="alert" style={styles.notice}>
      <Text category="s1" center>
        {t('common.', 'error')}
      </Text>
      <Button onPress={onRetry}>{t('common.', 'tryAgain')}</Button>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACER_SIZE.md,
    padding: SPACER_SIZE.lg,
  },
});
