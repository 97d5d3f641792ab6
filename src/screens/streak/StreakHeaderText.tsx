import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import type { StreakDotFillType } from '@/core/records/progress';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { Fading } from '@/ui/display/Fading';
import { FONT_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { STREAK_DOT_ANIMATION_DURATION } from './streakDays';

const STEP = STREAK_DOT_ANIMATION_DURATION;
const DIGIT_WIDTH = 42;

type StreakHeaderTextProps = {
  /** What today becomes. */
  mostRecentStreakType: StreakDotFillType;
  counts: { withoutToday: number; withToday: number };
  animateHeader: boolean;
};

/** Says what the conversation was for the streak: a warm-up, or one more day. */
export function StreakHeaderText(props: StreakHeaderTextProps) {
  const { mostRecentStreakType, counts, animateHeader } = props;
  const t = useText();
  const isBig = useIsBigScreen();
  if (mostRecentStreakType !== 'streak') {
    return (
      <Fading opacity={animateHeader ? 1 : 0} duration={2 * STEP}>
        <Text role="heading" category={isBig ? 'h1' : 'h3'} center>
          {t('screens.postChatStreak.', 'warmUp')}
        </Text>
      </Fading>
    );
  }
  const day = t('screens.postChatStreak.streakIncreaseText.', 'day');
  const streak = t('screens.postChatStreak.streakIncreaseText.', 'streak');
  return (
    <View role="heading" aria-label={`${day} ${counts.withToday} ${streak}`} style={styles.row}>
      <Text category="h4" shouldUseFeixen>
        {day}
      </Text>
      <RollingNumber {...counts} isRolled={animateHeader} />
      <Text category="h4" shouldUseFeixen>
        {streak}
      </Text>
    </View>
  );
}

type RollingNumberProps = { withoutToday: number; withToday: number; isRolled: boolean };

/** The former count flies up and away; the new one bounces into its place. */
function RollingNumber({ withoutToday, withToday, isRolled }: RollingNumberProps) {
  const leaving = useAnimatedStyle(() => {
    const move = { duration: STEP, easing: Easing.linear };
    return {
      opacity: withTiming(isRolled ? 0 : 1, move),
      transform: [
        { translateY: withTiming(isRolled ? -80 : 0, move) },
        { scale: withTiming(isRolled ? 0.5 : 1, move) },
      ],
    };
  });
  const coming = useAnimatedStyle(() => {
    const move = { duration: 2 * STEP, easing: Easing.bounce };
    return {
      opacity: withTiming(isRolled ? 1 : 0, move),
      transform: [
        { translateY: withTiming(isRolled ? 0 : 80, move) },
        { scale: withTiming(isRolled ? 1 : 0, move) },
      ],
    };
  });
  const number = (count: number) => (
    <Text size={3 * FONT_SIZE.xxl} shouldUseFeixen center>
      {count}
    </Text>
  );
  return (
    // Digits differ in width; the widest ones fit.
    <View style={{ minWidth: DIGIT_WIDTH * String(withToday).length }}>
      <Animated.View style={coming}>{number(withToday)}</Animated.View>
      <Animated.View style={[styles.former, leaving]}>{number(withoutToday)}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: SPACER_SIZE.smd,
  },
  former: { position: 'absolute', right: 0, left: 0 },
});
