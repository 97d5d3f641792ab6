import { type ReactNode, useEffect, useEffectEvent } from 'react';
import Animated, {
  cancelAnimation,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/** Lets its content grow and shrink, for ever or for `stopAfter` milliseconds. */
export function Pulse({ stopAfter, children }: { stopAfter?: number; children: ReactNode }) {
  const scale = useSharedValue(1);
  const style = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  const pulse = useEffectEvent(() => {
    scale.set(
      withRepeat(withTiming(1.2, { duration: 750 }), -1, true, undefined, ReduceMotion.System),
    );
    const timer = stopAfter && setTimeout(() => cancelAnimation(scale), stopAfter);
    return () => {
      if (timer) clearTimeout(timer);
      cancelAnimation(scale);
    };
  });
  useEffect(() => pulse(), []);

  return <Animated.View style={style}>{children}</Animated.View>;
}
