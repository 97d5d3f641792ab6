import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { HitLayer } from '../base/HitLayer';
import { Text } from '../base/Text';
import { useTheme } from '../theme/ThemeContext';
import { controlKeys } from './controlKeys';

type Item<Value> = {
  /** A text, or an element such as an icon. */
  label: ReactNode;
  value: Value;
  /** Names an element for screen readers. */
  accessibilityLabel?: string;
};

type SegmentedControlProps<Value> = {
  data: readonly Item<Value>[];
  value: Value;
  /** Also called for the segment that is selected already. */
  onChange?: (value: Value) => void;
  accessibilityLabel?: string;
};

/** A row of segments, one of them selected. */
export function SegmentedControl<Value>({
  data,
  value,
  onChange,
  accessibilityLabel,
}: SegmentedControlProps<Value>) {
  const theme = useTheme();
  const track = theme['background-basic-color-4'];
  return (
    <View
      role="radiogroup"
      aria-label={accessibilityLabel}
      {...controlKeys}
      style={[styles.row, { backgroundColor: track }]}
    >
      {data.map((item, index) => {
        const isSelected = item.value === value;
        return (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: two items may even share their value
            key={index}
            role="radio"
            aria-checked={isSelected}
            aria-label={item.accessibilityLabel}
            hitSlop={4}
            onPress={() => onChange?.(item.value)}
            style={[
              styles.segment,
              { backgroundColor: isSelected ? theme['background-basic-color-1'] : track },
            ]}
          >
            <HitLayer slop={4} />
            {typeof item.label === 'string' ? (
              <Text
                weight={isSelected ? 'bold' : undefined}
                color={theme[isSelected ? 'text-basic-color' : 'text-hint-color']}
                style={styles.label}
              >
                {item.label}
              </Text>
            ) : (
              item.label
            )}
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start', padding: 4, borderRadius: 4 },
  segment: { justifyContent: 'center', padding: 4, marginRight: 4, borderRadius: 4 },
  // As high as an icon.
  label: { lineHeight: 24 },
});
