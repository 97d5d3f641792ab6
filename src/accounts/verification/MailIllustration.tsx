import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import Svg, { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/ThemeContext';

/** A letter that comes out of its envelope, once. */
export function MailIllustration() {
  const theme = useTheme();
  const window = useWindowDimensions();
  const side = Math.min(window.width * 0.7, window.height * 0.3, 500);
  const time = useOneRun();

  const during = (from: number, to: number, output: [number, number]) =>
    time.interpolate({ inputRange: [from, to], outputRange: output, extrapolate: 'clamp' });
  const indigo = theme['color-primary-default'];

  return (
    <View aria-hidden style={{ width: side, height: side }}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: during(0, 0.25, [0, 1]) }]}>
        <Layer>
          <Circle cx={100} cy={100} r={88} fill={theme['background-basic-color-5']} />
          <Path fill={theme['color-primary-600']} d="M38 96 94 52q6-5 12 0l56 44v62H38Z" />
        </Layer>
      </Animated.View>
      <View style={styles.aboveTheGround}>
        <Animated.View
          style={[
            { width: side, height: side },
            { transform: [{ translateY: during(0.2, 0.7, [side * 0.28, 0]) }] },
            { opacity: during(0.15, 0.25, [0, 1]) },
          ]}
        >
          <Layer>
            <Path fill={theme['text-control-color']} d="M52 40q0-8 8-8h80q8 0 8 8v112H52Z" />
            <Path
              stroke={theme['color-primary-200']}
              strokeWidth={6}
              strokeLinecap="round"
              d="M66 52h44M66 68h68M66 84h54"
            />
          </Layer>
        </Animated.View>
      </View>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: during(0, 0.25, [0, 1]) }]}>
        <Layer>
          <Path fill={indigo} d="M38 98l54 38q8 5 16 0l54-38v58q0 10-10 10H48q-10 0-10-10Z" />
        </Layer>
      </Animated.View>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          styles.fromBadge,
          { transform: [{ scale: during(0.65, 1, [0, 1]) }] },
        ]}
      >
        <Layer>
          <Circle cx={152} cy={152} r={22} fill={theme['color-success-500']} />
          <Path
            fill="none"
            stroke={theme['text-alternate-color']}
            strokeWidth={6}
            strokeLinecap="round"
            strokeLinejoin="round"
            d="m142 153 7 7 13-14"
          />
        </Layer>
      </Animated.View>
    </View>
  );
}

const Layer = ({ children }: { children: React.ReactNode }) => (
  <Svg width="100%" height="100%" viewBox="0 0 200 200">
    {children}
  </Svg>
);

/** Runs from 0 to 1 when the picture first shows. */
function useOneRun(): Animated.Value {
  const isMotionReduced = useReducedMotion();
  const [time] = useState(() => new Animated.Value(isMotionReduced ? 1 : 0));
  useEffect(() => {
    const run = Animated.timing(time, {
      toValue: 1,
      duration: 1200,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    run.start();
    return () => run.stop();
  }, [time]);
  return time;
}

const styles = StyleSheet.create({
  /** The letter starts deep in the envelope, whose bottom it must not come through. */
  aboveTheGround: { position: 'absolute', width: '100%', height: '82%', overflow: 'hidden' },
  fromBadge: { transformOrigin: '76% 76%' },
});
