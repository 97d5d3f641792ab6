import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { palette } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/ThemeContext';

const { coral, honey } = palette;

/** From the outside to the core, on a surface of 100 by 140. */
const outlines = [
  'M50 2c4 28 42 46 42 88 0 30-19 48-42 48S8 120 8 90c0-17 9-27 15-41 4 9 8 13 14 13-2-20 3-42 13-60z',
  'M53 50c3 18 22 29 22 52 0 21-11 32-25 32s-26-10-26-30c0-12 7-18 11-28 3 6 6 9 10 9 0-13 3-25 8-35z',
  'M50 90c3 9 13 15 13 27 0 10-6 15-13 15s-13-5-13-15c0-12 10-18 13-27z',
] as const;

type FlameProps = {
  /** A small flame lacks the bright core; a cold one is only its shadow. */
  kind: 'big' | 'small' | 'cold';
  width: number;
  height: number;
  isBurning?: boolean;
};

/** The drawing of a flame, fitted into its box. */
export function Flame({ kind, width, height, isBurning }: FlameProps) {
  const theme = useTheme();
  const isStill = useReducedMotion() || !isBurning;
  const fills = {
    big: [coral[500], honey[400], honey[100]],
    small: [coral[400], honey[300]],
    cold: [theme['text-basic-color']],
  }[kind];
  return (
    <View aria-hidden style={{ width, height }}>
      {fills.map((fill, layer) => (
        <Animated.View
          key={fill}
          style={[
            StyleSheet.absoluteFill,
            !isStill && { ...flickering, animationDuration: 900 - 170 * layer },
          ]}
        >
          <Svg viewBox="0 0 100 140" width="100%" height="100%">
            <Path d={outlines[layer]} fill={fill} />
          </Svg>
        </Animated.View>
      ))}
    </View>
  );
}

const flicker: CSSAnimationKeyframes = {
  '0%': { transform: [{ scaleX: 1 }, { scaleY: 1 }, { skewX: '0deg' }] },
  '25%': { transform: [{ scaleX: 0.98 }, { scaleY: 1.05 }, { skewX: '3deg' }] },
  '50%': { transform: [{ scaleX: 1.02 }, { scaleY: 0.97 }, { skewX: '0deg' }] },
  '75%': { transform: [{ scaleX: 0.99 }, { scaleY: 1.04 }, { skewX: '-3deg' }] },
  '100%': { transform: [{ scaleX: 1 }, { scaleY: 1 }, { skewX: '0deg' }] },
};

const flickering = {
  transformOrigin: 'bottom',
  animationName: flicker,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;
