import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useText } from '@/i18n/useText';
import { Card } from '@/ui/base/Card';
import { Group } from '@/ui/base/Group';
import { HeardText } from '@/ui/base/HeardText';
import { PasswordInput } from '@/ui/base/PasswordInput';
import { Spacer } from '@/ui/base/Spacer';
import { Button } from '@/ui/controls/Button';
import { HorizontalProgressBar } from '@/ui/progress/HorizontalProgressBar';
import { useTheme } from '@/ui/theme/ThemeContext';
import { PasswordResetModal } from '../PasswordResetModal';
import { PasswordRequirement } from './PasswordRequirement';
import { checkPasswordError, getStrength, passwordRequirements } from './passwordRules';
import { useFocusReport } from './useFocusReport';

type PasswordForEmailInputProps = {
  password: string;
  setPassword: (password: string) => void;
  setPasswordIsValid?: (isValid: boolean) => void;
  /** The text of the other password field, which this one has to repeat. */
  mustEqual?: string;
  /** This is the second field; it waits until there is something to repeat. */
  isRepeated?: boolean;
  label?: string;
  disableStrengthCheck?: boolean;
  disableInvalidPasswordDisplay?: boolean;
  /** Offers a way out to someone who forgot the password. */
  canReset?: boolean;
  onFocus?: (isFocused: boolean) => void;
  onSubmit?: () => void;
  style?: StyleProp<ViewStyle>;
};

const PREFIX = 'components.AccountDataInput.PasswordForEmail.';

export function PasswordForEmailInput(props: PasswordForEmailInputProps) {
  const { password, setPassword, setPasswordIsValid, mustEqual, isRepeated, label } = props;
  const t = useText();
  const [isListOpen, setIsListOpen] = useState(false);
  const focus = useFocusReport(props.onFocus);
  const error = checkPasswordError(password, mustEqual);
  const name = label ?? t(PREFIX, 'password');
  const hasList = isListOpen && !props.disableStrengthCheck;
  const missing = passwordRequirements.filter(({ isMet }) => !isMet(password));
  const isErrorShown = error && password !== '' && !props.disableInvalidPasswordDisplay;

  const reportValidity = useEffectEvent((isValid: boolean) => setPasswordIsValid?.(isValid));
  useEffect(() => reportValidity(!error), [error]);

  const changePassword = (text: string) => {
    setPassword(text);
    setIsListOpen(text !== '');
  };

  return (
    <View style={[styles.block, props.style]}>
      <PasswordInput
        size="large"
        value={password}
        onChangeText={changePassword}
        placeholder={name}
        error={isErrorShown ? t(PREFIX, error) : ''}
        disabled={isRepeated && mustEqual === ''}
        autoComplete={props.canReset ? 'current-password' : 'new-password'}
        onSubmitEditing={props.onSubmit}
        onFocus={() => {
          setIsListOpen(true);
          focus.onFocus();
        }}
        onBlur={() => {
          setIsListOpen(false);
          focus.onBlur();
        }}
      />
      <HeardText aria-live="polite">
        {hasList && missing.map(({ label }) => t(PREFIX, `requirements.${label}`)).join('. ')}
      </HeardText>
      {hasList && (
        <FloatingRequirements
          name={name}
          password={password}
          onPress={() => setIsListOpen(false)}
        />
      )}
      {props.canReset && <ForgotPassword />}
    </View>
  );
}

type FloatingRequirementsProps = { name: string; password: string; onPress: () => void };

/** Ticks off what a good password has, above the field. */
function FloatingRequirements({ name, password, onPress }: FloatingRequirementsProps) {
  const theme = useTheme();
  const strength = getStrength(password);
  const strengthColor =
    strength === 100
      ? theme['color-primary-500']
      : theme[strength > 50 ? 'color-primary-400' : 'color-primary-200'];

  return (
    <Pressable style={styles.list} onPress={onPress} tabIndex={-1}>
      <Card
        padding="md"
        radius="md"
        shadow="md"
        pressable={false}
        style={{ borderWidth: 1, borderColor: theme['color-primary-500'], marginBottom: 0 }}
      >
        <HorizontalProgressBar
          accessibilityLabel={name}
          progress={strength / 100}
          height={5}
          borderWidth={0}
          fillColor={strengthColor}
          unfilledColor={theme['background-basic-color-4']}
        />
        <Spacer size={10} />
        {passwordRequirements.map(({ label, isMet }) => (
          <PasswordRequirement key={label} label={label} meets={isMet(password)} />
        ))}
      </Card>
    </Pressable>
  );
}

function ForgotPassword() {
  const t = useText();
  const [isResetOpen, setIsResetOpen] = useState(false);
  return (
    <Group position="right">
      <Button appearance="ghost" size="small" onPress={() => setIsResetOpen(true)}>
        {t(PREFIX, 'forgot')}
      </Button>
      <PasswordResetModal visible={isResetOpen} onClose={() => setIsResetOpen(false)} />
    </Group>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', zIndex: 1 },
  list: { position: 'absolute', bottom: '100%', marginBottom: 4, width: '100%' },
});
