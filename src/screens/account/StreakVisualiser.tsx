import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StreakDotFillType } from '@/core/records/progress';
import { userAccountAtom } from '@/core/state/appAtoms';
import { hexToRgba } from '@/core/utils/color';
import { useToday } from '@/core/utils/useToday';
import { getAccentColorFromUserAccount } from '@/learning/curriculum';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { StreakDotRow } from '../streak/dots/StreakDotRow';
import { streakDotsSplitToWeeks, WEEK } from '../streak/streakDays';

export const STREAK_NUMBER_OF_WEEKS = 4;

/** A little more than a small dot, which leaves room for the names of the outer days. */
const ROOM_FOR_DOT = SPACER_SIZE.xl * 0.85;

type StreakVisualiserProps = {
  /** The days up to today, the oldest first. */
  value: readonly StreakDotFillType[];
  /** The last of them names its days. */
  numberOfRows: number;
};

/** The streak as a calendar, a week in each row. */
export function StreakVisualiser({ value, numberOfRows }: StreakVisualiserProps) {
  const theme = useTheme();
  const today = useToday();
  const accent = getAccentColorFromUserAccount(useAtomValue(userAccountAtom));
  const [width, setWidth] = useState(0);
  const connectorWidth = width ? (width - WEEK * ROOM_FOR_DOT) / (WEEK - 1) : SPACER_SIZE.md;
  return (
    <View
      // Under another screen the browser reports no width.
      onLayout={({ nativeEvent: { layout } }) => layout.width && setWidth(layout.width)}
      style={styles.calendar}
    >
      {streakDotsSplitToWeeks(value).map((week, row) => (
        <StreakDotRow
          // biome-ignore lint/suspicious/noArrayIndexKey: a week is its place in the calendar
          key={row}
          fillTypes={week}
          endDate={row === numberOfRows - 1 ? today : undefined}
          connectorWidth={connectorWidth}
          connectorEmptyColor={hexToRgba(theme['color-primary-default'], 0.1)}
          fillColor={theme[`${accent}-500`]}
          checkColor={theme['text-alternate-color']}
          showSmall
          noAnimation
          noSound
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { alignItems: 'center', gap: SPACER_SIZE.sm, marginBottom: SPACER_SIZE.sm },
});
