import { View } from 'react-native';
import { Text } from '@/ui/base/Text';
import type { TextCategory } from '@/ui/theme/textStyle';
import type { Status } from '@/ui/theme/themes';
import { Section, Specimen } from '../Specimen';

const categories: TextCategory[] = [
  ...(['h1', 'h2', 'h3', 'h4', 'h5', 'h6', 's1', 's2'] as const),
  ...(['p1', 'p2', 'c1', 'c2', 'label'] as const),
];
const statuses: Status[] = ['basic', 'primary', 'success', 'info', 'warning', 'danger'];

export function TextSection() {
  return (
    <Section title="Text">
      <Specimen name="category">
        {categories.map((category) => (
          <Text key={category} category={category}>
            {category} Talk your way in
          </Text>
        ))}
      </Specimen>
      <Specimen name="status">
        {statuses.map((status) => (
          <Text key={status} status={status}>
            {status}
          </Text>
        ))}
      </Specimen>
      <Specimen name="style">
        <Text weight="bold">bold</Text>
        <Text italics>italics</Text>
        <Text underline>underline</Text>
        <Text strikeThrough>strikeThrough</Text>
        <Text isLink href="https://example.com">
          a link
        </Text>
        <Text onPress={() => {}}>a text to press</Text>
        <Text hidePressable onPress={() => {}}>
          hidePressable
        </Text>
        <Text size="xl">
          size xl with a <Text weight="bold">bold</Text> and a <Text status="danger">red</Text> word
        </Text>
        <Text shouldPulse>shouldPulse</Text>
      </Specimen>
      <Specimen name="other scripts">
        <Text category="h3">Привіт, Γειά σου, Žluťoučký</Text>
        <Text>Привіт, Γειά σου, Žluťoučký kůň</Text>
        <Text>こんにちは 你好 안녕하세요</Text>
      </Specimen>
      <Specimen name="long lines" style={{ width: 280 }}>
        <Text>
          The learner talks with a partner in short scenes, by typing or by speaking, while a tutor
          corrects each message.
        </Text>
        <View style={{ width: '100%' }}>
          <Text numberOfLines={1}>One line that ends where there is no more room for it</Text>
        </View>
      </Specimen>
    </Section>
  );
}
