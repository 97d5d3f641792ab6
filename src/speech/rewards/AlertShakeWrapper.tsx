import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { isMobile } from '@/core/platform/device/device';
import { SoundEnums, soundManager } from '../sounds/soundManager';

type AlertShakeWrapperProps = {
  /** Each time that this becomes true, the content shakes once. */
  animateCondition: boolean;
  soundOn?: boolean;
  /** Also called when the shaking is cut short. */
  onAnimationEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Shakes its content sideways: the answer was wrong. */
export function AlertShakeWrapper(props: AlertShakeWrapperProps) {
  const { animateCondition, soundOn = true, style, children } = props;
  const [offset] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  const onEnd = useEffectEvent(() => props.onAnimationEnd?.());

  const startShake = useEffectEvent(() => {
    const move = (toValue: number, duration: number) =>
      Animated.timing(offset, {
        toValue: isStill ? 0 : toValue,
        duration,
        useNativeDriver: isMobile,
      });
    const shake = Animated.sequence([move(-30, 50), move(60, 100), move(0, 50)]);
    if (soundOn) soundManager.playSoundByName(SoundEnums.MESSAGE_INCORRECT);
    shake.start(() => {
      offset.setValue(0);
      onEnd();
    });
    return () => shake.stop();
  });
  useEffect(() => {
    if (animateCondition) return startShake();
  }, [animateCondition]);

  return (
    <Animated.View style={[style, { transform: [{ translateX: offset }] }]}>
      {children}
    </Animated.View>
  );
}
