import type { AuthUser } from '@/core/records/account';

/*
 * Each return from the inbox's tab loads the page anew and shows the screen again. The browser
 * session therefore remembers which addresses have had their mail.
 */
const keyOf = ({ uid, email }: AuthUser) => `verificationMail_${uid}_${email}`;

export const hasGotMail = (user: AuthUser) => sessionStorage.getItem(keyOf(user)) !== null;

export const rememberMail = (user: AuthUser) => sessionStorage.setItem(keyOf(user), 'sent');
