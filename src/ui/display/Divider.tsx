import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../base/Text';
import { DIVIDER_HEIGHT, type Size } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';

type DividerProps = {
  size?: Size;
  appearance?: 'solid' | 'dotted' | 'dashed';
  label?: ReactNode;
  labelPosition?: 'left' | 'center' | 'right';
};

/** A line across the page, with a word in it if need be. */
export function Divider({
  size = 'sm',
  appearance = 'dashed',
  label,
  labelPosition = 'center',
}: DividerProps) {
  const theme = useTheme();
  const line = (
    <View
      style={[
        styles.line,
        {
          borderBottomWidth: DIVIDER_HEIGHT[size],
          borderStyle: appearance,
          borderColor: theme['color-basic-500'],
        },
      ]}
    />
  );
  if (!label) return <View style={styles.row}>{line}</View>;

  const hasLineBefore = labelPosition !== 'left';
  const hasLineAfter = labelPosition !== 'right';
  return (
    <View style={styles.row}>
      {hasLineBefore && line}
      {typeof label === 'string' ? (
        <Text
          size="sm"
          style={{ marginLeft: hasLineBefore ? 5 : 0, marginRight: hasLineAfter ? 5 : 0 }}
        >
          {label}
        </Text>
      ) : (
        label
      )}
      {hasLineAfter && line}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  line: { flex: 1 },
});
