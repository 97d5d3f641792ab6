import type { Routes } from '../route.ts';
import { createAccount, deleteAccount } from './account.ts';
import { checkReferralCode } from './affiliates.ts';
import { sendPasswordMail, sendVerificationMail } from './mails.ts';
import { chooseTutor } from './tutors.ts';

export const userRoutes: Routes = {
  'POST /v3/user/account': createAccount,
  'DELETE /v3/user/account': deleteAccount,
  'POST /v3/user/veritaserum': sendVerificationMail,
  'POST /v3/user/obliviate': { forEveryone: sendPasswordMail },
  'POST /v3/user/sageSmith': chooseTutor,
  'POST /v3/user/alliance': checkReferralCode,
};
