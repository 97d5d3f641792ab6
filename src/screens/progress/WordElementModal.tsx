import { useSetAtom } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { modalVisibleAtom } from '@/core/state/appAtoms';
import { transformPosTag } from '@/core/utils/text';
import { useText } from '@/i18n/useText';
import type { Word } from '@/learning/progress/words';
import { TTSButton } from '@/speech/TTSButton';
import { Group } from '@/ui/base/Group';
import { Modal } from '@/ui/base/Modal';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { Spinner } from '@/ui/display/Spinner';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { useWordDetails } from './useWordDetails';
import { FavoriteStar } from './WordCard';

const PREFIX = 'components.Modals.wordElementModal.';

type WordElementModalProps = {
  visible: boolean;
  word: Word;
  onClose: () => void;
  favoriteToggle: () => void;
};

/** All about a word: its meaning, its sound, and a sentence with it. */
export function WordElementModal(props: WordElementModalProps) {
  const { visible, word, onClose, favoriteToggle } = props;
  const t = useText();
  const theme = useTheme();
  const setModalVisible = useSetAtom(modalVisibleAtom);
  const { state, textKnown, example, retry } = useWordDetails(word, visible);
  const hint = theme['text-hint-color'];
  const partOfSpeech = transformPosTag(word.tag);

  return (
    <Modal
      aria-label={word.text}
      visible={visible}
      setModalVisibleAtom={setModalVisible}
      canClose
      onClose={onClose}
      footer={
        <Group position="right">
          <Button appearance="outline" onPress={onClose}>
            {t(PREFIX, 'ok')}
          </Button>
        </Group>
      }
    >
      <Text category="h4" weight="bold" role="heading" style={styles.word}>
        {word.text}
        {partOfSpeech !== 'none' && (
          <Text category="p1" color={hint}>
            {` [${t('components.posTranslations.', partOfSpeech)}]`}
          </Text>
        )}
      </Text>
      {textKnown && (
        <Text size="lg" italics color={hint}>
          {textKnown}
        </Text>
      )}
      <View style={styles.controls}>
        <TTSButton text={word.text} ttsButtonType="vocabulary" />
        <FavoriteStar word={word} onPress={favoriteToggle} />
      </View>
      {example && (
        <View>
          <Text weight="bold">{t(PREFIX, 'example')}</Text>
          <Text>{example.exampleSentenceLearnLanguage}</Text>
          <Text italics color={hint}>
            {example.exampleSentenceKnownLanguage}
          </Text>
        </View>
      )}
      {state === 'loading' && <Spinner />}
      {state === 'failed' && (
        <View role="alert" style={styles.problem}>
          <Text center color={hint}>
            {t('common.', 'error')}
          </Text>
          <Button appearance="ghost" size="small" onPress={retry}>
            {t('common.', 'tryAgain')}
          </Button>
        </View>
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
  problem: { alignItems: 'center', gap: SPACER_SIZE.sm },
});
