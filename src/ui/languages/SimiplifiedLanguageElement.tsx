import { Pressable, StyleSheet } from 'react-native';
import type { AccentCode } from '@/core/records/account';
import { useText } from '@/i18n/useText';
import { Text } from '../base/Text';
import { ICON_SIZE, SPACER_SIZE } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';
import { FlagPicture } from './FlagPicture';

type SimiplifiedLanguageElementProps = { language: AccentCode; onPress: () => void };

/** A language in a list to choose from. */
export function SimiplifiedLanguageElement({ language, onPress }: SimiplifiedLanguageElementProps) {
  const t = useText();
  const theme = useTheme();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed, hovered }) => [
        styles.row,
        (pressed || hovered) && { backgroundColor: theme['background-basic-color-3'] },
      ]}
    >
      <FlagPicture accent={language} size={ICON_SIZE.xl} />
      <Text category="h6" weight="bold" style={styles.name}>
        {t('helpers.languageNames.', language)}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: SPACER_SIZE.md,
    borderRadius: 12,
  },
  name: { flexShrink: 1, textAlign: 'right' },
});
