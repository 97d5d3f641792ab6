import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native';
import { useTextLanguages } from '@/i18n/useTextLanguages';
import { Card } from '@/ui/base/Card';
import { Text } from '@/ui/base/Text';
import { FlipCard, type FlipCardHandle } from '@/ui/display/FlipCard';
import { CARD_RADIUS, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { TTSButton } from '../TTSButton';

export type FlashCardWord = { textLearn: string; textKnown: string };

/** A word, and on its back the translation. A press turns it. It fills its parent. */
export function FlashCard({ textLearn, textKnown }: FlashCardWord) {
  const card = useRef<FlipCardHandle>(null);
  /** Unknown until it is turned for the first time. */
  const [isFlipped, setFlipped] = useState<boolean>();
  const turn = () => card.current?.flipCard();
  return (
    <FlipCard
      ref={card}
      isCard={false}
      onFlip={setFlipped}
      frontElement={<Side text={textLearn} isTurnedUp={isFlipped === false} onTurn={turn} />}
      backElement={
        <Side text={textKnown} isTurnedUp={isFlipped === true} onTurn={turn} isTranslation />
      }
    />
  );
}

type SideProps = { text: string; isTranslation?: boolean; isTurnedUp: boolean; onTurn: () => void };

function Side({ text, isTranslation = false, isTurnedUp, onTurn }: SideProps) {
  const theme = useTheme();
  const { learnt } = useTextLanguages();
  const word = useRef<ViewInstance>(null);
  // The side that is turned away loses the keyboard's focus.
  useEffect(() => {
    if (isTurnedUp) word.current?.focus();
  }, [isTurnedUp]);
  return (
    <Card pressable={false} withBorder shadow="md" radius="xl" style={styles.side}>
      <Pressable
        ref={word}
        {...(!isTranslation && learnt)}
        role="button"
        onPress={onTurn}
        style={styles.word}
      >
        <Text
          category="h3"
          center
          color={theme[isTranslation ? 'text-primary-color' : 'text-basic-color']}
        >
          {text}
        </Text>
      </Pressable>
      {/* It lies over the side, as a button can't stand in another one. */}
      <View style={styles.speaker}>
        <TTSButton
          text={text}
          speed="normal"
          isTutorMessage={isTranslation}
          ttsButtonType="vocabulary"
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  side: { flex: 1, width: '100%' },
  word: {
    flex: 1,
    justifyContent: 'center',
    padding: SPACER_SIZE.md,
    borderRadius: CARD_RADIUS.xl,
  },
  speaker: { position: 'absolute', right: SPACER_SIZE.md, bottom: SPACER_SIZE.md },
});
