import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
import type { ChatMessageContent } from '@/core/records/message';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { CARD_RADIUS, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { TranslateButton } from '../TranslateButton';
import { CorrectionOverview } from './CorrectionOverview';
import { Explanation } from './Explanation';

/** What the better sentence means, once the learner has asked. */
export type Meaning = { text: string; isShown: boolean };

type CorrectionPanelProps = {
  grammarCorrection: ChatMessageContent;
  meaning: Meaning;
  setMeaning: (change: (meaning: Meaning) => Meaning) => void;
  /** The learner wants to say the better sentence. */
  onCorrectMe: () => void;
};

const zoomIn: CSSAnimationKeyframes = {
  from: { opacity: 0, transform: [{ translateY: 24 }, { scale: 0.8 }] },
  to: { opacity: 1, transform: [{ translateY: 0 }, { scale: 1 }] },
};

/** The better sentence, why it is better, and a way to say it. */
export function CorrectionPanel(props: CorrectionPanelProps) {
  const { grammarCorrection, meaning, setMeaning, onCorrectMe } = props;
  const { correction = '', correctionStatus, originalMessage, explanation } = grammarCorrection;
  const t = useText();
  const theme = useTheme();
  const isStill = useReducedMotion();
  const isCorrected = correctionStatus === 'corrected';
  const shouldShowOriginalMessage = isCorrected && Boolean(originalMessage);

  return (
    <Animated.View
      style={[styles.panel, !isStill && { animationName: zoomIn, animationDuration: 200 }]}
    >
      {correctionStatus === 'bigdiff' && (
        <Text italics color={theme['color-basic-600']}>
          {t('components.ChatMessages.ChatMessage.', 'sayThis')}
        </Text>
      )}
      <View style={styles.sentence}>
        <View style={styles.text}>
          {meaning.isShown && !shouldShowOriginalMessage ? (
            <Text size="xl">{meaning.text}</Text>
          ) : (
            <CorrectionOverview
              grammarCorrection={grammarCorrection}
              shouldShowOriginalMessage={shouldShowOriginalMessage}
            />
          )}
        </View>
        {!shouldShowOriginalMessage && (
          <View style={styles.translate}>
            <TranslateButton
              message={{ textLearn: correction, textKnown: meaning.text }}
              setMessage={({ textKnown = '' }) =>
                setMeaning((old) => ({ ...old, text: textKnown }))
              }
              onTranslate={() => setMeaning((old) => ({ ...old, isShown: !old.isShown }))}
              size="lg"
              iconColor={theme['color-primary-default']}
              style={{
                backgroundColor: theme['background-basic-color-0'],
                borderRadius: CARD_RADIUS.sm,
              }}
            />
          </View>
        )}
      </View>
      <Explanation explanation={explanation} />
      {!isCorrected && (
        <Button
          size="small"
          appearance="outline"
          icon={<Icon name="done-all-outline" size="smd" />}
          onPress={onCorrectMe}
          style={styles.button}
        >
          {t('components.ChatMessages.ChatMessage.', 'correctMe')}
        </Button>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: SPACER_SIZE.smd },
  sentence: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACER_SIZE.md, marginRight: 24 },
  text: { flexShrink: 1 },
  translate: { bottom: 4 },
  button: { alignSelf: 'center' },
});
