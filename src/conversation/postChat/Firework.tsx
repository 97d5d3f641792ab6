import { use } from 'react';
import { View } from 'react-native';
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';
import { ThemeContext } from '@/ui/theme/ThemeContext';

export const FIREWORK_DURATION = 1000;

const ring = (count: number, reach: number, look: { width: number; height: number }) =>
  Array.from({ length: count }, (_, spark) => ({
    id: `${reach}/${spark}`,
    degrees: (spark * 360) / count,
    reach,
    look,
  }));

/** The outer sparks leave a trail, the inner ones are round. */
const sparks = [
  ...ring(15, 0.48, { width: 4, height: 18 }),
  ...ring(10, 0.28, { width: 8, height: 8 }),
];

/** One splash of light. */
export function Firework({ size }: { size: number }) {
  const backgroundColor = use(ThemeContext).theme === 'dark' ? 'white' : 'black';
  return (
    <View style={{ width: size, height: size }}>
      {sparks.map(({ id, degrees, reach, look }) => (
        <Animated.View
          key={id}
          style={{
            ...look,
            backgroundColor,
            position: 'absolute',
            top: size / 2,
            left: size / 2,
            borderRadius: 4,
            animationName: fly(degrees, reach * size),
            animationDuration: FIREWORK_DURATION,
            animationFillMode: 'both',
            animationTimingFunction: 'ease-out',
          }}
        />
      ))}
    </View>
  );
}

/** Outwards, then out of sight. */
function fly(degrees: number, reach: number): CSSAnimationKeyframes {
  const at = (distance: number, scale: number) => ({
    transform: [{ rotate: `${degrees}deg` }, { translateY: -distance }, { scale }],
  });
  return {
    from: { ...at(0, 0.2), opacity: 0 },
    '20%': { ...at(0.5 * reach, 1), opacity: 1 },
    '65%': { ...at(0.9 * reach, 1), opacity: 1 },
    to: { ...at(reach, 0.2), opacity: 0 },
  };
}
