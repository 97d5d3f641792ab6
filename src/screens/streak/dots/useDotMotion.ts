import { useEffect, useEffectEvent, useRef } from 'react';
import {
  Easing,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { StreakDotFillType } from '@/core/records/progress';
import { SoundEnums, soundManager } from '@/speech/sounds/soundManager';
import { STREAK_DOT_ANIMATION_DURATION } from '../streakDays';

/** The part of a dot that stays pale; the rest shows as a ring or, on a streak day, as a full disc. */
const emptyScales: Record<StreakDotFillType, number> = {
  empty: 1,
  saved: 0.8,
  warmup: 0.4,
  streak: 0,
};

const SOUND_FADE = 400;

export type DotMotion = {
  /** Milliseconds of each step. */
  dotFillDuration?: number;
  /** Milliseconds before the first step. */
  animationStartDelay?: number;
  /** A change jumps to its end, in silence. */
  noAnimation?: boolean;
  noSound?: boolean;
  onAnimationEnd?: () => void;
};

/** The scales of a dot's layers: its ring moves, and on a streak day the mark grows and it swells. */
export function useDotMotion(filled: StreakDotFillType, motion: DotMotion) {
  const { dotFillDuration, animationStartDelay = 0, noAnimation, noSound, onAnimationEnd } = motion;
  const isStreak = filled === 'streak';
  const emptyScale = useSharedValue(emptyScales[filled]);
  const checkScale = useSharedValue(isStreak ? 1 : 0);
  const bounceScale = useSharedValue(1);
  const shown = useRef(filled);
  const reportEnd = useEffectEvent(() => onAnimationEnd?.());

  const jump = useEffectEvent(() => {
    emptyScale.set(emptyScales[filled]);
    checkScale.set(isStreak ? 1 : 0);
    bounceScale.set(1);
    reportEnd();
  });

  const change = useEffectEvent(() => {
    if (noAnimation) return jump();
    const duration = dotFillDuration || STREAK_DOT_ANIMATION_DURATION;
    const end = () => reportEnd();
    const startOf = (step: number) => animationStartDelay + step * duration;
    const ring = withTiming(emptyScales[filled], { duration }, (isDone) => {
      if (isDone && !isStreak) scheduleOnRN(end);
    });
    emptyScale.set(withDelay(startOf(0), ring));
    checkScale.set(isStreak ? withDelay(startOf(1), withTiming(1, { duration })) : 0);
    if (!isStreak) return bounceScale.set(1);

    const bounce = { duration, easing: Easing.bounce };
    const shrink = withTiming(1, bounce, (isDone) => isDone && scheduleOnRN(end));
    bounceScale.set(withDelay(startOf(2), withSequence(withTiming(1.5, bounce), shrink)));
    if (noSound) return;
    const timer = setTimeout(playStreakSound, 2 * duration);
    return () => clearTimeout(timer);
  });

  useEffect(() => {
    if (filled === shown.current) return;
    shown.current = filled;
    return change();
  }, [filled]);

  return { emptyScale, checkScale, bounceScale };
}

const playStreakSound = () =>
  soundManager.playSoundByName(SoundEnums.STREAK_INCREMENT, 0.5, undefined, SOUND_FADE);
