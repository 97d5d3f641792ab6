import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { loginCategory } from '@/core/config/dataNames';
import { legalAtom } from '@/core/state/appAtoms';
import { useText } from '@/i18n/useText';
import { errorMessages, logFailure } from '../signIn';
import {
  attemptApple,
  attemptEmail,
  attemptGoogle,
  canSubmitByKey,
  canSubmitEmail,
  explain,
  GAVE_UP,
  type LoginAttempt,
  type LoginForm,
  type Outcome,
} from './attempts';

type Provider = 'password' | 'google' | 'apple';

const nobodyBusy: Record<Provider, boolean> = { password: false, google: false, apple: false };

export type Login = ReturnType<typeof useLogin>;

/** Runs the attempts of a login form: what its buttons do, which of them is busy, what went wrong. */
export function useLogin(form: LoginForm & { emailIsValid: boolean; passwordIsValid: boolean }) {
  const t = useText();
  const legalState = useAtomValue(legalAtom);
  const [error, setError] = useState('');
  const [busy, setBusy] = useState(nobodyBusy);
  const [submitted, setSubmitted] = useState<string>();
  const typed = [form.email, form.password, form.repeatedPassword].join('\n');
  const attempt: LoginAttempt = { ...form, legalState, t };

  useEffect(() => {
    if (error) Keyboard.dismiss();
  }, [error]);

  /** After a success the spinner stays until the caller replaces the form. */
  const submit = async (provider: Provider, run: (attempt: LoginAttempt) => Promise<Outcome>) => {
    setBusy((current) => ({ ...current, [provider]: true }));
    if (form.loginRenderMethod !== loginCategory.REAUTHENTICATE) setSubmitted(typed);
    const outcome = await run(attempt).catch((failure) => {
      logFailure('login error', failure);
      return explain(t, errorMessages.unknown);
    });
    if (outcome === undefined) return;
    if (outcome !== GAVE_UP) setError(outcome);
    setBusy((current) => ({ ...current, [provider]: false }));
  };

  return {
    error,
    clearError: () => setError(''),
    busy,
    /** The fields stand as they were last submitted. */
    isSubmitted: submitted === typed,
    pressEmail: () => {
      if (canSubmitEmail(attempt)) submit('password', attemptEmail);
      else setError(explain(t, errorMessages.credentialsUnknown));
    },
    pressEnter: () => {
      if (canSubmitByKey(attempt) && !busy.password) submit('password', attemptEmail);
    },
    pressGoogle: () => submit('google', attemptGoogle),
    pressApple: () => submit('apple', attemptApple),
  };
}
