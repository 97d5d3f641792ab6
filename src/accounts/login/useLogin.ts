import { useAtomValue } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { loginCategory } from '@/core/config/dataNames';
import { legalAtom } from '@/core/state/appAtoms';
import { useWish } from '@/core/storage/hooks';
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

/** The last press. Another one may take its place while Google or Apple are still being asked. */
type Press = { provider: Provider; id: object; hasSetOut: boolean };

/** From the opening of the form to its closing. A press that fails takes none of the others back. */
type Visit = {
  isWanted: () => boolean;
  /** The press whose sign-in has set out. */
  underway?: object;
};

export type Login = ReturnType<typeof useLogin>;

/** Runs the attempts of a login form: what its buttons do, which of them is busy, what went wrong. */
export function useLogin(form: LoginForm & { emailIsValid: boolean; passwordIsValid: boolean }) {
  const t = useText();
  const legalState = useAtomValue(legalAtom);
  const [error, setError] = useState('');
  const [press, setPress] = useState<Press>();
  const [submitted, setSubmitted] = useState<string>();
  const typed = [form.email, form.password, form.repeatedPassword].join('\n');
  const { isOpen = true, disabled = false, setIsSigningIn } = form;
  const makeWish = useWish(isOpen && !disabled);
  const latestVisit = useRef<Visit>({ isWanted: () => false });
  const hasSetOut = press?.hasSetOut ?? false;

  useEffect(() => {
    if (error) Keyboard.dismiss();
  }, [error]);
  useEffect(() => setIsSigningIn?.(hasSetOut), [hasSetOut, setIsSigningIn]);

  /** After a success the spinner stays until the caller replaces the form. */
  const submit = async (provider: Provider, run: (attempt: LoginAttempt) => Promise<Outcome>) => {
    if (!latestVisit.current.isWanted()) latestVisit.current = { isWanted: makeWish() };
    const visit = latestVisit.current;
    if (visit.underway) return;
    const id = {};
    setError('');
    setPress({ provider, id, hasSetOut: false });
    if (form.loginRenderMethod !== loginCategory.REAUTHENTICATE) setSubmitted(typed);
    const mayGoOn = () => {
      if (!visit.isWanted() || (visit.underway ?? id) !== id) return false;
      visit.underway = id;
      setPress({ provider, id, hasSetOut: true });
      return true;
    };
    const outcome = await run({ ...form, legalState, t, mayGoOn }).catch((failure) => {
      logFailure('login error', failure);
      return explain(t, errorMessages.unknown);
    });
    if (outcome === undefined) return;
    if (visit.underway === id) visit.underway = undefined;
    if (outcome !== GAVE_UP && visit.isWanted()) setError(outcome);
    setPress((latest) => (latest?.id === id ? undefined : latest));
  };

  return {
    error,
    clearError: () => setError(''),
    /** How a provider's button stands. Once a sign-in has set out, no other way in can be taken. */
    buttonOf: (provider: Provider) => {
      const loading = press?.provider === provider;
      return { loading, disabled: disabled || (hasSetOut && !loading) };
    },
    /** The fields stand as they were last submitted. */
    isSubmitted: submitted === typed,
    pressEmail: () => {
      if (canSubmitEmail(form)) submit('password', attemptEmail);
      else setError(explain(t, errorMessages.credentialsUnknown));
    },
    pressEnter: () => {
      if (canSubmitByKey(form) && !disabled) submit('password', attemptEmail);
    },
    pressGoogle: () => submit('google', attemptGoogle),
    pressApple: () => submit('apple', attemptApple),
  };
}
