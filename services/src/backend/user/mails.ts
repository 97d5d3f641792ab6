import { ServiceError } from '~/services/src/wire/http.ts';
import type { OpenContext, RouteContext } from '../route.ts';

/** Goes to the caller's own address only. */
export function sendVerificationMail({ caller, body, outbox }: RouteContext<'mail'>): object {
  if (body.email.toLowerCase() !== caller.email) {
    throw new ServiceError('PERMISSION_DENIED', 'This is not the address of your account.', 403);
  }
  outbox.send(caller, 'VERIFY_EMAIL', body.knownLanguage ?? '');
  return { sent: true };
}

/** The answer is the same for an unknown address: it tells nobody who has an account. */
export function sendPasswordMail({ body, accounts, outbox }: OpenContext<'mail'>): object {
  const account = accounts.byEmail(body.email);
  if (account) outbox.send(account, 'PASSWORD_RESET', body.knownLanguage ?? '');
  return { sent: true };
}
