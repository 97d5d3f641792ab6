import { useSetAtom, useStore } from 'jotai';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { textTypes } from '@/core/config/dataNames';
import type { ChatMessage } from '@/core/records/message';
import { rewardedMessagesAtom } from '@/core/state/chatScreenAtoms';
import { t as lookUp } from '@/i18n/text';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { showToast } from '@/ui/dialogs/toast';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { onCorrectionUpdateSetMessage, onSubmitEditingHandler } from '../messageUpdates';
import { type TextSide, TranslateButton } from '../TranslateButton';
import { CorrectionOverview } from './CorrectionOverview';
import { CorrectMeModal } from './CorrectMeModal';
import { Explanation } from './Explanation';

type CorrectionPanelProps = {
  chatMessage: ChatMessage;
  /** The learner has said the better sentence. */
  onCorrected: () => void;
};

/** Leaves time to see the last word turn green. */
const CORRECTED_DELAY = 1300;

/** The better sentence, why it is better, and a way to say it. */
export function CorrectionPanel({ chatMessage, onCorrected }: CorrectionPanelProps) {
  const { content } = chatMessage;
  const { correction = '', correctionStatus } = content;
  const t = useText();
  const theme = useTheme();
  const [translation, setTranslation] = useState('');
  const [side, setSide] = useState<TextSide>(textTypes.LEARN);
  const [isExerciseOpen, setExerciseOpen] = useState(false);
  const correctMessage = useCorrectMessage(chatMessage);
  const isCorrected = correctionStatus === 'corrected';
  const shouldShowOriginalMessage = isCorrected && Boolean(content.originalMessage);

  const handleCorrect = (...result: SaidCorrection) =>
    setTimeout(() => {
      correctMessage(...result);
      setExerciseOpen(false);
      onCorrected();
    }, CORRECTED_DELAY);

  return (
    <View style={styles.panel}>
      {correctionStatus === 'bigdiff' && (
        <Text italics color={theme['color-basic-600']}>
          {t('components.ChatMessages.ChatMessage.', 'sayThis')}
        </Text>
      )}
      <View style={styles.sentence}>
        <View style={styles.text}>
          {side === textTypes.LEARN ? (
            <CorrectionOverview
              grammarCorrection={content}
              shouldShowOriginalMessage={shouldShowOriginalMessage}
            />
          ) : (
            <Text size="xl">{translation}</Text>
          )}
        </View>
        {!shouldShowOriginalMessage && (
          <TranslateButton
            message={{ textLearn: correction, textKnown: translation }}
            setMessage={({ textKnown }) => setTranslation(textKnown ?? '')}
            onTranslate={() =>
              setSide(side === textTypes.LEARN ? textTypes.KNOWN : textTypes.LEARN)
            }
            iconColor={theme['color-primary-default']}
          />
        )}
      </View>
      <Explanation explanation={content.explanation} />
      {!isCorrected && (
        <Button
          size="small"
          appearance="outline"
          icon={<Icon name="done-all-outline" size="smd" />}
          onPress={() => setExerciseOpen(true)}
          style={styles.button}
        >
          {t('components.ChatMessages.ChatMessage.', 'correctMe')}
        </Button>
      )}
      <CorrectMeModal
        visible={isExerciseOpen}
        onClose={() => setExerciseOpen(false)}
        correction={correction}
        translation={translation}
        onCorrect={handleCorrect}
      />
    </View>
  );
}

type SaidCorrection = [pronounced: string, translation: string | undefined, isEdited: boolean];

/** Puts the better sentence in the place of the learner's own. One with another sense is sent anew. */
function useCorrectMessage(chatMessage: ChatMessage) {
  const store = useStore();
  const setRewarded = useSetAtom(rewardedMessagesAtom);
  return (...[pronounced, translation, isEdited]: SaidCorrection) => {
    setRewarded((ids) => [...ids, chatMessage.id]);
    onCorrectionUpdateSetMessage(store, chatMessage.id, {
      correctionStatus: 'corrected',
      correction: pronounced,
      originalMessage: chatMessage.content.textLearn,
      textLearn: pronounced,
      // Without a new one the meaning of the old sentence must not stay.
      textKnown: translation ?? '',
    });
    if (!isEdited) return;
    onSubmitEditingHandler(store, pronounced, chatMessage).catch((error) => {
      console.error('The mended message could not be sent:', error);
      const text1 = lookUp('components.ChatColumns.MessageColumn.ChatInput.', 'recordingFailed');
      showToast({ type: 'error', text1 });
    });
  };
}

const styles = StyleSheet.create({
  panel: { gap: SPACER_SIZE.smd },
  sentence: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACER_SIZE.md, marginRight: 24 },
  text: { flexShrink: 1 },
  button: { alignSelf: 'center' },
});
