import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
import { useTheme } from '@/ui/theme/ThemeContext';
import { getStyles } from './microphoneStyles';

const spread: CSSAnimationKeyframes = {
  from: { transform: [{ scale: 1 }], opacity: 1 },
  to: { transform: [{ scale: 3.5 }], opacity: 0 },
};

const spreading = {
  animationName: spread,
  animationDuration: 3000,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

/** Three rings that leave the button one after the other: somebody listens. */
export function PulsingRings({ color }: { color: string }) {
  const theme = useTheme();
  const isStill = useReducedMotion();
  const ring = [getStyles(theme).ring, { borderColor: color }];
  if (isStill) return <Animated.View style={[ring, styles.still]} />;
  return [0, 1000, 2000].map((delay) => (
    <Animated.View
      key={delay}
      style={[ring, styles.waiting, { ...spreading, animationDelay: delay }]}
    />
  ));
}

const LARGEST = 1.5;

/** One ring that follows the voice; what is quieter than 1 hides behind the button. */
function LoudnessRing({ loudness }: { loudness: number }) {
  const theme = useTheme();
  if (loudness < 1) return null;
  const scale = Math.min(loudness, LARGEST);
  return (
    <Animated.View
      style={[
        getStyles(theme).ring,
        { transform: [{ scale }], transitionProperty: 'transform', transitionDuration: 100 },
      ]}
    />
  );
}

/** Around the button while somebody listens: one ring if the loudness is measured, else three. */
export function RingVisualisation({ singleRingLoudness }: { singleRingLoudness?: number }) {
  const theme = useTheme();
  if (singleRingLoudness !== undefined) return <LoudnessRing loudness={singleRingLoudness} />;
  return <PulsingRings color={theme['background-alternative-color-1']} />;
}

const styles = StyleSheet.create({
  waiting: { opacity: 0 },
  still: { transform: [{ scale: 1.25 }] },
});
