import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { FlashCard, type FlashCardWord } from './FlashCard';

type FlashCardDeckProps = { words: readonly FlashCardWord[]; cardWidth: number };

/** Flash cards, one at a time and each with its word up. After the last comes the first. */
export function FlashCardDeck({ words, cardWidth }: FlashCardDeckProps) {
  const t = useText();
  const [steps, setSteps] = useState(0);
  const place = steps % words.length;
  const word = words[place];
  if (!word) return null;
  return (
    <View style={[styles.deck, { width: cardWidth }]}>
      <View style={[styles.stage, { height: 0.7 * cardWidth }]}>
        <FlashCard key={place} {...word} />
      </View>
      <View style={styles.steps}>
        <Button appearance="ghost" onPress={() => setSteps(place + words.length - 1)}>
          {t('common.', 'back')}
        </Button>
        <Text aria-live="polite">{`${place + 1}/${words.length}`}</Text>
        <Button appearance="outline" onPress={() => setSteps(place + 1)}>
          {t('common.', 'continue')}
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  deck: { gap: SPACER_SIZE.sm },
  // The cards slide in and out within it; their shadow needs the rim.
  stage: { overflow: 'hidden', padding: SPACER_SIZE.xs },
  steps: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
