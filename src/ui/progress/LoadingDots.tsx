import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
import { useTheme } from '../theme/ThemeContext';

const bounce: CSSAnimationKeyframes = {
  '0%': { transform: [{ translateY: 0 }], opacity: 0.4 },
  '30%': { transform: [{ translateY: -5 }], opacity: 1 },
  '60%': { transform: [{ translateY: 0 }], opacity: 0.4 },
};

/** Three dots that hop one after the other while somebody is typing. */
export function LoadingDots({ size = 8, color }: { size?: number; color?: string }) {
  const theme = useTheme();
  const isStill = useReducedMotion();
  const dot = {
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: color ?? theme['color-primary-default'],
    // All that contrast themes leave of the dot.
    borderWidth: size / 2,
    borderColor: 'transparent',
  };
  return (
    <View style={[styles.row, { gap: size / 2 }]}>
      {[0, 150, 300].map((delay) => (
        <Animated.View
          key={delay}
          style={[dot, !isStill && { ...hopping, animationDelay: delay }]}
        />
      ))}
    </View>
  );
}

const hopping = {
  animationName: bounce,
  animationDuration: 1100,
  animationIterationCount: 'infinite',
} as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
});
