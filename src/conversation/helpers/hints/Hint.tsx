import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { HELPER_TEXTS } from '../helperIDs';
import type { HintScene, ReplyHint } from './fetchHints';
import { HintBubble } from './HintBubble';
import { HintExercise } from './HintExercise';
import { useHints } from './useHints';

/** A few replies that would fit. Whoever says one aloud finds it in the input, ready to send. */
export function Hint(scene: HintScene) {
  const t = useText();
  const { hints, step, generateNewHints, updateHint } = useHints(scene);
  /** Stays the same while it is practised, also when new hints come. */
  const [practised, setPractised] = useState<ReplyHint>();

  return (
    <View style={styles.tab}>
      <View aria-live="polite" collapsable={false} style={styles.hints}>
        {(step === 'loading' || step === 'waiting') && (
          <Text category="h6" weight="bold" center>
            {t(HELPER_TEXTS, step === 'loading' ? 'hint.loadingHints' : 'hint.wait')}
          </Text>
        )}
        {step === 'failed' && (
          <Text status="danger" center>
            {t('common.', 'error')}
          </Text>
        )}
        {step === 'done' && hints.length === 0 && (
          <Text size="xl" center>
            {t(HELPER_TEXTS, 'hint.noHints')}
          </Text>
        )}
        {step === 'done' &&
          hints.map((hint) => (
            <HintBubble
              key={hint.textLearn}
              hint={hint}
              setTranslatable={updateHint}
              showPronunciationModal={() => setPractised(hint)}
            />
          ))}
      </View>
      <Button
        size="small"
        loading={step === 'loading'}
        disabled={step === 'waiting'}
        onPress={generateNewHints}
        style={styles.more}
      >
        {t(HELPER_TEXTS, 'hint.moreHints')}
      </Button>
      {practised && <HintExercise hint={practised} onClose={() => setPractised(undefined)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { gap: SPACER_SIZE.sm },
  // As high as three short hints, so that the button stays in its place while they load.
  hints: { minHeight: 132, gap: SPACER_SIZE.xs, justifyContent: 'center' },
  more: { alignSelf: 'center' },
});
