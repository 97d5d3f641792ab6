import { StyleSheet, View } from 'react-native';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { Spinner } from '@/ui/progress/Spinner';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { BIG_CARD_PADDING } from '../card/cardSizes';
import { generateRandomConversationParams } from './randomScene';
import { SceneCard } from './SceneCard';
import { useSceneCreation } from './useSceneCreation';

type SceneQuestionCardProps = {
  onYesPressed: () => void;
  /** Called with false, it closes the builder. */
  setStartedCustomScene: (isOpen: boolean) => void;
};

/** Whether the learner has a topic in mind. Without one, a prepared scene starts at once. */
export function SceneQuestionCard({ onYesPressed, setStartedCustomScene }: SceneQuestionCardProps) {
  const t = useText();
  const theme = useTheme();
  const close = () => setStartedCustomScene(false);
  const { isCreating, hasFailed, create } = useSceneCreation(close);
  return (
    <SceneCard>
      <Text category="s1" center>
        {t('components.ChatCard.customSceneCard.', 'title')}
      </Text>
      <View style={styles.back}>
        <Icon
          name="chevron-left"
          accessibilityLabel={t('common.', 'back')}
          color={isCreating ? undefined : theme['text-basic-color']}
          disabled={isCreating}
          onPress={close}
        />
      </View>
      <View style={styles.question}>
        <Text category="h6" center>
          {t('components.ChatCard.customSceneCard.', 'description')}
        </Text>
        {isCreating && <Spinner size="large" />}
        {hasFailed && (
          <Text role="alert" center color={theme['color-basic-500']}>
            There was an error creating the conversation. Please try again later.
          </Text>
        )}
      </View>
      <View style={styles.answers}>
        <Button
          appearance="outline"
          size="small"
          disabled={isCreating}
          onPress={() => create(generateRandomConversationParams())}
          style={styles.answer}
        >
          {t('components.ChatCard.customSceneCard.', 'buttonNo')}
        </Button>
        <Button size="small" disabled={isCreating} onPress={onYesPressed} style={styles.answer}>
          {t('components.ChatCard.customSceneCard.', 'buttonYes')}
        </Button>
      </View>
    </SceneCard>
  );
}

const styles = StyleSheet.create({
  back: { position: 'absolute', top: BIG_CARD_PADDING, left: SPACER_SIZE.md },
  question: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACER_SIZE.md },
  answers: { flexDirection: 'row', gap: SPACER_SIZE.smd },
  answer: { flex: 1 },
});
