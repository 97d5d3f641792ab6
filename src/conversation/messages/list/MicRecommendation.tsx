import { useAtomValue } from 'jotai';
import { Keyboard, Pressable, StyleSheet } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { showMicInputHintAtom } from '@/core/state/chatScreenAtoms';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { Card } from '@/ui/base/Card';
import { Icon } from '@/ui/base/Icon';
import { pointerOnly } from '@/ui/base/pointerOnly';
import { Text } from '@/ui/base/Text';
import { SPACER_SIZE } from '@/ui/theme/sizes';

/** Whoever starts a chat by typing hears that talking helps more. */
export function MicRecommendation() {
  const t = useText();
  const isBig = useIsBigScreen();
  const isShown = useAtomValue(showMicInputHintAtom);
  if (!isShown) return null;
  return (
    <Animated.View entering={FadeInDown.duration(250)} exiting={FadeOutDown.duration(250)}>
      <Pressable
        {...pointerOnly}
        onPress={Keyboard.dismiss}
        style={isBig ? styles.big : styles.small}
      >
        <Card radius="xxl" padding="md" shadow="md" onPress={Keyboard.dismiss} style={styles.card}>
          <Icon name="mic-outline" />
          <Text style={styles.text}>{t('screens.chat.index.', 'micRecommendation')}</Text>
        </Card>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  big: { alignItems: 'flex-start', paddingLeft: SPACER_SIZE.sm },
  small: { paddingLeft: SPACER_SIZE.xxl, paddingRight: SPACER_SIZE.md },
  card: { flexDirection: 'row', alignItems: 'center', gap: SPACER_SIZE.sm },
  text: { flexShrink: 1 },
});
