import { type ComponentType, use, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/ui/base/Text';
import { Switch } from '@/ui/controls/Switch';
import { TabBar } from '@/ui/controls/TabBar';
import { ThemeContext, useTheme } from '@/ui/theme/ThemeContext';
import { ButtonSection } from './kit/ButtonSection';
import { CardSection } from './kit/CardSection';
import { ChoiceSection } from './kit/ChoiceSection';
import { ColorSection } from './kit/ColorSection';
import { DialogSection } from './kit/DialogSection';
import { FieldSection } from './kit/FieldSection';
import { IconSection } from './kit/IconSection';
import { IdentitySection } from './kit/IdentitySection';
import { ProgressSection } from './kit/ProgressSection';
import { ShellSection } from './kit/ShellSection';
import { SurfaceSection } from './kit/SurfaceSection';
import { TextSection } from './kit/TextSection';
import { HomeSection } from './rooms/HomeSection';
import { InputSection } from './rooms/InputSection';
import { LanguagePickers } from './rooms/LanguagePickers';
import { ScriptSection } from './rooms/ScriptSection';
import { SkillCards } from './rooms/SkillCards';
import { SpeechSection } from './rooms/SpeechSection';
import { StreakSection } from './rooms/StreakSection';

const sections = Object.entries<ComponentType>({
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
  Languages: LanguagePickers,
  Learning: SkillCards,
  Speech: SpeechSection,
  Input: InputSection,
  Script: ScriptSection,
  Home: HomeSection,
  Streak: StreakSection,
});

/** Every component in its variants, sizes and states, for us who build with it. */
export function Gallery() {
  const theme = useTheme();
  const { theme: themeName, toggleTheme } = use(ThemeContext);
  const [shown, setShown] = useState('All');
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
