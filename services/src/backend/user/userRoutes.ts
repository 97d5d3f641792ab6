import { notBuilt, type Routes } from '../route.ts';
import { createAccount, deleteAccount } from './account.ts';
import { sendPasswordMail, sendVerificationMail } from './mails.ts';

export const userRoutes: Routes = {
  'POST /v3/user/account': createAccount,
  'DELETE /v3/user/account': deleteAccount,
  'POST /v3/user/veritaserum': sendVerificationMail,
  'POST /v3/user/obliviate': { forEveryone: sendPasswordMail },
  'POST /v3/user/sageSmith': notBuilt('tutors'),
  'POST /v3/user/alliance': notBuilt('referral codes'),
};
