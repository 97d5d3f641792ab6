import { StyleSheet, View } from 'react-native';
import { transformPosTag } from '@/core/utils/text';
import { useText } from '@/i18n/useText';
import { useTextLanguages } from '@/i18n/useTextLanguages';
import { TTSButton } from '@/speech/TTSButton';
import { Group } from '@/ui/base/Group';
import { Modal } from '@/ui/base/Modal';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { Spinner } from '@/ui/progress/Spinner';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { Failure } from './Failure';
import { useWordDetails, type WordOfDialog } from './useWordDetails';
import { FavoriteStar } from './WordCard';

const PREFIX = 'components.Modals.wordElementModal.';

type WordElementModalProps = WordOfDialog & {
  favorite?: boolean;
  setVisible: (visible: boolean) => void;
  favoriteToggle: () => void;
};

/** All about a word: its meaning, its sound, and a sentence with it. */
export function WordElementModal(props: WordElementModalProps) {
  const { visible, word, type, favorite, setVisible, favoriteToggle } = props;
  const { textLearn, textKnown } = word;
  const t = useText();
  const theme = useTheme();
  const { learnt, known } = useTextLanguages();
  const { example, hasFailed, translateAndSetExample } = useWordDetails(props);
  const hint = theme['text-hint-color'];
  const partOfSpeech = transformPosTag(type);
  const hideModal = () => setVisible(false);

  const failure = hasFailed && <Failure onRetry={translateAndSetExample} />;
  const frame = {
    'aria-label': textLearn,
    visible,
    canClose: true,
    onClose: hideModal,
  };
  if (textKnown === undefined) {
    return (
      <Modal {...frame}>
        <View style={styles.waiting}>{failure || <Spinner size="large" />}</View>
      </Modal>
    );
  }
  return (
    <Modal
      {...frame}
      footer={
        <Group position="right">
          <Button appearance="outline" onPress={hideModal}>
            {t(PREFIX, 'ok')}
          </Button>
        </Group>
      }
    >
      <Text {...learnt} category="h4" weight="bold" role="heading" style={styles.word}>
        {textLearn}
        {partOfSpeech !== 'none' && (
          <Text {...known} category="p1" color={hint}>
            {` [${t('components.posTranslations.', partOfSpeech)}]`}
          </Text>
        )}
      </Text>
      <Text size="lg" italics color={hint}>
        {textKnown}
      </Text>
      <View style={styles.controls}>
        <TTSButton text={textLearn} ttsButtonType="vocabulary" />
        <FavoriteStar textLearn={textLearn} favorite={favorite} onPress={favoriteToggle} />
      </View>
      <Text weight="bold">{t(PREFIX, 'example')}</Text>
      {example ? (
        <View>
          <Text {...learnt}>{example.exampleSentenceLearnLanguage}</Text>
          <Text italics color={hint}>
            {example.exampleSentenceKnownLanguage}
          </Text>
        </View>
      ) : (
        failure || <Spinner style={styles.example} />
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({
  word: { marginRight: SPACER_SIZE.xl },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACER_SIZE.xl,
    marginVertical: SPACER_SIZE.md,
  },
  waiting: { paddingVertical: SPACER_SIZE.xxl },
  // About as high as the two lines that take its place.
  example: { height: SPACER_SIZE.xxl },
});
