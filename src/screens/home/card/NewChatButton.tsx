import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { showAlert } from '@/ui/dialogs/alert';
import { Spinner } from '@/ui/progress/Spinner';
import { SPACER_SIZE } from '@/ui/theme/sizes';

const NEW_CHAT_WAIT_MS = 12000;

/** Asks for one more conversation, in the corner of a card. */
export function NewChatButton({ onPress }: { onPress: () => Promise<unknown> }) {
  const t = useText();
  const navigation = useNavigation();
  const [isWaiting, setIsWaiting] = useState(false);

  function tell(key: 'slowMessage' | 'errorMessage') {
    // Over another screen, perhaps in the middle of a conversation, it would only startle.
    if (!navigation.isFocused()) return;
    showAlert({
      title: t('components.ChatCard.', 'errorTitle'),
      message: t('components.ChatCard.', key),
    });
  }

  const giveUp = useEffectEvent(() => {
    setIsWaiting(false);
    tell('slowMessage');
  });
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => giveUp(), NEW_CHAT_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  async function request() {
    setIsWaiting(true);
    try {
      await onPress();
    } catch (error) {
      console.error('Failed to create new chat:', error);
      tell('errorMessage');
    }
    setIsWaiting(false);
  }

  return (
    <View style={styles.corner}>
      {isWaiting ? (
        <Spinner size="small" />
      ) : (
        <Icon
          name="refresh"
          size="smd"
          accessibilityLabel={t('screens.chat.index.', 'startNew')}
          onPress={request}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: SPACER_SIZE.md, right: SPACER_SIZE.md, zIndex: 1 },
});
