import { useAtomValue } from 'jotai';
import { Keyboard, StyleSheet } from 'react-native';
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
import { showMicInputHintAtom } from '@/core/state/chatScreenAtoms';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { Card } from '@/ui/base/Card';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { SPACER_SIZE } from '@/ui/theme/sizes';

const rise: CSSAnimationKeyframes = {
  from: { opacity: 0, transform: [{ translateY: 24 }] },
  to: { opacity: 1, transform: [{ translateY: 0 }] },
};

/** Whoever starts a chat by typing hears that talking helps more. */
export function MicRecommendation() {
  const t = useText();
  const isBig = useIsBigScreen();
  const isStill = useReducedMotion();
  const isShown = useAtomValue(showMicInputHintAtom);
  if (!isShown) return null;
  return (
    <Animated.View
      style={[
        isBig ? styles.big : styles.small,
        !isStill && { animationName: rise, animationDuration: 250 },
      ]}
    >
      <Card radius="xxl" padding="md" shadow="md" onPress={Keyboard.dismiss} style={styles.card}>
        <Icon name="mic-outline" />
        <Text style={styles.text}>{t('screens.chat.index.', 'micRecommendation')}</Text>
      </Card>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  big: { alignSelf: 'flex-start', marginLeft: SPACER_SIZE.sm },
  small: { marginLeft: SPACER_SIZE.xxl, marginRight: SPACER_SIZE.md },
  card: { flexDirection: 'row', alignItems: 'center', gap: SPACER_SIZE.sm },
  text: { flexShrink: 1 },
});
