import { useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import {
  TranslateButton,
  type TranslateButtonHandle,
} from '@/conversation/messages/TranslateButton';
import { useText } from '@/i18n/useText';
import { useTextLanguages } from '@/i18n/useTextLanguages';
import { Icon } from '@/ui/base/Icon';
import { pointerOnly } from '@/ui/base/pointerOnly';
import { Text } from '@/ui/base/Text';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { CARD_RADIUS, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import type { ReplyHint } from './fetchHints';

type HintBubbleProps = {
  hint: ReplyHint;
  /** Gets the hint with its meaning. */
  setTranslatable: (hint: ReplyHint) => void;
  showPronunciationModal: () => void;
};

/** Shows the meaning first, so that the learner can try to find the words; a press reveals them. */
export function HintBubble({ hint, setTranslatable, showPronunciationModal }: HintBubbleProps) {
  const t = useText();
  const theme = useTheme();
  const { learnt } = useTextLanguages();
  const translateButton = useRef<TranslateButtonHandle>(null);
  const [isRevealed, setRevealed] = useState(!hint.textKnown);
  const text = isRevealed ? hint.textLearn : hint.textKnown;

  return (
    <Pressable
      {...pointerOnly}
      onPress={() => translateButton.current?.onTranslatePress()}
      style={[
        styles.bubble,
        { borderColor: theme[isRevealed ? 'color-primary-default' : 'border-basic-color-2'] },
      ]}
    >
      <Text {...(isRevealed && learnt)} size="lg" style={styles.text}>
        {text}
      </Text>
      <Icon
        name="send"
        pack={iconPackEnum.material}
        size="md"
        accessibilityLabel={`${t('components.exercises.pronunciation.', 'title.default')} ${text}`}
        onPress={showPronunciationModal}
      />
      <TranslateButton
        ref={translateButton}
        size="md"
        iconColor={theme['text-hint-color']}
        message={hint}
        setMessage={setTranslatable}
        onTranslate={() => setRevealed(!isRevealed)}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACER_SIZE.md,
    paddingHorizontal: SPACER_SIZE.smd,
    paddingVertical: SPACER_SIZE.xs,
    borderWidth: 2,
    borderRadius: CARD_RADIUS.xl,
    borderBottomRightRadius: 0,
  },
  text: { flex: 1 },
});
