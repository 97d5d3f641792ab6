import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import type { StreakDotFillType } from '@/core/records/progress';
import { useIsMount } from '@/core/utils/useIsMount';
import { useText } from '@/i18n/useText';
import { SoundEnums, soundManager } from '@/speech/sounds/soundManager';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { STREAK_DOT_ANIMATION_DURATION, type Weekday } from './streakDays';

/**
 * The part of a dot that stays pale; the rest shows as a ring or, on a streak day, as a full disc. A
 * little more than all of it hides the edge.
 */
const emptyScales: Record<StreakDotFillType, number> = {
  empty: 1.05,
  saved: 0.8,
  warmup: 0.4,
  streak: 0,
};

/** How wide a dot is and how high a row. */
export const dotSize = (showSmall?: boolean) => SPACER_SIZE.xl * (showSmall ? 0.8 : 1);

type StreakDotProps = {
  /** A change moves the dot from one look to the other; a new streak day can be heard as well. */
  filled: StreakDotFillType;
  fillColor?: string;
  emptyColor?: string;
  checkColor?: string;
  showSmall?: boolean;
  noAnimation?: boolean;
  /** Names the day below the dot. */
  showWeekday?: Weekday;
};

/** One day of the streak. */
export function StreakDot(props: StreakDotProps) {
  const { filled, showSmall, noAnimation, showWeekday } = props;
  const t = useText();
  const theme = useTheme();
  const isMount = useIsMount();
  const emptyScale = useSharedValue(emptyScales[filled]);
  const checkScale = useSharedValue(filled === 'streak' ? 1 : 0);
  const dotScale = useSharedValue(1);
  const emptyStyle = useAnimatedStyle(() => ({ transform: [{ scale: emptyScale.get() }] }));
  const checkStyle = useAnimatedStyle(() => ({ transform: [{ scale: checkScale.get() }] }));
  const dotStyle = useAnimatedStyle(() => ({ transform: [{ scale: dotScale.get() }] }));

  useEffect(() => {
    if (isMount) return;
    const step = { duration: noAnimation ? 0 : STREAK_DOT_ANIMATION_DURATION };
    emptyScale.set(withTiming(emptyScales[filled], step));
    if (filled !== 'streak' || noAnimation) {
      checkScale.set(filled === 'streak' ? 1 : 0);
      return;
    }
    const bounce = { ...step, easing: Easing.bounce };
    checkScale.set(withDelay(step.duration, withTiming(1, step)));
    dotScale.set(
      withDelay(2 * step.duration, withSequence(withTiming(1.5, bounce), withTiming(1, bounce))),
    );
    const playSound = () => soundManager.playSoundByName(SoundEnums.STREAK_INCREMENT, 0.5);
    const timer = setTimeout(playSound, 2 * step.duration);
    return () => clearTimeout(timer);
  }, [filled]);

  const size = dotSize(showSmall);
  const disc = { width: size, height: size, borderRadius: size };
  const emptyColor = props.emptyColor ?? theme['color-primary-100'];
  return (
    <Animated.View style={[styles.dot, { width: size }, dotStyle]}>
      <View style={[disc, { backgroundColor: props.fillColor ?? theme['color-primary-500'] }]}>
        <Animated.View style={[disc, { backgroundColor: emptyColor }, emptyStyle]} />
        <Animated.View style={[disc, styles.check, checkStyle]}>
          <Icon
            name="check"
            pack={iconPackEnum.materialCommunity}
            color={props.checkColor ?? theme['text-alternate-color']}
          />
        </Animated.View>
      </View>
      {showWeekday && (
        <Text
          weight="bold"
          center
          style={styles.weekday}
          aria-label={t('helpers.weekdays.', showWeekday)}
        >
          {t('helpers.shortWeekdays.', showWeekday)}
        </Text>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  dot: { zIndex: 10, alignItems: 'center' },
  check: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  // Wide letters reach beyond the dot without moving it.
  weekday: { width: SPACER_SIZE.xxl, marginTop: SPACER_SIZE.xs },
});
