import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { dotSize } from './StreakDot';
import { STREAK_DOT_ANIMATION_DURATION } from './streakDays';

/** How far the line reaches under the dots beside it. */
const OVERLAP = SPACER_SIZE.xs;

type StreakConnectorProps = {
  /** A change to true lets the line run from one day to the next. */
  filled: boolean;
  width: number;
  emptyColor: string;
  filledColor: string;
  showSmall?: boolean;
  noAnimation?: boolean;
};

/** The line between two days. */
export function StreakConnector(props: StreakConnectorProps) {
  const { filled, width, emptyColor, filledColor, showSmall, noAnimation } = props;
  const lineWidth = width + 2 * OVERLAP;
  const progress = useSharedValue(filled ? 1 : 0);
  const lineStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: (progress.get() - 1) * lineWidth }],
  }));

  useEffect(() => {
    const duration = filled && !noAnimation ? STREAK_DOT_ANIMATION_DURATION : 0;
    progress.set(withTiming(filled ? 1 : 0, { duration }));
  }, [filled]);

  const height = dotSize(showSmall);
  return (
    <View style={{ width, height, justifyContent: 'center' }}>
      <View
        style={[
          styles.window,
          { width: lineWidth, height: height / 3 },
          !filled && { backgroundColor: emptyColor },
        ]}
      >
        <Animated.View style={[styles.line, { backgroundColor: filledColor }, lineStyle]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { marginLeft: -OVERLAP, overflow: 'hidden' },
  line: { flex: 1 },
});
