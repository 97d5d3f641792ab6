import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { isBigScreen } from '@/core/storage/screenSize';

/** The first card flies in from the left, and again whenever another one takes its place. */
export function useFlyIn(isWanted: boolean, isFirst: boolean, totalSkills?: number) {
  const { width } = useWindowDimensions();
  const offset = useSharedValue(isWanted ? -1.5 * width : 0);
  const opacity = useSharedValue(1);

  const flyIn = useEffectEvent(() => {
    if (!isWanted || !isFirst) return;
    const flight = { duration: 500, easing: Easing.elastic(1) };
    offset.set(-500);
    offset.set(withTiming(0, flight));
    opacity.set(0);
    opacity.set(withTiming(1, flight));
  });
  useEffect(() => flyIn(), [isWanted, totalSkills]);

  return { offset, opacity };
}

/** The angle of a card that trembles while its percentage runs, from -1 to 1. */
export function useShake(isShaking: boolean) {
  const angle = useSharedValue(0);

  useEffect(() => {
    if (!isShaking) return;
    const shake = withSequence(
      withTiming(1, { duration: 50 }),
      withTiming(-1, { duration: 100 }),
      withTiming(0, { duration: 50 }),
    );
    angle.set(withRepeat(shake, -1));
    return () => {
      cancelAnimation(angle);
      angle.set(0);
    };
  }, [isShaking]);

  return angle;
}

const bounce = { duration: 500, easing: Easing.bounce };

type Celebration = {
  /** Turning it on starts the celebration, which then runs to its end. */
  isWanted: boolean;
  rowWidth: number;
  delay: number;
  /** The card's place in its list; in another place the card starts afresh. */
  place: string;
  onOver: () => void;
};

/** A mastered skill grows to the width of the screen, stays there, and shrinks again. */
export function useMastered({ isWanted, rowWidth, delay, place, onOver }: Celebration) {
  const { width } = useWindowDimensions();
  const [stage, setStage] = useState<'growing' | 'staying' | 'over'>('over');
  /** The place in which the bar counts as full. */
  const [fullAt, setFullAt] = useState<string>();
  const scale = useSharedValue(1);
  const opacity = useSharedValue(0);
  const canStart = isWanted && rowWidth > 0;

  const grow = useEffectEvent(() => {
    const contentWidth = rowWidth + (isBigScreen(width) ? 32 : 0);
    setFullAt(place);
    setStage('growing');
    opacity.set(withTiming(1, { duration: 100 }));
    scale.set(
      withTiming((width - 48) / contentWidth, bounce, (hasArrived) => {
        if (hasArrived) scheduleOnRN(setStage, 'staying');
      }),
    );
  });
  useEffect(() => {
    if (canStart) grow();
  }, [canStart]);

  const shrink = useEffectEvent(() => {
    opacity.set(withTiming(0, { duration: 400 }));
    scale.set(
      withTiming(1, bounce, (hasArrived) => {
        if (hasArrived) scheduleOnRN(setStage, 'over');
      }),
    );
  });
  // A timer, as the animations' own pauses are left out where the system asks for less motion.
  useEffect(() => {
    if (stage !== 'staying') return;
    const timer = setTimeout(() => shrink(), delay);
    return () => clearTimeout(timer);
  }, [stage, delay]);

  const end = useEffectEvent(() => fullAt !== undefined && onOver());
  useEffect(() => {
    if (stage === 'over') end();
  }, [stage]);

  const isFull = fullAt === place;
  return {
    isFull,
    isShown: isFull && stage !== 'over',
    scale,
    overlayStyle: useAnimatedStyle(() => ({ opacity: opacity.get() })),
  };
}
