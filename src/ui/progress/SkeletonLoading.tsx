import { LinearGradient } from 'expo-linear-gradient';
import {
  Dimensions,
  type DimensionValue,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';

export const hardCodedColors = { light: '#E4E9F2', dark: '#4A4A4A' };

const defaultWidth = Dimensions.get('window').width - 20;

type SkeletonLoadingProps = {
  height?: DimensionValue;
  width?: DimensionValue;
  borderRadius?: number;
  /** Picks the colour where the caller has none of its own. */
  themeUsed?: 'light' | 'dark';
  /** The base colour, "#" and six hexadecimal digits. */
  backgroundGradient?: string;
  style?: StyleProp<ViewStyle>;
};

/** Holds the place of something that is still loading, with a light band sweeping across. */
export function SkeletonLoading({
  height = 150,
  width = defaultWidth,
  borderRadius = 10,
  themeUsed = 'light',
  backgroundGradient = hardCodedColors[themeUsed],
  style,
}: SkeletonLoadingProps) {
  const isStill = useReducedMotion();
  const band = lightenColor(backgroundGradient);
  return (
    <View
      aria-hidden
      style={[
        { backgroundColor: backgroundGradient, height, width, borderRadius, overflow: 'hidden' },
        style,
      ]}
    >
      {!isStill && (
        <Animated.View style={styles.sweep}>
          <LinearGradient
            colors={[backgroundGradient, band, backgroundGradient]}
            start={{ x: 0, y: 0.5 }}
            end={{ x: 1, y: 0.5 }}
            style={{ flex: 1 }}
          />
        </Animated.View>
      )}
    </View>
  );
}

// Keyframes keep running while the script is busy, which is just when skeletons show.
const styles = css.create({
  sweep: {
    width: '100%',
    height: '100%',
    animationName: {
      from: { transform: [{ translateX: '-100%' }] },
      to: { transform: [{ translateX: '100%' }] },
    },
    animationDuration: 1000,
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  },
});

/** The colour a fifth of the way lighter in each of its parts. */
export function lightenColor(color: string): string {
  const parts = [1, 3, 5].map((start) => {
    const part = Number.parseInt(color.slice(start, start + 2), 16);
    return Math.min(part + 51, 255)
      .toString(16)
      .padStart(2, '0');
  });
  return `#${parts.join('')}`;
}
