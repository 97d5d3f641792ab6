import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { mxTrack } from '@/accounts/tracking/tracking';
import { mixpanelEvents } from '@/core/config/constants';
import { KEYS_STRING } from '@/core/config/dataNames';
import { isWeb } from '@/core/platform/device/device';
import type { ChatMessage } from '@/core/records/message';
import { chatWidthAtom } from '@/core/state/chatScreenAtoms';
import { autoExpandLastSuggestionAtom } from '@/core/state/chatSettingsAtoms';
import { set } from '@/core/storage/keyValueStore';
import { isBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { pointerOnly } from '@/ui/base/pointerOnly';
import { CARD_RADIUS, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { wordPopoverAtom } from '../words/wordPopover';
import { CorrectionExercise } from './CorrectionExercise';
import { CorrectionPanel, type Meaning } from './CorrectionPanel';
import { VerdictLine } from './VerdictLine';
import { getVerdict } from './verdicts';

type CorrectionProps = {
  chatMessage: ChatMessage;
  isInLastTwoMessages: boolean;
  /** The learner has opened it, and it is drawn. */
  onOpened: () => void;
};

/** What the tutor found in a learner's message; opens to show the better sentence and why. */
export function Correction({ chatMessage, isInLastTwoMessages, onOpened }: CorrectionProps) {
  const { correctionStatus = '' } = chatMessage.content;
  const verdict = getVerdict(correctionStatus);
  const t = useText();
  const theme = useTheme();
  const opensByItself = useAtomValue(autoExpandLastSuggestionAtom) && isInLastTwoMessages;
  const closeWord = useSetAtom(wordPopoverAtom);
  const window = useWindowDimensions();
  const isBig = isBigScreen(window.width);
  const row = (useAtomValue(chatWidthAtom) || window.width) - 2 * SPACER_SIZE.sm;
  // Half a phone's width would break the words of the better sentence.
  const openWidth: ViewStyle =
    isWeb && isBig
      ? { minWidth: '100%', maxWidth: row / 2 }
      : { width: 0.9 * row, maxWidth: '100%' };
  /** The learner's own choice; until they make one, the setting decides. */
  const [showExplanation, setShowExplanation] = useState<boolean>();
  const isOpen = verdict.hasSuggestion && (showExplanation ?? opensByItself);
  const [meaning, setMeaning] = useState<Meaning>({ text: '', isShown: false });
  const [isExerciseOpen, setExerciseOpen] = useState(false);

  useEffect(() => {
    if (verdict.hasSuggestion) set(KEYS_STRING.FIRST_EXPLANATION_SHOWN, 'true');
  }, [verdict.hasSuggestion]);

  const reportOpening = useEffectEvent(onOpened);
  useLayoutEffect(() => {
    if (showExplanation) reportOpening();
  }, [showExplanation]);

  const open = () => {
    closeWord(null);
    setShowExplanation(true);
    mxTrack({ event: mixpanelEvents.correctionsOpened, properties: { correctionStatus } });
  };
  const close = () => setShowExplanation(false);
  const card = [
    styles.card,
    {
      backgroundColor: theme['background-basic-color-1'],
      borderColor: theme['border-basic-color-2'],
    },
  ];
  const arrow = { size: 20, color: theme['color-primary-default'] };

  if (!verdict.hasSuggestion) {
    return (
      <View style={card}>
        <VerdictLine verdict={verdict} chatMessage={chatMessage} />
      </View>
    );
  }
  return (
    <>
      {isOpen ? (
        <Pressable {...pointerOnly} onPress={close} style={[card, styles.open, openWidth]}>
          <CorrectionPanel
            grammarCorrection={chatMessage.content}
            meaning={meaning}
            setMeaning={setMeaning}
            onCorrectMe={() => setExerciseOpen(true)}
          />
          <View style={styles.arrow}>
            <Icon
              name="arrow-ios-upward-outline"
              {...arrow}
              accessibilityLabel={t('common.', 'close')}
              aria-expanded
              onPress={close}
            />
          </View>
        </Pressable>
      ) : (
        <Pressable role="button" aria-expanded={false} onPress={open} style={card}>
          <VerdictLine verdict={verdict} chatMessage={chatMessage} />
          <View style={styles.arrow}>
            <Icon name="arrow-ios-downward-outline" {...arrow} />
          </View>
        </Pressable>
      )}
      {/* Newer messages may close the panel while the learner speaks. */}
      {isExerciseOpen && (
        <CorrectionExercise
          chatMessage={chatMessage}
          translation={meaning.text}
          onClose={() => setExerciseOpen(false)}
          onCorrected={() => {
            setExerciseOpen(false);
            setShowExplanation(false);
          }}
        />
      )}
    </>
  );
}

/** As high as the place that is kept until the correction comes, so that nothing moves then. */
export const CLOSED_HEIGHT = 34;

const styles = StyleSheet.create({
  card: {
    minHeight: CLOSED_HEIGHT,
    justifyContent: 'center',
    borderWidth: 2,
    borderBottomLeftRadius: CARD_RADIUS.xxl,
    borderBottomRightRadius: CARD_RADIUS.xxl,
  },
  open: { padding: SPACER_SIZE.smd },
  arrow: { position: 'absolute', top: 4, right: SPACER_SIZE.sm },
});
