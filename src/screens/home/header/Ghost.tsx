import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { Ellipse, Path, Svg } from 'react-native-svg';
import { useTheme } from '@/ui/theme/ThemeContext';

/** Floats where there is nothing to see yet. */
export function Ghost() {
  const theme = useTheme();
  const isStill = useReducedMotion();
  return (
    <Animated.View aria-hidden style={!isStill && styles.floating}>
      <Svg width={150} height={150} viewBox="0 0 150 150">
        <Path
          fill={theme['background-basic-color-0']}
          stroke={theme['border-shape-color']}
          strokeWidth={3}
          d="M75 18C48 18 34 40 34 66V122C34 130 42 131 47 125C52 119 58 119 62 125C67 132 83 132 88 125C92 119 98 119 103 125C108 131 116 130 116 122V66C116 40 102 18 75 18z"
        />
        <Ellipse cx={61} cy={64} rx={6} ry={8} fill={theme['color-primary-default']} />
        <Ellipse cx={89} cy={64} rx={6} ry={8} fill={theme['color-primary-default']} />
        <Path
          d="M67 82Q75 90 83 82"
          fill="none"
          stroke={theme['color-primary-default']}
          strokeWidth={4}
          strokeLinecap="round"
        />
      </Svg>
    </Animated.View>
  );
}

const styles = css.create({
  floating: {
    animationName: {
      from: { transform: [{ translateY: 6 }] },
      to: { transform: [{ translateY: -6 }] },
    },
    animationDuration: 1400,
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  },
});
