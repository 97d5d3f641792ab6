import { useState } from 'react';
import { useText } from '@/i18n/useText';
import { TextField, type TextFieldProps } from '../fields/TextField';
import { SPACER_SIZE } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';
import { Icon } from './Icon';

type PasswordInputProps = Pick<
  TextFieldProps,
  | 'value'
  | 'onChangeText'
  | 'label'
  | 'placeholder'
  | 'disabled'
  | 'error'
  | 'size'
  | 'style'
  | 'onFocus'
  | 'onBlur'
  | 'keyboardAppearance'
  | 'autoComplete'
  | 'onSubmitEditing'
>;

/** A field for a password, which can be shown while it is typed. */
export function PasswordInput(props: PasswordInputProps) {
  const t = useText();
  const [isHidden, setHidden] = useState(true);
  const theme = useTheme();
  return (
    <TextField
      autoCapitalize="none"
      autoCorrect={false}
      {...props}
      secureTextEntry={isHidden}
      accessoryLeft={
        <Icon
          name="lock-outline"
          color={theme['text-hint-color']}
          style={{ marginLeft: SPACER_SIZE.sm }}
        />
      }
      accessoryRight={
        <Icon
          name={isHidden ? 'eye-off-2-outline' : 'eye-outline'}
          accessibilityLabel={t('common.', 'showPassword')}
          aria-pressed={!isHidden}
          color={theme['text-basic-color']}
          onPress={() => setHidden(!isHidden)}
          style={{ marginRight: SPACER_SIZE.sm }}
        />
      }
    />
  );
}
