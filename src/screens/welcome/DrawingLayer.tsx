import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
import { Svg } from 'react-native-svg';

const entrances = {
  rise: { from: { opacity: 0, transform: [{ translateY: 12 }] } },
  pop: {
    '0%': { opacity: 0, transform: [{ scale: 0 }] },
    '65%': { opacity: 1, transform: [{ scale: 1.1 }] },
    '100%': { opacity: 1, transform: [{ scale: 1 }] },
  },
  grow: { from: { transform: [{ scaleX: 0 }] } },
} satisfies Record<string, CSSAnimationKeyframes>;

type DrawingLayerProps = {
  viewBox: string;
  entrance?: keyof typeof entrances;
  /** Milliseconds until it comes in. */
  delay?: number;
  /** The point from which it pops or grows, such as "20% 50%". */
  origin?: string;
  children: ReactNode;
};

/** A piece of a drawing that comes in once. The layers of a drawing lie on each other. */
export function DrawingLayer(props: DrawingLayerProps) {
  const { viewBox, entrance, delay = 0, origin = '50% 50%', children } = props;
  const isStill = useReducedMotion();
  return (
    <Animated.View
      style={[
        StyleSheet.absoluteFill,
        entrance &&
          !isStill && {
            transformOrigin: origin,
            animationName: entrances[entrance],
            animationDuration: entrance === 'grow' ? 900 : 450,
            animationDelay: delay,
            animationFillMode: 'backwards',
            animationTimingFunction: 'ease-out',
          },
      ]}
    >
      <Svg viewBox={viewBox} width="100%" height="100%">
        {children}
      </Svg>
    </Animated.View>
  );
}
