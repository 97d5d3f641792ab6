import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { StreakDotFillType } from '@/core/records/progress';
import { Text } from '@/ui/base/Text';
import { useGlide } from '@/ui/progress/useGlide';
import { FONT_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { Flame } from './flames/Flame';
import { STREAK_DOT_ANIMATION_DURATION } from './streakDays';

const flameSize = { width: 25, height: 35 };
const RAISE = 20;

type StreakSmallIndicatorProps = {
  /** What today is. */
  mostRecentStreakType: StreakDotFillType;
  /** The length of the streak without today. */
  count: number;
  canShowIncrementedCounter: boolean;
};

/** The length of the streak, in the corner. On a streak day its flame grows up, and then it counts. */
export function StreakSmallIndicator(props: StreakSmallIndicatorProps) {
  const { mostRecentStreakType, count, canShowIncrementedCounter } = props;
  const [beganAsWarmup] = useState(mostRecentStreakType === 'warmup');
  const [hasGrown, setHasGrown] = useState(!beganAsWarmup);
  const isCounted = canShowIncrementedCounter && mostRecentStreakType === 'streak';
  const growth = useGlide(beganAsWarmup && !isCounted ? 0 : 1, {
    duration: STREAK_DOT_ANIMATION_DURATION,
    onEnd: () => setHasGrown(true),
  });
  const small = useAnimatedStyle(() => ({ opacity: 1 - growth.get() }));
  const big = useAnimatedStyle(() => ({ opacity: growth.get() }));

  return (
    <View style={styles.corner}>
      <Text size={FONT_SIZE.xxl} shouldUseFeixen>
        {isCounted && hasGrown ? count + 1 : count}
      </Text>
      <View style={styles.flame}>
        <Animated.View style={small}>
          <Flame kind="small" {...flameSize} />
        </Animated.View>
        <Animated.View style={[StyleSheet.absoluteFill, big]}>
          <Flame kind="big" {...flameSize} />
        </Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: SPACER_SIZE.lg,
    right: SPACER_SIZE.xxl,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACER_SIZE.sm,
  },
  // It hangs from the middle of the count.
  flame: { marginTop: -RAISE, marginBottom: RAISE - flameSize.height },
});
