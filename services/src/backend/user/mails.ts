import { ServiceError } from '~/services/src/wire/http.ts';
import { type RouteContext, readText } from '../route.ts';

/** Goes to the caller's own address only. */
export function sendVerificationMail({ caller, body, outbox }: RouteContext): object {
  if (readText(body, 'email').toLowerCase() !== caller.email) {
    throw new ServiceError('PERMISSION_DENIED', 'This is not the address of your account.', 403);
  }
  outbox.send(caller, 'VERIFY_EMAIL', languageOf(body));
  return { sent: true };
}

/** The answer is the same for an unknown address: it tells nobody who has an account. */
export function sendPasswordMail({ body, accounts, outbox }: Omit<RouteContext, 'caller'>): object {
  const account = accounts.byEmail(readText(body, 'email'));
  if (account) outbox.send(account, 'PASSWORD_RESET', languageOf(body));
  return { sent: true };
}

const languageOf = ({ knownLanguage }: RouteContext['body']): string =>
  typeof knownLanguage === 'string' ? knownLanguage : '';
