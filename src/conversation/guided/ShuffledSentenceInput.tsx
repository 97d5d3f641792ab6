import { StyleSheet, View } from 'react-native';
import { useText } from '@/i18n/useText';
import { AlertShakeWrapper } from '@/speech/rewards/AlertShakeWrapper';
import { EmojiReward } from '@/speech/rewards/EmojiReward';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Button, type ButtonProps } from '@/ui/controls/Button';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { ICON_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { useWordOrderExercise, type WordOrderExercise } from './useWordOrderExercise';
import { AvailableWords, SelectedWords } from './WordButtons';

type ShuffledSentenceInputProps = WordOrderExercise & {
  /** What the sentence means. */
  translation?: string;
  /** A round button that sends, or one with a label. */
  actionButtonType?: 'send' | 'submit';
  showHeader?: boolean;
  minimumDisplayLines?: number;
};

const texts = 'components.exercises.shuffledSentenceInput.';

const statuses = { default: 'primary', success: 'success', mistake: 'danger' } as const;

/** The learner builds a sentence by pressing its words in the right order. */
export function ShuffledSentenceInput(props: ShuffledSentenceInputProps) {
  return <Exercise key={props.answerSentenceWords.join(' ')} {...props} />;
}

function Exercise(props: ShuffledSentenceInputProps) {
  const { translation, actionButtonType = 'submit' } = props;
  const { showHeader = true, minimumDisplayLines = 1 } = props;
  const t = useText();
  const theme = useTheme();
  const { result, ...exercise } = useWordOrderExercise(props);

  return (
    <View style={styles.column}>
      {showHeader && (
        <Text size="xxl" weight="bold" center aria-live="polite">
          {t(texts, `title.${result}`)}
        </Text>
      )}
      <SelectedWords
        words={exercise.row}
        minimumLines={minimumDisplayLines}
        deselectWord={exercise.deselect}
      />
      {translation ? (
        <Text size="lg" italics center color={theme['text-hint-color']}>
          {translation}
        </Text>
      ) : null}
      <AvailableWords words={exercise.pool} selectWord={exercise.select} />
      {exercise.offersHint && (
        <Button appearance="ghost" size="small" onPress={exercise.handleGetHint}>
          {t(texts, 'hint')}
        </Button>
      )}
      <AlertShakeWrapper animateCondition={result === 'mistake'}>
        <CheckAnswerButton
          aria-live="off"
          actionButtonType={actionButtonType}
          status={statuses[result]}
          onPress={exercise.checkAnswer}
        />
      </AlertShakeWrapper>
      {result === 'success' && !exercise.wasHinted && (
        <EmojiReward count={2} hashNumber={0} style={styles.reward} />
      )}
    </View>
  );
}

type CheckAnswerButtonProps = ButtonProps & { actionButtonType: 'send' | 'submit' };

function CheckAnswerButton({ actionButtonType, ...button }: CheckAnswerButtonProps) {
  const t = useText();
  const theme = useTheme();
  if (actionButtonType === 'submit') return <Button {...button}>{t(texts, 'submit')}</Button>;
  return (
    <Button
      {...button}
      accessibilityLabel={t(texts, 'submit')}
      icon={
        <Icon name="send" pack={iconPackEnum.material} color={theme['color-secondary-default']} />
      }
      style={{ width: ICON_SIZE.xxl, height: ICON_SIZE.xxl }}
    />
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACER_SIZE.sm },
  reward: { position: 'absolute', bottom: ICON_SIZE.xxl, zIndex: 1000, pointerEvents: 'none' },
});
