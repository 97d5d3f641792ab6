import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Switch } from '@/ui/controls/Switch';
import { FONT_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { ThemeContext, useTheme } from '@/ui/theme/ThemeContext';
import { SettingsBox, SettingsRow } from './SettingsBox';

/** Switches between the light and the dark theme. */
export function DisplaySection() {
  const t = useText();
  const theme = useTheme();
  const { theme: name, toggleTheme } = use(ThemeContext);
  const isDark = name === 'dark';
  const title = t('components.SettingsTabs.DisplayTab.', 'title');
  return (
    <SettingsBox>
      <SettingsRow>
        <View style={styles.title}>
          <Icon name={isDark ? 'moon' : 'moon-outline'} color={theme['text-basic-color']} />
          <Text size="lg">{title}</Text>
          <Text size={FONT_SIZE.sm} italics>
            beta
          </Text>
        </View>
        <Switch accessibilityLabel={title} value={isDark} onValueChange={toggleTheme} />
      </SettingsRow>
    </SettingsBox>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: SPACER_SIZE.sm },
});
