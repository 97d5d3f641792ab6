import { use } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '../base/Text';
import { Switch } from '../controls/Switch';
import { ThemeContext, useTheme } from '../theme/ThemeContext';
import { CardSection } from './sections/CardSection';
import { ChoiceSection } from './sections/ChoiceSection';
import { DialogSection } from './sections/DialogSection';
import { FieldSection } from './sections/FieldSection';
import { ProgressSection } from './sections/ProgressSection';
import { ShellSection } from './sections/ShellSection';

/** Every component of the kit in its variants, sizes and states, for us who build with it. */
export function Gallery() {
  const theme = useTheme();
  const { theme: themeName, toggleTheme } = use(ThemeContext);
  return (
    <ScrollView style={{ flex: 1, backgroundColor: theme['background-basic-color-1'] }}>
      <View role="main" style={styles.page}>
        <View style={styles.header}>
          <Text category="h2" role="heading">
            The kit
          </Text>
          <View style={styles.themeSwitch}>
            <Text>Dark</Text>
            <Switch
              accessibilityLabel="Dark theme"
              value={themeName === 'dark'}
              onValueChange={toggleTheme}
            />
          </View>
        </View>
        <FieldSection />
        <ChoiceSection />
        <ProgressSection />
        <CardSection />
        <DialogSection />
        <ShellSection />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 1200, alignSelf: 'center', padding: 16, gap: 16 },
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  themeSwitch: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
