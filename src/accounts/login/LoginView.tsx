import { useEffect, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { loginCategory, TEST_IDS } from '@/core/config/dataNames';
import { objectHasProperty } from '@/core/utils/records';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { EmailInput } from '../inputs/EmailInput';
import { PasswordForEmailInput } from '../inputs/PasswordForEmailInput';
import type { LoginForm } from './attempts';
import { FadingGroup } from './FadingGroup';
import { hasGoogle, warmUpGoogle } from './prompts';
import { SignUpButtons } from './SignUpButtons';
import { type Login, useLogin } from './useLogin';

type LoginViewProps = LoginForm & {
  setEmail?: (email: string) => void;
  setPassword: (password: string) => void;
  setRepeatedPassword?: (password: string) => void;
  /** How a user who has to prove who they are signs in. */
  accountProvider?: string;
  /** The caller's own message. */
  error?: string;
  switchLoginRenderMethod?: () => void;
  buttonsShowShortLabel?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The form for signing up, for logging in and for proving who one is. */
export function LoginView(props: LoginViewProps) {
  const theme = useTheme();
  const [emailIsValid, setEmailIsValid] = useState(true);
  const [passwordIsValid, setPasswordIsValid] = useState(true);
  const [isEmailFocused, setIsEmailFocused] = useState(false);
  const [isPasswordFocused, setIsPasswordFocused] = useState(false);
  const login = useLogin({ ...props, emailIsValid, passwordIsValid });

  const { loginRenderMethod, email, setEmail, password, setPassword } = props;
  const { repeatedPassword, setRepeatedPassword } = props;
  const isSignup = loginRenderMethod === loginCategory.SIGNUP;
  const isReauth = loginRenderMethod === loginCategory.REAUTHENTICATE;
  const isInputFocused = isEmailFocused || isPasswordFocused;
  const usesPassword = !isReauth || props.accountProvider === 'password';

  useEffect(warmUpGoogle, []);

  return (
    <View testID={TEST_IDS.LOGIN_VIEW} style={[styles.view, props.style]}>
      <ErrorLine text={login.error} color={theme['color-danger-500']} />
      <View style={styles.fields}>
        {email !== undefined && setEmail && !isReauth && (
          <EmailInput
            email={email}
            setEmail={setEmail}
            emailIsValid={emailIsValid}
            setEmailIsValid={setEmailIsValid}
            isSubmitted={login.isSubmitted}
            onFocus={setIsEmailFocused}
          />
        )}
        {usesPassword && (
          <PasswordForEmailInput
            password={password}
            setPassword={setPassword}
            setPasswordIsValid={setPasswordIsValid}
            mustEqual={repeatedPassword}
            disableStrengthCheck={!isSignup}
            disableInvalidPasswordDisplay={!isSignup}
            canReset={!isSignup}
            onFocus={setIsPasswordFocused}
            onSubmit={login.pressEnter}
          />
        )}
        {isSignup && repeatedPassword !== undefined && setRepeatedPassword && (
          <RepeatedPassword
            {...{ password, repeatedPassword, setRepeatedPassword }}
            onFocus={setIsPasswordFocused}
          />
        )}
      </View>
      <ErrorLine text={props.error} color={theme['color-danger-500']} />
      {usesPassword && (
        <SignUpButtons
          type="password"
          emailLabel={isReauth ? undefined : loginRenderMethod}
          appearance={email || password ? 'filled' : 'outline'}
          signUp={login.pressEmail}
          {...login.buttonOf('password')}
        />
      )}
      <OutsideProviders {...props} login={login} hidden={isInputFocused} />
      {props.signupModal === false && !isReauth && <ModeSwitch {...props} login={login} />}
    </View>
  );
}

function ErrorLine({ text, color }: { text?: string; color: string }) {
  if (!text) return null;
  return (
    <Text role="alert" weight="bold" color={color} center>
      {text}
    </Text>
  );
}

type RepeatedPasswordProps = {
  password: string;
  repeatedPassword: string;
  setRepeatedPassword: (password: string) => void;
  onFocus: (isFocused: boolean) => void;
};

function RepeatedPassword(props: RepeatedPasswordProps) {
  const t = useText();
  return (
    <PasswordForEmailInput
      password={props.repeatedPassword}
      setPassword={props.setRepeatedPassword}
      mustEqual={props.password}
      isRepeated
      label={t('components.LoginView.', 'repeatPassword')}
      disableStrengthCheck
      onFocus={props.onFocus}
    />
  );
}

type PartProps = LoginViewProps & { login: Login };

/** Google, and on iOS Apple. Phones need their room for the keyboard while someone types. */
function OutsideProviders({ login, hidden, ...props }: PartProps & { hidden: boolean }) {
  const theme = useTheme();
  const isReauth = props.loginRenderMethod === loginCategory.REAUTHENTICATE;
  const offers = (provider: string) =>
    !objectHasProperty(props, 'accountProvider') ||
    props.accountProvider?.toLowerCase() === provider;
  const isIos = Platform.OS === 'ios';
  const look = {
    appearance: 'outline',
    showShortLabel: props.buttonsShowShortLabel,
    style: props.signupModal && isIos ? styles.besides : undefined,
  } as const;

  return (
    <FadingGroup hidden={hidden} style={styles.providers}>
      {!isReauth && (
        <View style={[styles.line, { backgroundColor: theme['color-primary-default'] }]} />
      )}
      <View style={[styles.buttons, props.signupModal && isIos && styles.row]}>
        {hasGoogle && offers('google') && (
          <SignUpButtons
            {...look}
            type="google"
            signUp={login.pressGoogle}
            {...login.buttonOf('google')}
          />
        )}
        {isIos && offers('apple') && (
          <SignUpButtons
            {...look}
            type="apple"
            signUp={login.pressApple}
            {...login.buttonOf('apple')}
          />
        )}
      </View>
    </FadingGroup>
  );
}

/** The way from signing up to logging in, and back. */
function ModeSwitch({ login, loginRenderMethod, switchLoginRenderMethod }: PartProps) {
  const t = useText();
  const theme = useTheme();
  const isLogin = loginRenderMethod === loginCategory.LOGIN;
  const PREFIX = 'components.LoginView.';
  const switchMode = () => {
    login.clearError();
    switchLoginRenderMethod?.();
  };
  return (
    <View style={styles.switch}>
      <Text>{t(PREFIX, isLogin ? 'noAccount' : 'haveAccount')}</Text>
      <Text
        weight="bold"
        color={theme['color-primary-default']}
        onPress={switchMode}
        testID={isLogin ? TEST_IDS.SWITCH_TO_SIGNUP : TEST_IDS.SWITCH_TO_LOGIN}
        style={styles.switchLink}
      >
        {t(PREFIX, isLogin ? 'signup' : 'login')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { width: '100%', gap: SPACER_SIZE.md },
  fields: { gap: SPACER_SIZE.md, zIndex: 1 },
  providers: { gap: SPACER_SIZE.md },
  line: { height: 0.5, width: '80%', alignSelf: 'center' },
  buttons: { gap: SPACER_SIZE.smd },
  row: { flexDirection: 'row' },
  besides: { flex: 1 },
  switch: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  switchLink: { padding: SPACER_SIZE.smd },
});
