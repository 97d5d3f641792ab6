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

/** `onStored` hears of name and address at once, as what comes after them may still fail. */
export async function storeCredentials(
  user: AuthUser,
  { name, email, password }: CredentialChanges,
  onStored: (stored: Partial<Credentials>) => void,
): Promise<void> {
  if (name) {
    await platformUpdateProfile(user, { displayName: name });
    onStored({ name });
  }
  if (email) {
    await platformUpdateEmail(user, email);
    onStored({ email });
  }
  if (password) await platformUpdatePassword(user, password);
}

const explanations: Record<string, TextKey> = {
  [signUpError.emailInUse]: 'components.LoginView.errorMessage.emailInUse',
  [signInError.invalidEmail]: 'components.AccountDataInput.EmailInput.invalid',
  [signUpError.weakPwd]: 'components.AccountDataInput.PasswordForEmail.invalid',
};

export const explainFailure = (error: unknown): TextKey =>
  explanations[(error as { code?: string }).code ?? ''] ??
  'components.LoginView.errorMessage.unknown';
