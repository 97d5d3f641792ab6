import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { appStyles } from '@/ui/theme/appStyles';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

/** The box that a section of the settings draws its content in. */
export function SettingsBox({ children }: { children: ReactNode }) {
  const theme = useTheme();
  return (
    <View
      style={[
        appStyles.settingsGroup,
        {
          backgroundColor: theme['background-basic-color-2'],
          borderColor: theme['border-basic-color-4'],
        },
      ]}
    >
      {children}
    </View>
  );
}

/** What a setting is about, and what changes it beside it. */
export function SettingsRow({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACER_SIZE.sm,
  },
});
