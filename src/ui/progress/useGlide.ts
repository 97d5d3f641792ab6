import { useEffect, useEffectEvent, useRef } from 'react';
import {
  Easing,
  type SharedValue,
  useSharedValue,
  type WithTimingConfig,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

type Glide = Pick<WithTimingConfig, 'duration' | 'easing'> & {
  /** Where the value starts, if not at its first target. */
  from?: number;
  /** It has arrived. A movement that is cut off reports nothing. */
  onEnd?: () => void;
};

/** A value that moves to each new target. */
export function useGlide(target: number, glide: Glide): SharedValue<number> {
  const { from = target, duration, easing = Easing.inOut(Easing.quad), onEnd } = glide;
  const value = useSharedValue(from);
  const lastTarget = useRef(from);
  const reportEnd = useEffectEvent(() => onEnd?.());

  const move = useEffectEvent(() => {
    const end = () => reportEnd();
    value.set(withTiming(target, { duration, easing }, (isDone) => isDone && scheduleOnRN(end)));
  });
  useEffect(() => {
    if (target !== lastTarget.current) move();
    lastTarget.current = target;
  }, [target]);

  return value;
}
