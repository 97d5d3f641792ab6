import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

type FadingProps = {
  opacity: number;
  duration: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Shows its first opacity at once and moves to each new one. */
export function Fading({ opacity, duration, style, children }: FadingProps) {
  const shown = useAnimatedStyle(() => ({ opacity: withTiming(opacity, { duration }) }));
  return <Animated.View style={[style, shown]}>{children}</Animated.View>;
}
