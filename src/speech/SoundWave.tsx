import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
import { useTheme } from '@/ui/theme/ThemeContext';

const WIDTH = 130;
const HEIGHT = 40;

/** Heights of the bars, as a voice would draw them. */
const bars = [10, 16, 26, 18, 31, 22, 13, 24, 33, 19, 27, 17, 11];

const swing: CSSAnimationKeyframes = {
  '0%': { transform: [{ scaleY: 1 }] },
  '50%': { transform: [{ scaleY: 0.35 }] },
  '100%': { transform: [{ scaleY: 1 }] },
};

const swinging = {
  animationName: swing,
  animationDuration: 900,
  animationIterationCount: 'infinite',
} as const;

/** Stands for speech that is only heard; swings while it sounds. */
export function SoundWave({ isPlaying }: { isPlaying: boolean }) {
  const theme = useTheme();
  const isStill = useReducedMotion() || !isPlaying;
  const color = { backgroundColor: theme['color-primary-default'] };
  return (
    <View style={styles.wave}>
      {bars.map((height, place) => (
        <Animated.View
          key={height}
          style={[
            styles.bar,
            color,
            { height },
            !isStill && { ...swinging, animationDelay: place * -170 },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  wave: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    width: WIDTH,
    height: HEIGHT,
    overflow: 'hidden',
  },
  bar: { width: 4, borderRadius: 2 },
});
