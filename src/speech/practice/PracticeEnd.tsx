import { StyleSheet, View } from 'react-native';
import { WORD_USAGE_LEVEL } from '@/core/config/constants';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import type { usePractice } from './usePractice';

const PREFIX = 'screens.chat.prepare.';

/** With more than this share right at the first try, the learner hears so. */
const GOOD_SHARE = 0.7;

type PracticeEndProps = {
  practice: ReturnType<typeof usePractice>;
  onFinish: () => void;
};

/** Says how it went, or why there is nothing to practise, and offers to go on. */
export function PracticeEnd({ practice, onFinish }: PracticeEndProps) {
  const t = useText();
  const { drawing, hasFinished, firstTries, count } = practice;

  function getProblem() {
    if (drawing.state === 'failed') return t('common.', 'error');
    if (drawing.state !== 'noWords') return undefined;
    const isFavorite = drawing.list === WORD_USAGE_LEVEL.FAVORITE;
    return t('screens.progressOverview.', isFavorite ? 'nothingFavorite' : 'nothing');
  }
  const summary =
    firstTries / count > GOOD_SHARE
      ? t(PREFIX, 'studyTypeFlashCards.backTitleFirstTry', { count: firstTries })
      : t(PREFIX, 'studyTypeFlashCards.backTitleCorrect', { count });

  return (
    <>
      <Text size="lg" weight="bold" center aria-live="polite">
        {hasFinished ? summary : getProblem()}
      </Text>
      {hasFinished && (
        <Text center aria-live="polite">
          {getProblem() ?? t(PREFIX, 'studyTypeFlashCards.backDescPractice')}
        </Text>
      )}
      <View aria-live="off" style={styles.buttons}>
        {(hasFinished || drawing.state === 'failed') && (
          <Button
            appearance="outline"
            icon={<Icon name="restart" pack={iconPackEnum.materialCommunity} />}
            onPress={hasFinished ? practice.restart : practice.retry}
          >
            {hasFinished ? t(PREFIX, 'studyTypeFlashCards.restart') : t('common.', 'tryAgain')}
          </Button>
        )}
        {hasFinished && (
          <Button
            appearance="outline"
            icon={<Icon name="card-plus-outline" pack={iconPackEnum.materialCommunity} />}
            loading={drawing.state === 'running'}
            onPress={practice.more}
          >
            {t(PREFIX, 'studyTypeFlashCards.more')}
          </Button>
        )}
      </View>
      <Button aria-live="off" onPress={onFinish}>
        {t(PREFIX, 'studyPhase2.finish1')}
      </Button>
    </>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: SPACER_SIZE.sm } });
