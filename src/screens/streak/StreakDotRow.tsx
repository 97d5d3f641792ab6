import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StreakDotFillType } from '@/core/records/progress';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { hexToRgba } from '@/core/utils/color';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { StreakConnector } from './StreakConnector';
import { StreakDot } from './StreakDot';
import { findStreakRanges, getWeekdayNamesFromEndDate, isConnected } from './streakDays';

type StreakDotRowProps = {
  /** Oldest day first. */
  fillTypes: readonly StreakDotFillType[];
  /** The date of the last of seven dots; names the days. */
  endDate?: Date;
  connectorWidth?: number;
  fillColor?: string;
  emptyColor?: string;
  showSmall?: boolean;
  noAnimation?: boolean;
};

/** Days in a row. Lines join those of one streak. */
export function StreakDotRow({ fillTypes, endDate, connectorWidth, ...look }: StreakDotRowProps) {
  const theme = useTheme();
  const isBig = useIsBigScreen();
  const width = connectorWidth ?? (isBig ? SPACER_SIZE.xxxl : SPACER_SIZE.lg);
  const fillColor = look.fillColor ?? theme['color-primary-500'];
  const emptyColor = look.emptyColor ?? theme['color-primary-100'];
  const { showSmall, noAnimation } = look;
  const ranges = findStreakRanges(fillTypes);
  const weekdays = endDate ? getWeekdayNamesFromEndDate(endDate) : [];

  return (
    <View aria-hidden style={styles.row}>
      {fillTypes.map((filled, day) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a day is its place in the row
        <Fragment key={day}>
          {day > 0 && (
            <StreakConnector
              filled={isConnected(ranges, day - 1)}
              width={width}
              emptyColor={emptyColor}
              filledColor={hexToRgba(fillColor, 0.5)}
              showSmall={showSmall}
              noAnimation={noAnimation}
            />
          )}
          <StreakDot
            filled={filled}
            fillColor={fillColor}
            emptyColor={emptyColor}
            showSmall={showSmall}
            noAnimation={noAnimation}
            showWeekday={weekdays[day]}
          />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'flex-start' } });
