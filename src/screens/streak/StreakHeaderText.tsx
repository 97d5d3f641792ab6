import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle } from 'react-native-reanimated';
import type { StreakDotFillType } from '@/core/records/progress';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { useGlide } from '@/ui/progress/useGlide';
import { FONT_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { getHeadlineCells } from './headlineCells';
import { STREAK_DOT_ANIMATION_DURATION } from './streakDays';

const STEP = STREAK_DOT_ANIMATION_DURATION;
const NUMBER_SIZE = 3 * FONT_SIZE.xxl;
/** What a letter of the labels takes, about. */
const LETTER_WIDTH = 14;
/** How far the numbers travel. */
const ROLL = 80;
/** They hang from the top of the labels' line, and are raised to stand level with them. */
const RAISE = 20;

type Entrance = { animateHeader: boolean; onAnimationEnd?: () => void };

type DayCountProps = Entrance & {
  /** The length of the streak without today. */
  count: number;
};

type StreakHeaderTextProps = DayCountProps & {
  /** What today is. */
  mostRecentStreakType: StreakDotFillType;
};

/** Says what the conversation was for the streak: a warm-up, or one more day. */
export function StreakHeaderText({ mostRecentStreakType, ...props }: StreakHeaderTextProps) {
  return (
    <View style={styles.headline}>
      {mostRecentStreakType === 'streak' ? <DayCount {...props} /> : <WarmUp {...props} />}
    </View>
  );
}

function WarmUp({ animateHeader, onAnimationEnd }: Entrance) {
  const t = useText();
  const isBig = useIsBigScreen();
  const opacity = useGlide(animateHeader ? 1 : 0, { duration: 2 * STEP, onEnd: onAnimationEnd });
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View aria-hidden={!animateHeader} style={fade}>
      <Text role="heading" category={isBig ? 'h1' : 'h3'} center>
        {t('screens.postChatStreak.', 'warmUp')}
      </Text>
    </Animated.View>
  );
}

function DayCount(props: DayCountProps) {
  const t = useText();
  const { width } = useWindowDimensions();
  const day = t('screens.postChatStreak.streakIncreaseText.', 'day');
  const streak = t('screens.postChatStreak.streakIncreaseText.', 'streak');
  const labelWidth = Math.max(day.length, streak.length) * LETTER_WIDTH;
  const cells = getHeadlineCells(props.count + 1, width - 2 * SPACER_SIZE.md, labelWidth);
  const category = labelWidth > cells.label ? 'h6' : 'h4';
  const paddingLeft = FONT_SIZE.sm * Math.max(day.length - streak.length, 0);
  return (
    <View
      role="heading"
      aria-label={`${day} ${props.count + 1} ${streak}`}
      style={[styles.row, { paddingLeft }]}
    >
      <Text category={category} shouldUseFeixen style={{ width: cells.label, textAlign: 'right' }}>
        {day}
      </Text>
      <View style={{ width: cells.number, alignSelf: 'stretch' }}>
        <RollingNumber {...props} />
      </View>
      <Text category={category} shouldUseFeixen style={{ width: cells.label }}>
        {streak}
      </Text>
    </View>
  );
}

/** The former count flies up and away; the new one bounces into its place, which takes longer. */
function RollingNumber({ count, animateHeader, onAnimationEnd }: DayCountProps) {
  const target = animateHeader ? 1 : 0;
  const left = useGlide(target, { from: 0, duration: STEP, easing: Easing.linear });
  const come = useGlide(target, {
    from: 0,
    duration: 2 * STEP,
    easing: Easing.bounce,
    onEnd: onAnimationEnd,
  });
  const leaving = useAnimatedStyle(() => ({
    opacity: 1 - left.get(),
    transform: [{ translateY: -ROLL * left.get() - RAISE }, { scale: 1 - left.get() / 2 }],
  }));
  const coming = useAnimatedStyle(() => ({
    opacity: come.get(),
    transform: [{ translateY: ROLL * (1 - come.get()) - RAISE }, { scale: come.get() }],
  }));
  const number = (days: number) => (
    <Text size={NUMBER_SIZE} shouldUseFeixen center>
      {days}
    </Text>
  );
  return (
    <>
      <Animated.View style={[styles.number, coming]}>{number(count + 1)}</Animated.View>
      <Animated.View aria-hidden style={[styles.number, leaving]}>
        {number(count)}
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  // Both forms fit, so that nothing moves when one follows the other.
  headline: { minHeight: 1.5 * NUMBER_SIZE, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: SPACER_SIZE.md },
  number: { position: 'absolute', top: 0, right: 0, left: 0 },
});
