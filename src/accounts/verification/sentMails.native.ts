import type { AuthUser } from '@/core/records/account';

/** On phones the screen stays while the learner reads the mail, so each showing sends one. */
export const hasGotMail = (_user: AuthUser) => false;

export const rememberMail = (_user: AuthUser) => {};

export const forgetMails = () => {};
