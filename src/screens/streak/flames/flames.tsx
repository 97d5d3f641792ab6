import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { themeAtom } from '@/core/state/appAtoms';
import { useGlide } from '@/ui/progress/useGlide';
import { STREAK_DOT_ANIMATION_DURATION } from '../streakDays';
import { Flame } from './Flame';
import { useFlameSizes } from './flameSizes';

/** How visible a flame is that has gone out. */
export const COLD_OPACITY = 0.1;

/** Each flame fades to a new value of this. */
type FlameProps = { targetOpacity?: number };

function useFade(targetOpacity: number, options?: { from?: number; onEnd?: () => void }) {
  const duration = 2 * STREAK_DOT_ANIMATION_DURATION;
  const opacity = useGlide(targetOpacity, { ...options, duration });
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}

type SmallFlameColorProps = FlameProps & {
  /** Lays it over its container, on the lower edge. */
  absolutePosition?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The sign of a warm-up. */
export function SmallFlameColor(props: SmallFlameColorProps) {
  const { targetOpacity = 0, absolutePosition, style } = props;
  const { small } = useFlameSizes();
  const fade = useFade(targetOpacity);
  return (
    <Animated.View style={[absolutePosition && styles.laidOver, style, fade]}>
      <Flame kind="small" {...small} />
    </Animated.View>
  );
}

/** The place of a flame, where there is none. */
export function SmallFlameBlack({ targetOpacity = 0 }: FlameProps) {
  const { small } = useFlameSizes();
  const fade = useFade(targetOpacity, { from: targetOpacity || COLD_OPACITY });
  return (
    <Animated.View style={fade}>
      <Flame kind="cold" {...small} />
    </Animated.View>
  );
}

type BigFlameProps = FlameProps & {
  /** The small flame stands in front of it, and it keeps still, until its opacity changes. */
  withSmallFlame?: boolean;
  alwaysKeepSmallFlame?: boolean;
};

/** The sign of a streak day. */
export function BigFlameColorLottie(props: BigFlameProps) {
  const { targetOpacity = 0, withSmallFlame = false, alwaysKeepSmallFlame } = props;
  const { big, small } = useFlameSizes();
  const [firstTarget] = useState(targetOpacity);
  const [hasSmallFlame, setHasSmallFlame] = useState(withSmallFlame);
  if (hasSmallFlame && !alwaysKeepSmallFlame && targetOpacity !== firstTarget) {
    setHasSmallFlame(false);
  }
  // Faint orange on a dark ground is brown.
  const isShadow = useAtomValue(themeAtom) === 'dark' && hasSmallFlame && targetOpacity < 1;
  const [isLit, setLit] = useState(false);
  const fade = useFade(targetOpacity, { onEnd: () => targetOpacity === 1 && setLit(true) });

  return (
    <View style={big}>
      <Animated.View style={fade}>
        <Flame kind={isShadow ? 'cold' : 'big'} {...big} isBurning={isLit || !hasSmallFlame} />
      </Animated.View>
      {withSmallFlame && (
        <SmallFlameColor
          absolutePosition
          targetOpacity={hasSmallFlame ? 1 : 0}
          style={{ left: (big.width - small.width) / 2 }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ laidOver: { position: 'absolute', bottom: 0 } });
