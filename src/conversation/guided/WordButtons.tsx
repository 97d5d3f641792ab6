import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useTextLanguages } from '@/i18n/useTextLanguages';
import { Button } from '@/ui/controls/Button';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

export const DEFAULT_BUTTON_HEIGHT = 40;
export const BUTTON_MARGIN_VERTICAL = SPACER_SIZE.sm / 2;
export const BUTTON_PADDING = SPACER_SIZE.sm / 2;
const LINE_HEIGHT = DEFAULT_BUTTON_HEIGHT + 2 * BUTTON_MARGIN_VERTICAL;

type SelectedWordsProps = {
  words: string[];
  minimumLines: number;
  deselectWord: (place: number) => void;
};

/** The sentence so far, on as many ruled lines as it needs. */
export function SelectedWords({ words, minimumLines, deselectWord }: SelectedWordsProps) {
  const theme = useTheme();
  const [filledLines, setFilledLines] = useState(0);
  const numberOfLines = Math.max(filledLines, minimumLines);
  const handleLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setFilledLines(Math.round(nativeEvent.layout.height / LINE_HEIGHT));

  return (
    <View style={{ width: '100%', minHeight: minimumLines * LINE_HEIGHT }}>
      {Array.from({ length: numberOfLines }, (_, line) => line * LINE_HEIGHT).map((top) => (
        <View key={top} style={[styles.line, { top, borderColor: theme['text-basic-color'] }]} />
      ))}
      <View testID="selectedWords" aria-live="polite" onLayout={handleLayout} style={styles.words}>
        <WordButtons words={words} onPress={deselectWord} />
      </View>
    </View>
  );
}

type AvailableWordsProps = { words: string[]; selectWord: (place: number) => void };

/** The words to choose from. They keep their room, so that nothing moves away under the finger. */
export function AvailableWords({ words, selectWord }: AvailableWordsProps) {
  const [minHeight, setMinHeight] = useState(0);
  return (
    <View
      testID="availableWords"
      aria-live="off"
      onLayout={({ nativeEvent }) => setMinHeight(nativeEvent.layout.height)}
      style={[styles.words, styles.pool, { minHeight }]}
    >
      <WordButtons words={words} onPress={selectWord} />
    </View>
  );
}

function WordButtons({ words, onPress }: { words: string[]; onPress: (place: number) => void }) {
  const { learnt } = useTextLanguages();
  return words.map((word, place) => (
    <Button
      // biome-ignore lint/suspicious/noArrayIndexKey: a word may come twice, and the focus stays in its place
      key={place}
      {...learnt}
      appearance="outline"
      onPress={() => onPress(place)}
      style={styles.word}
    >
      {word}
    </Button>
  ));
}

const styles = StyleSheet.create({
  line: { position: 'absolute', width: '100%', height: LINE_HEIGHT + 1, borderBottomWidth: 2 },
  words: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start', width: '100%' },
  pool: { justifyContent: 'center' },
  word: {
    height: DEFAULT_BUTTON_HEIGHT,
    borderRadius: 15,
    paddingVertical: BUTTON_PADDING,
    paddingHorizontal: 3 * BUTTON_PADDING,
    marginVertical: BUTTON_MARGIN_VERTICAL,
    marginHorizontal: BUTTON_MARGIN_VERTICAL / 2,
  },
});
