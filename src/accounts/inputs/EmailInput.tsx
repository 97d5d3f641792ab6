import { useEffect, useEffectEvent } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PLACEHOLDERS } from '@/core/state/placeholders';
import { checkEmailValidity } from '@/core/utils/text';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { TextField } from '@/ui/fields/TextField';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { useFocusReport } from './useFocusReport';

type EmailInputProps = {
  email: string;
  setEmail: (email: string) => void;
  /** The owner's flag, kept by this field. */
  emailIsValid: boolean;
  setEmailIsValid: (isValid: boolean) => void;
  /** Only then a wrong address is marked. */
  isSubmitted: boolean;
  onFocus?: (isFocused: boolean) => void;
  onSubmit?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function EmailInput(props: EmailInputProps) {
  const { email, setEmail, emailIsValid, setEmailIsValid, isSubmitted, onFocus, style } = props;
  const t = useText();
  const theme = useTheme();
  const focus = useFocusReport(onFocus);

  const reportValidity = useEffectEvent(setEmailIsValid);
  useEffect(() => reportValidity(checkEmailValidity(email)), [email]);

  return (
    <TextField
      value={email}
      onChangeText={(text) => setEmail(text.trim())}
      onSubmitEditing={props.onSubmit}
      status={isSubmitted && !emailIsValid ? 'danger' : 'basic'}
      placeholder={PLACEHOLDERS.EMAIL}
      aria-label={t('common.', 'email')}
      accessoryLeft={
        <Icon
          name="email-outline"
          color={theme['text-hint-color']}
          style={{ marginLeft: SPACER_SIZE.sm }}
        />
      }
      size="large"
      autoCapitalize="none"
      autoComplete="email"
      inputMode="email"
      textStyle={{ color: theme['color-basic-600'] }}
      style={style}
      {...focus}
    />
  );
}
