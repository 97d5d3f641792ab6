import { useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { translateText } from '@/core/backend/dataOperations';
import { isWeb } from '@/core/platform/device/device';
import type { AccentCode } from '@/core/records/account';
import type { ChatMessage } from '@/core/records/message';
import { freeModeAtom } from '@/core/state/chatSettingsAtoms';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { GuidedExercise } from './GuidedExercise';
import { useIsExerciseBeside } from './useIsExerciseBeside';

type GuidedInputCardProps = {
  /** What the learner is to say next. */
  chatMessage?: ChatMessage;
  /** Sends the turn that was solved, which a newer one may have followed by then. */
  onCorrect: (turn: ChatMessage) => void | Promise<void>;
  knownLanguage: AccentCode;
  learnLanguage: AccentCode;
  /** Takes no room while there is no exercise. */
  shouldCollapse: boolean;
};

const texts = 'components.ChatColumns.ChatInputCard.GuidedInputCard.';

/** Time to hear the partner first. */
const EXERCISE_DELAY_MS = 2000;
/** A turn that takes longer may never come. */
const PREPARED_TURN_WAIT_MS = 8000;

/** Stands in for the input in guided mode: the learner's answer as a little exercise. */
export function GuidedInputCard(props: GuidedInputCardProps) {
  const { chatMessage, onCorrect, shouldCollapse } = props;
  const { height } = useWindowDimensions();
  const isBeside = useIsExerciseBeside();
  const [shown, setShown] = useState<ChatMessage>();
  const translations = useTranslations(props);
  const isMissing = !chatMessage?.content;
  if (isMissing && shown) setShown(undefined);

  useEffect(() => {
    if (isMissing) return;
    const timer = setTimeout(() => setShown(chatMessage), EXERCISE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [chatMessage, isMissing]);

  async function onLocalCorrect(turn: ChatMessage) {
    try {
      await onCorrect(turn);
      setShown((current) => (current === turn ? undefined : current));
    } catch (error) {
      console.error('The solved turn could not be sent:', error);
    }
  }

  if (!shown && shouldCollapse) return null;
  return (
    // In a low window the partner's last words stay in sight.
    <ScrollView
      // A browser only reads out what comes into a place that was there before. An iPhone would keep
      // how far the last exercise was scrolled.
      key={isWeb ? 'exercise' : shown?.id}
      testID={shown && 'guidedExercise'}
      aria-live="polite"
      style={!isBeside && { maxHeight: 0.6 * height, flexGrow: 0 }}
    >
      {shown ? (
        <>
          <View style={styles.exercise}>
            <GuidedExercise
              key={shown.id}
              turn={shown}
              translation={translations[shown.id]}
              onSolved={() => onLocalCorrect(shown)}
            />
          </View>
          <SpeakFreelyButton />
        </>
      ) : (
        <Waiting height={Math.min(0.2 * height, 200)} />
      )}
    </ScrollView>
  );
}

/** What the turns mean that came without a translation, by their ids. */
function useTranslations({ chatMessage, learnLanguage, knownLanguage }: GuidedInputCardProps) {
  const [translations, setTranslations] = useState<Record<string, string>>({});
  useEffect(() => {
    if (!chatMessage?.content?.textLearn || chatMessage.content.textKnown) return;
    let isWanted = true;
    translateText(chatMessage.content.textLearn, learnLanguage, knownLanguage)
      .then(
        (text) => isWanted && setTranslations((known) => ({ ...known, [chatMessage.id]: text })),
      )
      .catch(() => {}); // the exercise asks once more by itself
    return () => {
      isWanted = false;
    };
  }, [chatMessage, learnLanguage, knownLanguage]);
  return translations;
}

function Waiting({ height }: { height: number }) {
  const t = useText();
  const theme = useTheme();
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PREPARED_TURN_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View aria-live="off" style={{ height, justifyContent: 'center' }}>
      <Text size="xxl" weight="bold" center color={theme['text-primary-disabled-color']}>
        {t(texts, 'loading')}
      </Text>
      {isLate && (
        <View style={styles.corner}>
          <SpeakFreelyButton />
        </View>
      )}
    </View>
  );
}

function SpeakFreelyButton() {
  const t = useText();
  const setFreeMode = useSetAtom(freeModeAtom);
  return (
    <Button
      aria-live="off"
      appearance="ghost"
      size="small"
      onPress={() => setFreeMode(true)}
      style={styles.leave}
    >
      {t(texts, 'switchToFree')}
    </Button>
  );
}

const styles = StyleSheet.create({
  exercise: {
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    paddingHorizontal: SPACER_SIZE.md,
    paddingTop: SPACER_SIZE.sm,
  },
  corner: { position: 'absolute', bottom: 0, left: 0 },
  leave: { alignSelf: 'flex-start', marginTop: -SPACER_SIZE.md, marginBottom: 4, marginLeft: 4 },
});
