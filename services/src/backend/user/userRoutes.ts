import { openRoute, type Routes, route } from '../route.ts';
import { createAccount, deleteAccount } from './account.ts';
import { checkReferralCode } from './affiliates.ts';
import { sendPasswordMail, sendVerificationMail } from './mails.ts';
import { chooseTutor } from './tutors.ts';

export const userRoutes: Routes = {
  'POST /v3/user/account': route('account', createAccount),
  'DELETE /v3/user/account': route('nothing', deleteAccount),
  'POST /v3/user/veritaserum': route('mail', sendVerificationMail),
  'POST /v3/user/obliviate': openRoute('mail', sendPasswordMail),
  'POST /v3/user/sageSmith': route('nothing', chooseTutor),
  'POST /v3/user/alliance': route('referralCode', checkReferralCode),
};
