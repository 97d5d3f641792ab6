import { atom, useAtomValue } from 'jotai';
import { Pressable, StyleSheet } from 'react-native';
import { inputMessageAtom, sendButtonClickedAtom } from '@/core/state/chatScreenAtoms';
import { containsNonWhitespace } from '@/core/utils/text';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { ICON_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { isLearnersTurnAtom } from './inputRules';

const canSendAtom = atom(
  (get) => containsNonWhitespace(get(inputMessageAtom)) && !get(sendButtonClickedAtom),
);

/** Sends what is in the field. Stays away while there is nothing to send. */
export function ChatInputSend({ onPress }: { onPress: () => void }) {
  const t = useText();
  const theme = useTheme();
  const isShown = useAtomValue(canSendAtom);
  const isDisabled = !useAtomValue(isLearnersTurnAtom);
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
