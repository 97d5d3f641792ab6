import { StyleSheet, View } from 'react-native';
import { isWeb } from '@/core/platform/device/device';
import type { ChatMessageContent } from '@/core/records/message';
import { useText } from '@/i18n/useText';
import { useTextLanguages } from '@/i18n/useTextLanguages';
import { Text } from '@/ui/base/Text';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { getCorrectionDiff } from './correctionDiff';

type CorrectionOverviewProps = {
  grammarCorrection: ChatMessageContent;
  /** The learner has put the better sentence in the place of their own. */
  shouldShowOriginalMessage: boolean;
};

/** The better sentence, with what is new in it; beside the learner's own once they have said it. */
export function CorrectionOverview({
  grammarCorrection,
  shouldShowOriginalMessage,
}: CorrectionOverviewProps) {
  const t = useText();
  const { learnt } = useTextLanguages();
  const { correction = '', originalMessage = '', textLearn = '' } = grammarCorrection;
  if (!shouldShowOriginalMessage) {
    return <CorrectionButtonRow messageValue={textLearn} correction={correction} />;
  }
  return (
    <View style={styles.versions}>
      <View style={styles.version}>
        <Label text={t('components.ChatMessages.ChatMessage.', 'original')} />
        <Text {...learnt} size="xl">
          {originalMessage}
        </Text>
      </View>
      <View style={styles.version}>
        <Label text={t('components.ChatMessages.ChatMessage.', 'corrected')} />
        <CorrectionButtonRow messageValue={originalMessage} correction={textLearn} />
      </View>
    </View>
  );
}

function Label({ text }: { text: string }) {
  const theme = useTheme();
  return <Text italics color={theme['color-basic-600']}>{`${text}: `}</Text>;
}

/** One sentence in which the changes stand out. Who listens hears it without what was struck. */
function CorrectionButtonRow({
  messageValue,
  correction,
}: {
  messageValue: string;
  correction: string;
}) {
  const theme = useTheme();
  const { learnt } = useTextLanguages();
  return (
    // Phones read a text as one, browsers piece by piece.
    <Text {...learnt} size="xl" accessibilityLabel={isWeb ? undefined : correction}>
      {getCorrectionDiff(messageValue, correction).map(({ text, look }, place) => (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a sentence keep their places
          key={place}
          weight={look === 'plain' ? '400' : '800'}
          strikeThrough={look === 'removed'}
          aria-hidden={look === 'removed'}
          color={theme[look === 'removed' ? 'color-danger-500' : 'text-basic-color']}
        >
          {text}
        </Text>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  versions: { gap: SPACER_SIZE.smd },
  version: { gap: SPACER_SIZE.xs },
});
