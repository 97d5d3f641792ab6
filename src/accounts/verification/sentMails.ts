import type { AuthUser } from '@/core/records/account';

/*
 * Each return from the inbox's tab loads the page anew and shows the screen again. The browser
 * session therefore remembers which addresses have had their mail.
 */
const PREFIX = 'verificationMail_';
const keyOf = ({ uid, email }: AuthUser) => `${PREFIX}${uid}_${email}`;

export const hasGotMail = (user: AuthUser) => sessionStorage.getItem(keyOf(user)) !== null;

export const rememberMail = (user: AuthUser) => sessionStorage.setItem(keyOf(user), 'sent');

export function forgetMails() {
  for (const key of Object.keys(sessionStorage)) {
    if (key.startsWith(PREFIX)) sessionStorage.removeItem(key);
  }
}
