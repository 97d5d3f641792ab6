import { type ComponentType, use, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '../base/Text';
import { Switch } from '../controls/Switch';
import { TabBar } from '../controls/TabBar';
import { ThemeContext, useTheme } from '../theme/ThemeContext';
import { ButtonSection } from './sections/ButtonSection';
import { CardSection } from './sections/CardSection';
import { ChoiceSection } from './sections/ChoiceSection';
import { ColorSection } from './sections/ColorSection';
import { DialogSection } from './sections/DialogSection';
import { FieldSection } from './sections/FieldSection';
import { IconSection } from './sections/IconSection';
import { IdentitySection } from './sections/IdentitySection';
import { ProgressSection } from './sections/ProgressSection';
import { ShellSection } from './sections/ShellSection';
import { SurfaceSection } from './sections/SurfaceSection';
import { TextSection } from './sections/TextSection';

const kitSections = {
  Colours: ColorSection,
  Texts: TextSection,
  Icons: IconSection,
  Buttons: ButtonSection,
  Fields: FieldSection,
  Choices: ChoiceSection,
  Progress: ProgressSection,
  Surfaces: SurfaceSection,
  Cards: CardSection,
  People: IdentitySection,
  Dialogs: DialogSection,
  Frame: ShellSection,
};

type GalleryProps = {
  /** From the rooms that build on the kit. */
  moreSections?: Record<string, ComponentType>;
};

/** Every component of the kit in its variants, sizes and states, for us who build with it. */
export function Gallery({ moreSections }: GalleryProps) {
  const theme = useTheme();
  const { theme: themeName, toggleTheme } = use(ThemeContext);
  const [shown, setShown] = useState('All');
  const sections = Object.entries<ComponentType>({ ...kitSections, ...moreSections });
  const names = ['All', ...sections.map(([name]) => name)];
  const tabs = names.map((name) => ({ label: name, value: name }));
  return (
    <ScrollView style={{ flex: 1, backgroundColor: theme['background-basic-color-1'] }}>
      <View role="main" style={styles.page}>
        <View style={[styles.header, { backgroundColor: theme['background-basic-color-2'] }]}>
          <View style={styles.title}>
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
          <TabBar tabs={tabs} activeTab={shown} onChange={setShown} scrollable />
        </View>
        {sections.map(
          ([name, Section]) => (shown === 'All' || shown === name) && <Section key={name} />,
        )}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 1200, alignSelf: 'center', padding: 16, gap: 16 },
  header: { gap: 16, padding: 16, borderRadius: 16 },
  title: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  themeSwitch: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
