import { View } from 'react-native';
import { Text } from '@/ui/base/Text';
import { useTheme } from '@/ui/theme/ThemeContext';
import { Section } from '../Specimen';

export function ColorSection() {
  const theme = useTheme();
  return (
    <Section title="Colours">
      {Object.entries(theme).map(([key, color]) => (
        <View key={key} style={{ width: 150, gap: 4 }}>
          <View
            style={{
              height: 36,
              borderRadius: 8,
              borderWidth: 1,
              borderColor: theme['border-basic-color-2'],
              backgroundColor: color,
            }}
          />
          <Text size="xs">{key}</Text>
        </View>
      ))}
    </Section>
  );
}
