import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { isBigScreen } from '@/core/storage/screenSize';
import { SoundEnums, soundManager } from '@/speech/sounds/soundManager';
import { Icon } from '@/ui/base/Icon';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { FIREWORK_DURATION, Firework } from './Firework';
import { getFireworkConfig, getRandomFireworks } from './fireworks';

const MOST_TROPHIES = 5;
const SMALL_SCALE = 0.33;

type AnimatedTrophyProps = {
  /** How many have been awarded so far. */
  trophiesCount: number;
  /** Which of them this is, counted from 0. */
  trophyIndex: number;
  sizeLarge: number;
  /** How many fireworks go off, a second each; a begun one counts. */
  fireworkLoops?: number;
};

/** The newest few trophies, all at one spot of their parent's lower edge. */
export function Trophies(props: Pick<AnimatedTrophyProps, 'trophiesCount' | 'sizeLarge'>) {
  return [...Array(props.trophiesCount).keys()]
    .slice(-MOST_TROPHIES)
    .map((place) => (
      <AnimatedTrophy key={place} {...props} trophyIndex={place} fireworkLoops={3.5} />
    ));
}

/** Comes in with a cheer and fireworks, and makes way for the next one. */
export function AnimatedTrophy(props: AnimatedTrophyProps) {
  const { trophiesCount, trophyIndex, sizeLarge, fireworkLoops = 5 } = props;
  const age = trophiesCount - 1 - trophyIndex;
  const { width } = useWindowDimensions();
  const offset = useSharedValue(1.5 * width);
  const opacity = useSharedValue(0);
  const scale = useSharedValue(SMALL_SCALE);

  useEffect(() => {
    const gap = isBigScreen(width) ? SPACER_SIZE.xl : SPACER_SIZE.lg;
    const besideNewest = sizeLarge / 2 + gap;
    const distance = age && besideNewest + (age - 1) * (SMALL_SCALE * sizeLarge + gap);
    const move = { duration: 500 };
    offset.set(withTiming(-distance, move));
    opacity.set(withTiming(1 - 0.25 * age, move));
    scale.set(withTiming(age === 0 ? 1 : SMALL_SCALE, move));
  }, [age, sizeLarge, width]);

  const cheer = useEffectEvent(() => {
    const endPosition = (fireworkLoops + 1) * FIREWORK_DURATION;
    const wholeShow = { type: 'ms', startPosition: 0, endPosition } as const;
    soundManager.playSoundByName(
      SoundEnums.SKILL_PROGRESS_FIREWORKS_CROWD_CHEER,
      0.5,
      wholeShow,
      1000,
    );
  });
  useEffect(() => {
    if (age === 0) cheer();
  }, [age]);

  const trophyStyle = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: offset.get() }, { scale: scale.get() }],
  }));
  return (
    <View style={styles.layer}>
      {age === 0 && <Fireworks count={Math.ceil(fireworkLoops)} trophySize={sizeLarge} />}
      <Animated.View style={trophyStyle}>
        <Icon name="trophy-outline" pack={iconPackEnum.materialCommunity} size={sizeLarge} />
      </Animated.View>
    </View>
  );
}

/** A few fireworks, one after the other. */
function Fireworks({ count, trophySize }: { count: number; trophySize: number }) {
  const { width } = useWindowDimensions();
  const isStill = useReducedMotion();
  const places = getFireworkConfig(width, trophySize);
  const [order] = useState(() => getRandomFireworks(count, places.length));
  const [begun, setBegun] = useState(0);

  useEffect(() => {
    if (begun > count) return;
    const showFireworks = () => setBegun(begun + 1);
    const timer = setTimeout(showFireworks, FIREWORK_DURATION);
    return () => clearTimeout(timer);
  }, [begun, count]);

  const place = places[order[begun - 1] ?? -1];
  if (!place || isStill) return null;
  return (
    <View key={begun} style={[styles.firework, place.style]}>
      <Firework size={place.size} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  firework: { position: 'absolute' },
});
