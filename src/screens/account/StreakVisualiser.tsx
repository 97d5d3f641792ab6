import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StreakDotFillType } from '@/core/records/progress';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { dotSize } from '../streak/StreakDot';
import { StreakDotRow } from '../streak/StreakDotRow';

const WEEK = 7;

type StreakVisualiserProps = {
  /** Whole weeks up to `endDate`, oldest day first. */
  value: readonly StreakDotFillType[];
  endDate: Date;
  fillColor: string;
};

/** The streak as a calendar, a week in each row. */
export function StreakVisualiser({ value, endDate, fillColor }: StreakVisualiserProps) {
  const [width, setWidth] = useState(0);
  const rows = Math.ceil(value.length / WEEK);
  const connectorWidth = (width - WEEK * dotSize(true)) / (WEEK - 1);
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.calendar}
    >
      {width > 0 &&
        Array.from({ length: rows }, (_, row) => (
          <StreakDotRow
            // biome-ignore lint/suspicious/noArrayIndexKey: a week is its place in the calendar
            key={row}
            fillTypes={value.slice(row * WEEK, (row + 1) * WEEK)}
            endDate={row === rows - 1 ? endDate : undefined}
            connectorWidth={connectorWidth}
            fillColor={fillColor}
            showSmall
            noAnimation
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { gap: SPACER_SIZE.sm, marginBottom: SPACER_SIZE.sm },
});
