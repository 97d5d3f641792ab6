import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { LevelId } from '@/core/records/levels';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { HorizontalProgressBar } from '@/ui/progress/HorizontalProgressBar';
import { type IconPackName, iconPackEnum } from '@/ui/theme/iconPacks';
import { CARD_RADIUS, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { CompletedBadge } from './CompletedBadge';
import { truncateToDecimals } from './curriculum';
import { CountUp } from './skillCard/CountUp';
import { MasteredOverlay } from './skillCard/MasteredOverlay';
import { useFlyIn, useMastered, useShake } from './skillCard/skillCardMotion';
import { ROW_HEIGHT } from './skillCard/skillCardSizes';

type SkillProgressCardProps = {
  description?: string;
  /** 0 to 1; a skill without one was never practised. */
  progress?: number;
  /** Where the first card's bar starts to run. */
  oldProgress?: number;
  /** Where the caller will let it run to. */
  newProgress?: number;
  iconName?: string;
  iconPack?: IconPackName;
  disabled?: boolean;
  /** Turning it on celebrates the mastered skill. */
  showMastered?: boolean;
  animationDuration?: number;
  /** How long the celebration stays at its full size. */
  masteredSkillDelay?: number;
  flyInLeft?: boolean;
  hideBadge?: boolean;
  /** The card's place in the caller's list. Only the first one moves. */
  index?: number;
  totalSkills?: number;
  /** The bar has run, or the celebration is over, or neither will come. */
  onProgressAnimationEnded?: () => void;
  showingWithOpacity?: boolean;
  style?: StyleProp<ViewStyle>;
  level?: LevelId;
};

const percentOf = (progress = 0) => truncateToDecimals(progress * 100, 0);

/** How far the learner has come with a skill. After a conversation it also shows the way there. */
export function SkillProgressCard({
  description,
  progress,
  oldProgress,
  newProgress,
  iconName = 'question-answer',
  iconPack = iconPackEnum.material,
  disabled = false,
  showMastered = false,
  animationDuration = 500,
  masteredSkillDelay = 3500,
  flyInLeft = false,
  hideBadge = false,
  index,
  totalSkills,
  onProgressAnimationEnded,
  showingWithOpacity = false,
  style,
  level = 'A1',
}: SkillProgressCardProps) {
  const theme = useTheme();
  const [row, setRow] = useState({ width: 0, height: 0 });
  const [isCounting, setIsCounting] = useState(false);
  const isFirst = index === 0;
  const { offset, opacity } = useFlyIn(flyInLeft, isFirst, totalSkills);
  const angle = useShake(isCounting);
  const { scale, ...mastered } = useMastered({
    isWanted: showMastered && !(index && index > 0),
    rowWidth: row.width,
    delay: masteredSkillDelay,
    place: `${index}/${totalSkills}`,
    onOver: () => progress === 1 && onProgressAnimationEnded?.(),
  });

  const motion = useAnimatedStyle(() => ({
    opacity: showingWithOpacity ? 0.8 : opacity.get(),
    transform: [
      { translateX: offset.get() },
      { rotate: `${angle.get() * 0.8}deg` },
      { scale: scale.get() },
    ],
  }));

  // The cards below make way for one that grows.
  const room = useAnimatedStyle(() => ({
    paddingBottom: ((scale.get() - 1) * (row.height + 2 * SPACER_SIZE.md)) / 2,
  }));

  const reportRest = useEffectEvent(() => {
    if (oldProgress === newProgress || progress === 1) onProgressAnimationEnded?.();
  });
  useEffect(() => reportRest(), []);

  // A change of width cuts the bar's run short and starts another one, which is no second end.
  const isRunning = useRef(false);
  function startCounting() {
    isRunning.current = true;
    setIsCounting(true);
  }
  function endCounting() {
    setIsCounting(false);
    if (isRunning.current) onProgressAnimationEnded?.();
    isRunning.current = false;
  }

  const isActive = progress !== undefined && !disabled;
  const color = theme[isActive ? 'color-primary-default' : 'text-hint-color'];
  const shownProgress = mastered.isFull ? 1 : progress;
  const hasWayToGo =
    oldProgress !== undefined && oldProgress !== progress && !showMastered && !mastered.isFull;
  const hasBadge = !hideBadge && progress === 1;

  return (
    <Animated.View style={room}>
      <Animated.View
        style={[styles.card, { backgroundColor: theme['background-basic-color-0'] }, style, motion]}
      >
        <View style={styles.row} onLayout={(event) => setRow(event.nativeEvent.layout)}>
          <Icon name={iconName} pack={iconPack} size="lg" color={color} />
          <View style={styles.column}>
            <Text
              size="lg"
              weight="bold"
              color={color}
              style={[styles.line, hasBadge && styles.besideBadge]}
            >
              {description}
            </Text>
            <View style={styles.progress}>
              <View style={styles.bar}>
                <HorizontalProgressBar
                  accessibilityLabel={description}
                  progress={shownProgress}
                  animated={isFirst && hasWayToGo}
                  duration={animationDuration}
                  easing={Easing.linear}
                  height={12}
                  borderWidth={0}
                  borderRadius={100}
                  fillColor={theme['color-primary-default']}
                  unfilledColor={
                    theme[isActive ? 'color-primary-disabled' : 'color-primary-disabled-inactive']
                  }
                  onAnimationStart={startCounting}
                  onAnimationEnd={endCounting}
                />
              </View>
              <Text
                aria-hidden
                size="lg"
                weight="bold"
                color={color}
                style={[styles.line, styles.percentage]}
              >
                {isCounting ? (
                  <CountUp
                    from={percentOf(oldProgress)}
                    to={percentOf(progress)}
                    duration={animationDuration + 500}
                  />
                ) : (
                  percentOf(shownProgress)
                )}
                %
              </Text>
            </View>
          </View>
          <CompletedBadge completed={hasBadge} level={level} />
          {mastered.isShown && <MasteredOverlay style={mastered.overlayStyle} />}
        </View>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 10, padding: SPACER_SIZE.md, borderRadius: CARD_RADIUS.xl },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACER_SIZE.smd,
    minHeight: ROW_HEIGHT,
  },
  column: { flex: 1, gap: 4 },
  // Two lines of description and the bar's fill the row exactly.
  line: { lineHeight: (ROW_HEIGHT - 4) / 3 },
  besideBadge: { marginRight: SPACER_SIZE.xl },
  progress: { flexDirection: 'row', alignItems: 'center' },
  bar: { flex: 1 },
  percentage: { width: 50, textAlign: 'right' },
});
