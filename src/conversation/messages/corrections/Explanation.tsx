import { StyleSheet, View } from 'react-native';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { getExplanationPoints } from './verdicts';

/** Why the better sentence is better; it comes after the sentence itself. */
export function Explanation({ explanation }: { explanation?: string }) {
  const t = useText();
  const theme = useTheme();
  if (explanation === undefined) {
    return (
      <Text italics color={theme['color-basic-600']}>
        {t('components.ChatMessages.ChatMessage.', 'explanationLoading')}
      </Text>
    );
  }
  const points = getExplanationPoints(explanation);
  const none = t('components.ChatMessages.ChatMessage.', 'noExplanation');
  return (
    <View style={styles.points}>
      {(points.length > 0 ? points : [none]).map((point, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a point may come twice
        <View key={place} style={styles.point}>
          <View style={[styles.dot, { backgroundColor: theme['color-basic-500'] }]} />
          <Text style={styles.text}>{point}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  points: { gap: SPACER_SIZE.md },
  point: { flexDirection: 'row', gap: SPACER_SIZE.sm },
  dot: { width: 4, height: 4, borderRadius: 2, marginTop: 9, marginLeft: SPACER_SIZE.sm },
  text: { flexShrink: 1 },
});
