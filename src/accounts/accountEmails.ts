import {
  sendEmailVerification,
  sendPasswordResetEmail,
  verifyBeforeUpdateEmail,
} from 'firebase/auth';
import { fullApiRoutes } from '@/core/backend/apiRoutes';
import { authFB } from '@/core/backend/backend';
import { fetchFromAPI } from '@/core/backend/fetchFromAPI';
import { actionCodeSettings } from '@/core/config/dataNames';
import type { AccentCode, AuthUser } from '@/core/records/account';
import { getTextLanguage } from '@/i18n/text';

/** Any other success of the backend says that it sent nothing; then the sign-in service does. */
const SENT = 200;

export async function sendVerificationEmail(email: string, knownLanguage?: AccentCode) {
  const user = authFB.currentUser;
  const body = { email, knownLanguage };
  const response = await fetchFromAPI(fullApiRoutes.POST_USER_VERIFY_ACCOUNT, { user, body });
  if (response.status === SENT || !user) return;
  sendEmailVerification(user, actionCodeSettings).catch(logFailure);
}

export async function sendPwdResetEmail(email: string, knownLanguage?: AccentCode) {
  const body = { email, knownLanguage };
  const response = await fetchFromAPI(fullApiRoutes.POST_USER_RESET_PASSWORD, { body });
  if (response.status === SENT) return;
  sendPasswordResetEmail(authFB, email, actionCodeSettings).catch(logFailure);
}

/** The address becomes the account's once its owner has followed the link in the mail. */
export function sendNewAddressEmail(user: AuthUser, newEmail: string): Promise<void> {
  authFB.languageCode = getTextLanguage();
  return verifyBeforeUpdateEmail(user, newEmail, actionCodeSettings);
}

const logFailure = (error: unknown) => console.error('The mail could not be sent', error);
