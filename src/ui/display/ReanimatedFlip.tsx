import { type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

/** Milliseconds that a turn takes. */
export const FLIP_VIEW_ANIMATION_DURATION = 500;

/** About which axis it turns: the upright one or the level one. */
export enum RotateAxis {
  X = 'X',
  Y = 'Y',
}

export enum FlipSide {
  FRONT = 0,
  BACK = 1,
}

type ReanimatedFlipProps = {
  /** 1 shows the front, 0 the back. */
  side: 0 | 1;
  front: ReactNode;
  back: ReactNode;
  rotate?: `${RotateAxis}`;
  perspective?: number;
  style?: StyleProp<ViewStyle>;
};

/** Two faces that turn by half a turn to show one or the other. */
export function ReanimatedFlip({
  side,
  front,
  back,
  rotate = 'Y',
  perspective = 1200,
  style,
}: ReanimatedFlipProps) {
  const turn = useSharedValue<number>(side);

  useEffect(() => {
    const easing = Easing.inOut(Easing.ease);
    turn.set(withTiming(side, { duration: FLIP_VIEW_ANIMATION_DURATION, easing }));
  }, [side, turn]);

  const view = { turn, rotate, perspective };
  return (
    <Animated.View style={[style, styles.centered]}>
      <Face {...view} isHidden={side === 0}>
        {front}
      </Face>
      <Face {...view} isHidden={side === 1} isBack>
        {back}
      </Face>
    </Animated.View>
  );
}

type FaceProps = {
  turn: SharedValue<number>;
  rotate: `${RotateAxis}`;
  perspective: number;
  isHidden: boolean;
  isBack?: boolean;
  children: ReactNode;
};

function Face({ turn, rotate, perspective, isHidden, isBack = false, children }: FaceProps) {
  const turned = useAnimatedStyle(() => {
    const angle = `${180 + 180 * turn.get() + (isBack ? 180 : 0)}deg`;
    return {
      opacity: isBack ? 1 - turn.get() : turn.get(),
      transform: [{ perspective }, rotate === 'Y' ? { rotateY: angle } : { rotateX: angle }],
    };
  });
  // A face that is turned away takes no touches, no focus and is not read out.
  const hidden = { inert: isHidden, pointerEvents: isHidden ? 'none' : 'auto' } as const;
  return (
    <Animated.View
      {...hidden}
      aria-hidden={isHidden}
      importantForAccessibility={isHidden ? 'no-hide-descendants' : 'auto'}
      style={[StyleSheet.absoluteFill, styles.centered, turned]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  centered: { alignItems: 'center', justifyContent: 'center' },
});
