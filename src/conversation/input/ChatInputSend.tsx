import { atom, useAtomValue } from 'jotai';
import { Pressable, StyleSheet } from 'react-native';
import { shouldDisableChatInput } from '@/core/chat/chatHelpers';
import { userAtom } from '@/core/state/appAtoms';
import {
  chatMessagesAtom,
  inputMessageAtom,
  sendButtonClickedAtom,
  shouldDisableChatInputAtom,
} from '@/core/state/chatScreenAtoms';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { ICON_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

const canSendAtom = atom((get) => get(inputMessageAtom) !== '' && !get(sendButtonClickedAtom));

/** Sends what is in the field. Stays away while there is nothing to send. */
export function ChatInputSend({ onPress }: { onPress: () => void }) {
  const t = useText();
  const theme = useTheme();
  const isShown = useAtomValue(canSendAtom);
  const uid = useAtomValue(userAtom)?.uid ?? '';
  const messages = useAtomValue(chatMessagesAtom);
  const isDisabled = shouldDisableChatInput(
    messages,
    uid,
    useAtomValue(shouldDisableChatInputAtom),
  );
  if (!isShown) return null;
  return (
    <Pressable
      role="button"
      accessibilityLabel={t('common.', 'sendMessage')}
      disabled={isDisabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: theme[`background-alternative-color-${pressed ? 4 : 1}`] },
      ]}
    >
      <Icon
        name="send"
        pack={iconPackEnum.material}
        size="md"
        color={theme['background-basic-color-1']}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: ICON_SIZE.xxl,
    height: ICON_SIZE.xxl,
    borderRadius: 100,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
