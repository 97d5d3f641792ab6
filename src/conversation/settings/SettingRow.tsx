import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/base/Text';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

type SettingRowProps = {
  title: string;
  description?: ReactNode;
  /** The setting can't be changed just now. */
  isLocked?: boolean;
  /** For a control that holds words: it goes below the name where both don't fit into a line. */
  wraps?: boolean;
  /** The control. */
  children: ReactNode;
};

/** A setting's name opposite its control, with an explanation below both. */
export function SettingRow(props: SettingRowProps) {
  const { title, description, isLocked = false, wraps = false, children } = props;
  const theme = useTheme();
  return (
    <View>
      <View style={[styles.row, wraps && styles.wrapping]}>
        <Text size="lg" italics={isLocked} style={styles.title}>
          {title}
        </Text>
        {children}
      </View>
      {description && (
        <Text
          category="p2"
          italics={isLocked}
          color={theme[isLocked ? 'color-basic-500' : 'text-hint-color']}
        >
          {description}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 32,
    gap: SPACER_SIZE.md,
  },
  wrapping: { flexWrap: 'wrap', rowGap: SPACER_SIZE.xs },
  title: { flexShrink: 1, maxWidth: '80%' },
});
