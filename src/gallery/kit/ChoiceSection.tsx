import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { SegmentedControl } from '@/ui/controls/SegmentedControl';
import { Slider } from '@/ui/controls/Slider';
import { Switch } from '@/ui/controls/Switch';
import { TabBar } from '@/ui/controls/TabBar';
import { ToggleButton } from '@/ui/controls/ToggleButton';
import { Select } from '@/ui/fields/Select';
import { translucent } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/ThemeContext';
import { Section, Specimen } from '../Specimen';

const speeds = [
  { name: 'snail', value: 'slow' },
  { name: 'walk', value: 'normal' },
  { name: 'run-fast', value: 'fast' },
].map(({ name, value }) => ({
  value,
  accessibilityLabel: value,
  label: <Icon name={name} pack="materialCommunity" />,
}));

const languages = [
  'Danish',
  'Dutch',
  'English',
  'Finnish',
  'French',
  'German',
  'Greek',
  'Italian',
  'Japanese',
].map((label) => ({ label, value: label }));

const levels = ['A1', 'A2', 'A3', 'B1', 'B2', 'B3'].flatMap((level) =>
  ['beginning', 'middle', 'end'].map((part) => ({
    label: `${level}, ${part}`,
    value: `${level}${part}`,
  })),
);

export function ChoiceSection() {
  const theme = useTheme();
  const [isOn, setOn] = useState(true);
  const [mode, setMode] = useState('free');
  const [speed, setSpeed] = useState('normal');
  const [language, setLanguage] = useState<string>();
  const [seconds, setSeconds] = useState(2);
  const [tab, setTab] = useState('skills');
  const [level, setLevel] = useState('B1middle');
  const [toggle, setToggle] = useState(2);
  const [isTipShown, setTipShown] = useState(false);
  const primary = theme['color-primary-default'];
  return (
    <Section title="Choices">
      <Specimen name="switch; disabled">
        <View style={{ flexDirection: 'row', gap: 16 }}>
          <Switch accessibilityLabel="Audio only" value={isOn} onValueChange={setOn} />
          <Switch accessibilityLabel="Locked on" value disabled />
          <Switch accessibilityLabel="Locked off" value={false} disabled />
        </View>
      </Specimen>
      <Specimen name="segments">
        <SegmentedControl
          accessibilityLabel="Mode"
          data={[
            { label: 'Free', value: 'free' },
            { label: 'Guided', value: 'guided' },
          ]}
          value={mode}
          onChange={setMode}
        />
      </Specimen>
      <Specimen name="segments of icons">
        <SegmentedControl
          accessibilityLabel="Speed"
          data={speeds}
          value={speed}
          onChange={setSpeed}
        />
      </Specimen>
      <Specimen name="select">
        <Select
          label="Language"
          placeholder="Select a language..."
          options={languages}
          value={language}
          onChange={setLanguage}
          style={{ width: 240 }}
        />
      </Specimen>
      <Specimen name={`slider: ${seconds}`} style={{ width: 240 }}>
        <Slider
          accessibilityLabel="Seconds"
          value={seconds}
          onChange={setSeconds}
          minimum={0}
          maximum={5}
          step={1}
        />
      </Specimen>
      <Specimen name="slider, disabled" style={{ width: 240 }}>
        <Slider
          accessibilityLabel="Locked seconds"
          value={3}
          onChange={setSeconds}
          minimum={0}
          maximum={5}
          step={1}
          disabled
        />
      </Specimen>
      <Specimen name="toggle with an explanation">
        <ToggleButton
          toggle={toggle}
          setValue={(value) => {
            setToggle(value);
            setTipShown(value === 1);
          }}
          primaryColor={primary}
          primaryColorSemiTransparent={translucent(primary, 0.15)}
          data={{
            middleIcon: { name: 'message-circle-outline' },
            middleText: 'Tutor',
            middleTooltipShow: isTipShown,
            middleTooltipText: 'The tutor answers in your own language.',
            middleTooltipOnClose: () => setTipShown(false),
            rightIcon: { name: 'people-outline' },
            rightText: 'Partner',
          }}
        />
      </Specimen>
      <Specimen name="tabs">
        <TabBar
          tabs={[
            { label: 'Skills', value: 'skills' },
            { label: 'Vocabulary', value: 'vocabulary' },
          ]}
          activeTab={tab}
          onChange={setTab}
          size="md"
        />
      </Specimen>
      <Specimen name="tabs that need scrolling" style={{ width: '100%' }}>
        <TabBar
          tabs={levels}
          activeTab={level}
          onChange={setLevel}
          size="md"
          scrollable
          style={{ paddingLeft: 16, paddingTop: 8 }}
        />
        <Text>{level}</Text>
      </Specimen>
    </Section>
  );
}
