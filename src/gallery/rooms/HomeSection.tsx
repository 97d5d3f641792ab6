import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Carousel } from '@/screens/home/Carousel';
import { sheets } from '@/screens/home/lazyParts';
import { Pagination } from '@/screens/home/Pagination';
import type { SheetName } from '@/screens/welcome/sheetRules';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { useTheme } from '@/ui/theme/ThemeContext';
import { Section, Specimen } from '../Specimen';

const MOST_ITEMS = 16;
const sheetNames: SheetName[] = ['rebranding', 'legacy', 'tutorial'];

/** What the carousel can do beyond holding chats, and the sheets that a learner sees only once. */
export function HomeSection() {
  const theme = useTheme();
  const [index, setIndex] = useState(0);
  const [count, setCount] = useState(4);
  const [sheet, setSheet] = useState<SheetName>();
  const Sheet = sheet && sheets[sheet];
  return (
    <Section title="Home">
      <Specimen name="a carousel that grows near its end">
        <Carousel
          data={Array.from({ length: count }, (_, item) => item + 1)}
          itemWidth={120}
          contentOffset={90}
          index={index}
          onIndexChange={setIndex}
          onEndReached={() => setCount(Math.min(count + 4, MOST_ITEMS))}
          onEndReachedThreshold={0.5}
          style={{ width: 300 }}
          flatListStyle={{ borderRadius: 16, backgroundColor: theme['background-basic-color-3'] }}
          contentContainerStyle={{ paddingVertical: 16 }}
          renderItem={({ item, itemIndex, animatedValue }) => {
            const scale = animatedValue.interpolate({
              inputRange: [itemIndex - 1, itemIndex, itemIndex + 1],
              outputRange: [0.7, 1, 0.7],
              extrapolate: 'clamp',
            });
            const backgroundColor = theme['background-basic-color-5'];
            return (
              <Animated.View style={[styles.item, { backgroundColor, transform: [{ scale }] }]}>
                <Text category="h4">{item}</Text>
              </Animated.View>
            );
          }}
        />
        <Pagination totalItems={count} currentIndex={index} />
      </Specimen>
      <Specimen name="welcome sheets">
        {sheetNames.map((name) => (
          <Button key={name} size="small" appearance="outline" onPress={() => setSheet(name)}>
            {`The ${name} sheet`}
          </Button>
        ))}
        {Sheet && <Sheet visible onClose={() => setSheet(undefined)} />}
      </Specimen>
    </Section>
  );
}

const styles = StyleSheet.create({
  item: { height: 120, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
});
