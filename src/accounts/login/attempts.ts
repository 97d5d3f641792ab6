import { translateText } from '@/core/backend/dataOperations';
import { KEYS_STRING, loginCategory } from '@/core/config/dataNames';
import type { SignInResult } from '@/core/platform/cloud/auth';
import { isWeb } from '@/core/platform/device/device';
import type { AuthUser } from '@/core/records/account';
import { set } from '@/core/storage/keyValueStore';
import type { TextLookup } from '@/i18n/text';
import { getInterfaceAccent } from '../record/interfaceAccent';
import {
  doReauth,
  errorMessages,
  type SignUpResult,
  signUpWithApple,
  signUpWithEmail,
  signUpWithGoogle,
} from '../signIn';
import { askApple, askGoogle } from './prompts';

export type LoginForm = {
  loginRenderMethod: (typeof loginCategory)[keyof typeof loginCategory];
  email?: string;
  password: string;
  /** Has to equal the password when it is given. */
  repeatedPassword?: string;
  /** The signed-in user, anonymous or not. */
  user: AuthUser | null;
  /** False from the moment at which the form closes: what was pressed before is no longer wanted. */
  isOpen?: boolean;
  /** Something else is underway that decides who is signed in. */
  disabled?: boolean;
  /** Hears when a sign-in sets out, which can't be called back any more, and when it has failed. */
  setIsSigningIn?: (isSigningIn: boolean) => void;
  /** True in the sign-up dialog of a conversation. */
  signupModal?: boolean;
  setSignupSuccess?: (isSuccess: true) => void;
  /** What is still to do for someone who got in; when it fails, a further press tries again. */
  onSignupSuccess?: (credentials: SignInResult) => unknown;
  onReauthSuccess?: () => void;
};

export type LoginAttempt = LoginForm & {
  emailIsValid: boolean;
  passwordIsValid: boolean;
  legalState: number;
  t: TextLookup;
  /**
   * To be asked before each step that changes something. False once the learner has closed the form, and
   * during another sign-in; after a yes, no other button can be pressed.
   */
  mayGoOn: () => boolean;
};

/** Nothing once the learner is in, else the text that says what went wrong. */
export type Outcome = string | undefined;
/** The outcome that needs no words. */
export const GAVE_UP = '';

const GOOGLE_FAILED =
  'An error occured while trying to log in with Google. Please try again later.';

const isLogin = (form: LoginForm) => form.loginRenderMethod === loginCategory.LOGIN;
const isReauth = (form: LoginForm) => form.loginRenderMethod === loginCategory.REAUTHENTICATE;
const isAnonymous = (form: LoginForm) => form.user?.isAnonymous === true;

type Checked = LoginForm & Pick<LoginAttempt, 'emailIsValid' | 'passwordIsValid'>;

/** A password that was fine once may break today's rules, so only sign-up insists on them. */
export const canSubmitEmail = (attempt: Checked) =>
  canSubmitByKey(attempt) || (attempt.emailIsValid && isReauth(attempt));

/** Proving who one is with such a password takes a press on the button. */
export const canSubmitByKey = (attempt: Checked) =>
  attempt.emailIsValid && (attempt.passwordIsValid || isLogin(attempt));

export async function attemptEmail(attempt: LoginAttempt): Promise<Outcome> {
  const { email = '', password, repeatedPassword, t } = attempt;
  if (repeatedPassword !== undefined && repeatedPassword !== password) return GAVE_UP;
  if (!attempt.mayGoOn()) return GAVE_UP;
  if (isReauth(attempt)) return reauthenticate(attempt, { password });
  const result = await signUpWithEmail({
    email,
    password,
    emailIsValid: attempt.emailIsValid,
    passwordIsValid: attempt.passwordIsValid,
    isLogin: isLogin(attempt),
    isAnonymous: isAnonymous(attempt),
    invalidEmailText: t('components.AccountDataInput.EmailInput.', 'invalid'),
    invalidPasswordText: t('components.AccountDataInput.PasswordForEmail.', 'invalid'),
    // The conversation behind the dialog would be lost with the page.
    refreshAfterLink: !(attempt.signupModal && isWeb),
    legalState: attempt.legalState,
  });
  return finish(attempt, result);
}

export async function attemptGoogle(attempt: LoginAttempt): Promise<Outcome> {
  const answer = await askGoogle();
  if (answer.type === 'dismiss') return GAVE_UP;
  if (answer.type === 'error') return translateFromEnglish(GOOGLE_FAILED);
  if (!attempt.mayGoOn()) return GAVE_UP;
  const { idToken } = answer;
  if (isReauth(attempt)) return reauthenticate(attempt, { idToken });
  return finish(attempt, await signUpWithGoogle(true, idToken, attempt.legalState));
}

export async function attemptApple(attempt: LoginAttempt): Promise<Outcome> {
  const answer = await askApple();
  if (!answer || !attempt.mayGoOn()) return GAVE_UP;
  const { identityToken, nonce, name } = answer;
  if (isReauth(attempt)) return reauthenticate(attempt, { idToken: identityToken, nonce });

  const link = !isLogin(attempt) && isAnonymous(attempt);
  const { legalState } = attempt;
  const result = await signUpWithApple({ link, identityToken, nonce, legalState });
  if (name) set(KEYS_STRING.USER_NAME, name);
  if (result.state === 'success') set(KEYS_STRING.SIGNUP_METHOD, 'apple');
  return finish(attempt, result);
}

async function finish(attempt: LoginAttempt, result: SignUpResult): Promise<Outcome> {
  if (result.state === 'error') return explain(attempt.t, result.msg);
  if (attempt.signupModal) attempt.setSignupSuccess?.(true);
  else await attempt.onSignupSuccess?.(result.credentials);
}

type Proof = { password?: string; idToken?: string; nonce?: string };

async function reauthenticate(attempt: LoginAttempt, proof: Proof): Promise<Outcome> {
  const { user, t } = attempt;
  if (!user) throw new Error('Re-Authentication called without providing user');
  const invalidPasswordError = t('components.LoginView.errorMessage.', 'passwordWrong');
  const otherError = explain(t, errorMessages.unknown);
  const problem = await doReauth({ user, ...proof, invalidPasswordError, otherError });
  if (problem) return problem;
  if (!attempt.mayGoOn()) return GAVE_UP;
  attempt.onReauthSuccess?.();
}

/** Some messages are the key of a text, the others are the text. */
export function explain(t: TextLookup, message: string): string {
  const key = message === errorMessages.alreadyLinked ? errorMessages.unknown : message;
  return isTextKey(key) ? t('components.LoginView.errorMessage.', key) : key;
}

type TextKey = Exclude<keyof typeof errorMessages, 'alreadyLinked'>;
const isTextKey = (key: string): key is TextKey => Object.hasOwn(errorMessages, key);

/** The English words are better than none. */
async function translateFromEnglish(text: string): Promise<string> {
  try {
    return (await translateText(text, 'enUS', getInterfaceAccent())) || text;
  } catch {
    return text;
  }
}
