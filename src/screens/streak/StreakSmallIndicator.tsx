import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/base/Text';
import { FONT_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { Flame } from './Flame';

/** The length of the streak, in the corner of the screen. */
export function StreakSmallIndicator({ count }: { count: number }) {
  return (
    <View style={styles.corner}>
      <Text size={FONT_SIZE.xxl} shouldUseFeixen>
        {count}
      </Text>
      <Flame height={35} />
    </View>
  );
}

const styles = StyleSheet.create({
  corner: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: SPACER_SIZE.sm,
  },
});
