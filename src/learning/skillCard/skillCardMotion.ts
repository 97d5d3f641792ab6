import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { isBigScreen } from '@/core/storage/screenSize';

/** The first card flies in from the left, and again whenever another one takes its place. */
export function useFlyIn(isWanted: boolean, isFirst: boolean, totalSkills?: number) {
  const { width } = useWindowDimensions();
  const offset = useSharedValue(isWanted ? -1.5 * width : 0);
  const opacity = useSharedValue(1);

  useEffect(() => {
    if (!isWanted || !isFirst) return;
    const flight = { duration: 500, easing: Easing.elastic(1) };
    offset.set(-500);
    offset.set(withTiming(0, flight));
    opacity.set(0);
    opacity.set(withTiming(1, flight));
  }, [isWanted, totalSkills]);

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

const GROWTH = 500;

type Celebration = {
  /** Turning it on starts the celebration. */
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
  /** The place in which the bar counts as full, and whether the overlay shows. */
  const [celebrated, setCelebrated] = useState<{ place: string; isShown: boolean }>();
  const scale = useSharedValue(1);
  const opacity = useSharedValue(0);
  const canStart = isWanted && rowWidth > 0;

  const start = useEffectEvent(() => {
    const contentWidth = rowWidth + (isBigScreen(width) ? 32 : 0);
    const bounce = { duration: GROWTH, easing: Easing.bounce };
    scale.set(
      withSequence(
        withTiming((width - 48) / contentWidth, bounce),
        withDelay(delay, withTiming(1, bounce)),
      ),
    );
    opacity.set(
      withSequence(
        withTiming(1, { duration: 100 }),
        withDelay(GROWTH - 100 + delay, withTiming(0, { duration: 400 })),
      ),
    );
    setCelebrated({ place, isShown: true });
  });
  const end = useEffectEvent(() => {
    setCelebrated((current) => current && { ...current, isShown: false });
    onOver();
  });
  useEffect(() => {
    if (!canStart) return;
    start();
    const timer = setTimeout(end, GROWTH + delay + GROWTH);
    return () => clearTimeout(timer);
  }, [canStart]);

  const isFull = celebrated?.place === place;
  return {
    isFull,
    isShown: isFull && celebrated.isShown,
    scale,
    overlayStyle: useAnimatedStyle(() => ({ opacity: opacity.get() })),
  };
}
