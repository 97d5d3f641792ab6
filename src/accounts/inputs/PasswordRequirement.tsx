import { View } from 'react-native';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { useTheme } from '@/ui/theme/ThemeContext';
import type { passwordRequirements } from './passwordRules';

type PasswordRequirementProps = {
  meets: boolean;
  label: (typeof passwordRequirements)[number]['label'];
};

/** One thing that a good password has, ticked or not. */
export function PasswordRequirement({ meets, label }: PasswordRequirementProps) {
  const t = useText();
  const theme = useTheme();
  const color = theme[meets ? 'color-primary-400' : 'color-basic-600'];
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
      <Icon name={meets ? 'checkmark-outline' : 'close-outline'} size="smd" color={color} />
      <Text color={color}>
        {t('components.AccountDataInput.PasswordForEmail.requirements.', label)}
      </Text>
    </View>
  );
}
