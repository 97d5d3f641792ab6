import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { Animated, Easing, Platform, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

type HorizontalProgressBarProps = {
  /** The fraction done, 0 to 1. */
  progress?: number;
  /** Slide to a new value, or jump. */
  animated?: boolean;
  duration?: number;
  easing?: (value: number) => number;
  /** As wide as there is room unless given. */
  width?: number;
  height?: number;
  borderWidth?: number;
  borderColor?: string;
  borderRadius?: number;
  fillColor?: string;
  unfilledColor?: string;
  onAnimationStart?: () => void;
  /** Also called for a slide that a newer one cuts short. */
  onAnimationEnd?: () => void;
  accessibilityLabel?: string;
};

/** A bar whose fill slides to the fraction done. */
export function HorizontalProgressBar({
  progress = 0,
  animated = true,
  duration = 500,
  easing = Easing.cubic,
  width,
  height = 6,
  borderWidth = 1,
  borderColor = '#000000',
  borderRadius = 4,
  fillColor = '#000000',
  unfilledColor = '',
  onAnimationStart,
  onAnimationEnd,
  accessibilityLabel,
}: HorizontalProgressBarProps) {
  const isMotionReduced = useReducedMotion();
  const [measuredWidth, setMeasuredWidth] = useState(0);
  const [filled] = useState(() => new Animated.Value(0));
  const barWidth = width ?? measuredWidth;
  const fraction = Math.min(Math.max(progress || 0, 0), 1);

  // The callbacks and the curve count at the moment a slide starts; new ones start none.
  const moveFill = useEffectEvent(() => {
    if (!animated) {
      filled.setValue(fraction);
      return;
    }
    onAnimationStart?.();
    Animated.timing(filled, {
      toValue: fraction,
      duration: isMotionReduced ? 0 : duration,
      easing,
      useNativeDriver: Platform.OS !== 'web',
    }).start(() => onAnimationEnd?.());
  });
  // With another width it fills anew.
  useLayoutEffect(() => filled.setValue(0), [filled, barWidth]);
  useLayoutEffect(() => {
    if (barWidth > 0) moveFill();
  }, [barWidth, fraction, animated, duration]);

  // A point further out than its width: where the bar ends within a pixel, a speck of it would show.
  const shift = filled.interpolate({ inputRange: [0, 1], outputRange: [-barWidth - 1, 0] });
  return (
    <View
      role="progressbar"
      aria-label={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.trunc(fraction * 100)}
      onLayout={(event) => setMeasuredWidth(event.nativeEvent.layout.width)}
      style={{
        width: width ?? '100%',
        height,
        borderWidth,
        borderColor,
        borderRadius,
        overflow: 'hidden',
        backgroundColor: unfilledColor || undefined,
      }}
    >
      {barWidth > 0 && (
        <Animated.View
          style={{
            width: barWidth,
            height,
            borderRadius,
            backgroundColor: fillColor,
            transform: [{ translateX: shift }],
          }}
        />
      )}
    </View>
  );
}
