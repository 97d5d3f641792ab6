import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { userAccountAtom } from '@/core/state/appAtoms';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { generateRandomConversationParams } from './randomScene';
import { SceneBuilderInput } from './SceneBuilderInput';
import { SceneCard } from './SceneCard';
import { SceneQuestionCard } from './SceneQuestionCard';
import { type Scene, useSceneCreation } from './useSceneCreation';

const emptyScene: Scene = { chatTopic: '', chatPartner: '', chatLocation: '' };

type SceneBuilderHelperProps = {
  /** Called with false, it closes the builder. */
  setStartedCustomScene: (isOpen: boolean) => void;
};

/** Makes a conversation about whatever the learner likes. */
export function SceneBuilderHelper({ setStartedCustomScene }: SceneBuilderHelperProps) {
  const t = useText();
  const theme = useTheme();
  const country = useAtomValue(userAccountAtom)?.mainLanguage ?? '';
  const [isFormOpen, setIsFormOpen] = useState(false);
  const [scene, setScene] = useState(emptyScene);
  const [lacksTopic, setLacksTopic] = useState(false);
  if (lacksTopic && scene.chatTopic) setLacksTopic(false);
  const [wasRefused, setWasRefused] = useState(false);
  const { isCreating, hasFailed, create } = useSceneCreation(
    () => setStartedCustomScene(false),
    () => setWasRefused(true),
  );

  if (!isFormOpen) {
    return (
      <SceneQuestionCard
        onYesPressed={() => setIsFormOpen(true)}
        setStartedCustomScene={setStartedCustomScene}
      />
    );
  }

  const fieldOf = (part: keyof Scene) => ({
    value: scene[part],
    onChangeText: (text: string) => setScene((current) => ({ ...current, [part]: text })),
  });

  const handleShufflePress = () => setScene(generateRandomConversationParams());

  function start() {
    setLacksTopic(!scene.chatTopic);
    if (scene.chatTopic) create(scene);
  }

  return (
    <SceneCard>
      <View style={styles.header}>
        <Icon
          name="chevron-left"
          accessibilityLabel={t('common.', 'back')}
          color={theme['text-basic-color']}
          onPress={() => setIsFormOpen(false)}
        />
        <Pressable role="button" onPress={handleShufflePress} style={styles.shuffle}>
          <Text size="sm">{t('components.SceneBuilderHelper.newSceneView.', 'shuffle')}</Text>
          <Icon name="shuffle-2" size="sm" color={theme['text-basic-color']} />
        </Pressable>
      </View>
      <View style={styles.fields}>
        <SceneBuilderInput
          {...fieldOf('chatTopic')}
          label={`${t('components.SceneBuilderHelper.newSceneView.', 'about')} *`}
          placeholder={t('components.SceneBuilderHelper.newSceneView.', 'aboutPlaceholder')}
          status={lacksTopic ? 'danger' : 'primary'}
          error={
            lacksTopic
              ? t('components.SceneBuilderHelper.newSceneView.', 'topicRequired')
              : undefined
          }
        />
        <SceneBuilderInput
          {...fieldOf('chatPartner')}
          label={t('components.SceneBuilderHelper.newSceneView.', 'with')}
          placeholder={t('components.SceneBuilderHelper.newSceneView.', 'withPlaceholder')}
        />
        <SceneBuilderInput
          {...fieldOf('chatLocation')}
          label={t('components.SceneBuilderHelper.newSceneView.', 'in')}
          placeholder={t('components.SceneBuilderHelper.newSceneView.', 'inPlaceholder', {
            country: t('helpers.', `countryNames.${country}`),
          })}
        />
      </View>
      {wasRefused && (
        <Text role="alert" size="sm" status="danger">
          {t('components.SceneBuilderHelper.newSceneView.', 'unsafeScene')}
        </Text>
      )}
      {hasFailed && (
        <Text role="alert" size="sm" status="danger">
          {t('common.', 'error')}
        </Text>
      )}
      <Button size="small" loading={isCreating} onPress={start} style={styles.start}>
        {t('components.SceneBuilderHelper.newSceneView.', 'start')}
      </Button>
    </SceneCard>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  shuffle: { flexDirection: 'row', alignItems: 'center', gap: SPACER_SIZE.xs },
  fields: { gap: SPACER_SIZE.sm, marginTop: SPACER_SIZE.xs },
  start: { marginTop: 'auto' },
});
