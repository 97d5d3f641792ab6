import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { hexToRgba } from '@/core/utils/color';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { STREAK_DOT_ANIMATION_DURATION } from '../streakDays';
import { dotSize } from './dotSizes';

/** How far the line reaches under the dots beside it. */
const UNDER_LEFT = 2;
const UNDER_RIGHT = 6;

export type StreakConnectorProps = {
  /** A change to true lets the line run from one day to the next. */
  filled: boolean;
  connectorWidth?: number;
  connectorEmptyColor?: string;
  connectorFilledColor?: string;
  /** Half of it shows where the line has no colours of its own. */
  fillColor?: string;
  showSmall?: boolean;
  noAnimation?: boolean;
  connectorFillDuration?: number;
  /** The line is full. */
  onAnimationEnd?: () => void;
};

/** The line between two days. */
export function StreakConnector(props: StreakConnectorProps) {
  const { filled, connectorWidth, fillColor, showSmall } = props;
  const theme = useTheme();
  const isBig = useIsBigScreen();
  const width = connectorWidth ?? (isBig ? SPACER_SIZE.xxxl : SPACER_SIZE.lg);
  const lineWidth = width + UNDER_LEFT + UNDER_RIGHT;
  const progress = useFilling(props);
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: (progress.get() - 1) * lineWidth }],
  }));

  const height = dotSize(showSmall);
  const emptyColor =
    props.connectorEmptyColor ?? hexToRgba(fillColor ?? theme['color-primary-100'], 0.5);
  const filledColor =
    props.connectorFilledColor ?? hexToRgba(fillColor ?? theme['color-primary-500'], 0.5);
  // Its colours are pale, and would get lost on many a background. Many small ones stay quiet.
  const emptyEdge = showSmall ? 'transparent' : theme['border-shape-color'];
  const edgeColor = filled ? (fillColor ?? theme['color-primary-500']) : emptyEdge;
  return (
    <View style={{ width, height, justifyContent: 'center' }}>
      <View
        style={[
          styles.window,
          { width: lineWidth, height: height / 3, borderColor: edgeColor },
          !filled && { backgroundColor: emptyColor },
        ]}
      >
        <Animated.View style={[styles.line, { backgroundColor: filledColor }, slide]} />
      </View>
    </View>
  );
}

/** From 0 to 1 as the line fills. It empties at once. */
function useFilling(props: StreakConnectorProps) {
  const { filled, noAnimation, connectorFillDuration, onAnimationEnd } = props;
  const progress = useSharedValue(filled ? 1 : 0);
  const reportEnd = useEffectEvent(() => onAnimationEnd?.());

  const fill = useEffectEvent(() => {
    const end = () => reportEnd();
    if (noAnimation) {
      progress.set(1);
      return end();
    }
    const duration = connectorFillDuration || STREAK_DOT_ANIMATION_DURATION;
    progress.set(withTiming(1, { duration }, (isDone) => isDone && scheduleOnRN(end)));
  });
  useEffect(() => {
    if (filled) fill();
    else progress.set(0);
  }, [filled, progress]);

  return progress;
}

const styles = StyleSheet.create({
  window: {
    marginLeft: -UNDER_LEFT,
    overflow: 'hidden',
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
  line: { flex: 1 },
});
