import { useEffect, useState } from 'react';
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

const FIREWORKS = 4;
const SMALL_SCALE = 0.33;

type AnimatedTrophyProps = {
  /** How many newer trophies there are. */
  age: number;
  sizeLarge: number;
};

/** Comes in with a cheer and fireworks, and makes way for the next one. */
export function AnimatedTrophy({ age, sizeLarge }: AnimatedTrophyProps) {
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

  useEffect(() => {
    const wholeShow = { type: 'ms', startPosition: 0, endPosition: 4500 } as const;
    soundManager.playSoundByName(
      SoundEnums.SKILL_PROGRESS_FIREWORKS_CROWD_CHEER,
      0.5,
      wholeShow,
      1000,
    );
  }, []);

  const trophyStyle = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: offset.get() }, { scale: scale.get() }],
  }));
  return (
    <View style={styles.layer}>
      {age === 0 && <Fireworks trophySize={sizeLarge} />}
      <Animated.View style={trophyStyle}>
        <Icon name="trophy-outline" pack={iconPackEnum.materialCommunity} size={sizeLarge} />
      </Animated.View>
    </View>
  );
}

/** A few fireworks, one after the other. */
function Fireworks({ trophySize }: { trophySize: number }) {
  const { width } = useWindowDimensions();
  const isStill = useReducedMotion();
  const places = getFireworkConfig(width, trophySize);
  const [order] = useState(() => getRandomFireworks(FIREWORKS, places.length));
  const [begun, setBegun] = useState(0);

  useEffect(() => {
    if (begun > FIREWORKS) return;
    const timer = setTimeout(() => setBegun(begun + 1), FIREWORK_DURATION);
    return () => clearTimeout(timer);
  }, [begun]);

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
