import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StreakDotFillType } from '@/core/records/progress';
import { useTheme } from '@/ui/theme/ThemeContext';
import {
  findStreakRanges,
  getWeekdayNamesFromEndDate,
  indexIsInStreak,
  STREAK_DOT_ANIMATION_DURATION,
  type StreakRange,
} from '../streakDays';
import { StreakConnector, type StreakConnectorProps } from './StreakConnector';
import { StreakDot, type StreakDotProps } from './StreakDot';

type StreakDotRowProps = {
  /** Oldest day first. */
  fillTypes: readonly StreakDotFillType[];
  /** Which days are joined, where the caller knows better than the row. */
  streakRanges?: readonly StreakRange[];
  /** The date of the last of seven dots; names the days. */
  endDate?: Date;
  onLastDotAnimationEnd?: () => void;
} & Pick<StreakDotProps, 'fillColor' | 'checkColor' | 'showSmall' | 'noAnimation' | 'noSound'> &
  Pick<StreakConnectorProps, 'connectorWidth' | 'connectorEmptyColor' | 'connectorFilledColor'>;

/** Days in a row. Lines join those of one streak. */
export function StreakDotRow(props: StreakDotRowProps) {
  const { fillTypes, streakRanges, endDate, onLastDotAnimationEnd, ...look } = props;
  const { checkColor, noSound, ...line } = look;
  const { fillColor, showSmall, noAnimation } = look;
  const theme = useTheme();
  const ranges = findStreakRanges(fillTypes, streakRanges);
  const weekdays = endDate ? getWeekdayNamesFromEndDate(endDate) : [];
  const lastDot = {
    animationStartDelay: fillTypes.at(-1) === 'empty' ? STREAK_DOT_ANIMATION_DURATION : 0,
    onAnimationEnd: onLastDotAnimationEnd,
  };

  return (
    <View aria-hidden style={styles.row}>
      {fillTypes.map((filled, day) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a day is its place in the row
        <Fragment key={day}>
          {day > 0 && <StreakConnector {...line} filled={indexIsInStreak(ranges, day - 1)} />}
          <StreakDot
            {...(day === fillTypes.length - 1 && lastDot)}
            filled={filled}
            fillColor={fillColor}
            checkColor={checkColor ?? theme['color-primary-500']}
            showSmall={showSmall}
            noAnimation={noAnimation}
            noSound={noSound}
            showWeekday={weekdays[day]}
            zIndex={10}
          />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'flex-start' } });
