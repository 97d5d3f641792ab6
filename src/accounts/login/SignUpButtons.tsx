import type { StyleProp, ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core/config/dataNames';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Button } from '@/ui/controls/Button';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

type SignUpButtonsProps = {
  type: 'password' | 'google' | 'apple';
  signUp: () => void;
  loading: boolean;
  appearance: 'filled' | 'outline';
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** What the e-mail button does; it says "Continue" without one. */
  emailLabel?: 'login' | 'signup';
  /** Google and Apple by their names alone. */
  showShortLabel?: boolean;
};

const icons = {
  password: { name: 'email-outline' },
  google: { name: 'google' },
  apple: {
    name: 'apple',
    pack: iconPackEnum.fontAwesome,
    style: { marginRight: SPACER_SIZE.sm },
  },
};

/** The button of one way to sign in. */
export function SignUpButtons(props: SignUpButtonsProps) {
  const { type, signUp, loading, appearance, disabled, style, emailLabel, showShortLabel } = props;
  const t = useText();
  const theme = useTheme();
  const iconColor =
    theme[appearance === 'filled' ? 'color-secondary-default' : 'color-primary-default'];

  const label = () => {
    const PREFIX = 'components.LoginView.SignUpButtons.';
    if (type === 'password') return t(PREFIX, emailLabel ?? 'continue');
    if (type === 'google') return showShortLabel ? 'Google' : t(PREFIX, 'continueGoogle');
    return showShortLabel ? 'Apple' : t(PREFIX, 'continueApple');
  };

  return (
    <Button
      size="large"
      appearance={appearance}
      icon={<Icon {...icons[type]} color={iconColor} />}
      loading={loading}
      disabled={disabled}
      onPress={signUp}
      style={[
        appearance === 'outline' && { backgroundColor: theme['background-basic-color-2'] },
        style,
      ]}
      testID={
        type === 'password'
          ? emailLabel === 'login'
            ? TEST_IDS.LOGIN_BUTTON
            : TEST_IDS.SIGNUP_BUTTON
          : undefined
      }
    >
      {label()}
    </Button>
  );
}
