import { checkPasswordError, passwordRequirements } from '@/accounts/inputs/passwordRules';
import { signInError, signUpError } from '@/core/config/constants';
import {
  platformUpdateEmail,
  platformUpdatePassword,
  platformUpdateProfile,
} from '@/core/platform/cloud/auth';
import type { AuthUser } from '@/core/records/account';
import { checkEmailValidity, nameIsValid } from '@/core/utils/text';
import type { TextKey } from '@/i18n/textKeys';

export type Credentials = { name: string; email: string };
export type CredentialsForm = Credentials & { password: string; repeatedPassword: string };

/** What is to be stored; the rest stays as it is. */
export type CredentialChanges = { name?: string; email?: string; password?: string };

export function getCredentialChanges(
  form: CredentialsForm,
  stored: Credentials,
  hasPassword: boolean,
): CredentialChanges {
  const { name, email, password, repeatedPassword } = form;
  const changes: CredentialChanges = {};
  if (name !== stored.name && nameIsValid(name)) changes.name = name;
  if (!hasPassword) return changes;
  if (email !== stored.email && checkEmailValidity(email)) changes.email = email;
  if (!checkPasswordError(password) && password === repeatedPassword) changes.password = password;
  return changes;
}

/** The sign-in service refuses a short password, but only once the address has changed. */
export const hasShortPassword = ({ password }: CredentialChanges) =>
  password !== undefined && !passwordRequirements.every(({ isMet }) => isMet(password));

/**
 * What may be refused comes first, so that a refusal leaves everything as it was. `onNewEmail` hears
 * of the address at once, as the password after it may still fail.
 */
export async function storeCredentials(
  user: AuthUser,
  { name, email, password }: CredentialChanges,
  onNewEmail: (email: string) => void,
): Promise<void> {
  if (email) {
    await platformUpdateEmail(user, email);
    onNewEmail(email);
  }
  if (password) await platformUpdatePassword(user, password);
  if (name) await platformUpdateProfile(user, { displayName: name });
}

const explanations: Record<string, TextKey> = {
  [signUpError.emailInUse]: 'components.LoginView.errorMessage.emailInUse',
  [signInError.invalidEmail]: 'components.AccountDataInput.EmailInput.invalid',
  [signUpError.weakPwd]: 'components.AccountDataInput.PasswordForEmail.invalid',
};

export const explainFailure = (error: unknown): TextKey =>
  explanations[(error as { code?: string }).code ?? ''] ??
  'components.LoginView.errorMessage.unknown';
