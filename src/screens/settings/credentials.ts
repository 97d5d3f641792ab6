import { sendNewAddressEmail } from '@/accounts/accountEmails';
import { checkPasswordError, passwordRequirements } from '@/accounts/inputs/passwordRules';
import { storeName } from '@/accounts/record/storeName';
import { signInError, signUpError } from '@/core/config/constants';
import { platformUpdateEmail, platformUpdatePassword } from '@/core/platform/cloud/auth';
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
  const { email, password, repeatedPassword } = form;
  // Phones' keyboards put a blank behind a word that they complete.
  const name = form.name.trim();
  const changes: CredentialChanges = {};
  if (name !== stored.name && nameIsValid(name)) changes.name = name;
  if (!hasPassword) return changes;
  if (email.toLowerCase() !== stored.email.toLowerCase() && checkEmailValidity(email))
    changes.email = email;
  if (!checkPasswordError(password) && password === repeatedPassword) changes.password = password;
  return changes;
}

/** The sign-in service refuses a short password, but only once the address has changed. */
export const hasShortPassword = ({ password }: CredentialChanges) =>
  password !== undefined && !passwordRequirements.every(({ isMet }) => isMet(password));

/**
 * `onStored` hears of each part at once, as what comes after it may still fail. Gives the new address
 * if it has only got a mail so far: it counts once the link in there is followed.
 */
export async function storeCredentials(
  user: AuthUser,
  { name, email, password }: CredentialChanges,
  onStored: (stored: CredentialChanges) => void,
): Promise<string | undefined> {
  if (name) {
    await storeName(user, name);
    onStored({ name });
  }
  const needsMail = email !== undefined && !(await changeEmail(user, email));
  if (email && !needsMail) onStored({ email });
  if (password) {
    await platformUpdatePassword(user, password);
    onStored({ password });
  }
  if (!needsMail) return;
  // Last, since following the link ends the sign-in that the other changes need.
  await sendNewAddressEmail(user, email);
  return email;
}

/** False where the service hides which addresses it knows: then it changes none directly. */
async function changeEmail(user: AuthUser, email: string): Promise<boolean> {
  try {
    await platformUpdateEmail(user, email);
    return true;
  } catch (error) {
    if (codeOf(error) === signUpError.notAllowed) return false;
    throw error;
  }
}

const codeOf = (error: unknown) => (error as { code?: string }).code ?? '';

const explanations: Record<string, TextKey> = {
  [signUpError.emailInUse]: 'components.LoginView.errorMessage.emailInUse',
  [signInError.invalidEmail]: 'components.AccountDataInput.EmailInput.invalid',
  [signUpError.weakPwd]: 'components.AccountDataInput.PasswordForEmail.invalid',
};

export const explainFailure = (error: unknown): TextKey =>
  explanations[codeOf(error)] ?? 'components.LoginView.errorMessage.unknown';
