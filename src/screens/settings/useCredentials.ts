import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { logFailure } from '@/accounts/signIn';
import { accountProvider } from '@/core/config/dataNames';
import type { AuthUser } from '@/core/records/account';
import { useIsMounted } from '@/core/storage/hooks';
import { getAccountProvider } from '@/core/utils/account';
import type { TextKey } from '@/i18n/textKeys';
import { useText } from '@/i18n/useText';
import { showToast } from '@/ui/dialogs/toast';
import {
  type CredentialsForm,
  explainFailure,
  getCredentialChanges,
  hasShortPassword,
  storeCredentials,
} from './credentials';

const noPassword = { password: '', repeatedPassword: '' };

/** The learner's edits of their name, address and password, and the steps of saving them. */
export function useCredentials(user: AuthUser) {
  const t = useText();
  const hasPassword = getAccountProvider(user) === accountProvider.EMAIL;
  const [stored, setStored] = useState({ name: user.displayName ?? '', email: user.email ?? '' });
  const [form, setForm] = useState<CredentialsForm>({ ...stored, ...noPassword });
  const [status, setStatus] = useState<'open' | 'submitted' | 'saving' | 'saved'>('open');
  const [error, setError] = useState('');
  const [isReauthOpen, setReauthOpen] = useState(false);
  const [mailedTo, setMailedTo] = useState<string>();
  const isScreenOpen = useIsMounted();

  const changes = getCredentialChanges(form, stored, hasPassword);
  const canSave = Object.keys(changes).length > 0;

  const edit = (edits: Partial<CredentialsForm>) => {
    setForm((current) => ({ ...current, ...edits }));
    if (status === 'saving') return;
    setStatus('open');
    setError('');
  };

  const fail = (reason: TextKey) => {
    const text = t('', reason);
    setStatus('submitted');
    setError(text);
    // On phones a new address leads to its confirmation at once.
    if (!isScreenOpen.current) showToast({ type: 'error', text1: text });
  };

  useEffect(() => {
    if (!mailedTo) return;
    // The link ends the sign-in, which the app would otherwise notice within the hour.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      user.reload().catch((failure) => console.warn('User not reloaded', failure));
    });
    return () => subscription.remove();
  }, [user, mailedTo]);

  const confirm = (text: TextKey, part?: TextKey) =>
    showToast({ type: 'success', text1: t('', text), text2: part && t('', part) });

  const waitForConfirmation = (newEmail: string) => {
    setMailedTo(newEmail);
    // Until the link is followed, the learner signs in with the address of before.
    setForm((current) => ({ ...current, email: stored.email }));
    setStatus(changes.name || changes.password ? 'saved' : 'open');
    confirm('screens.emailVerification.emailSent');
  };

  const store = async () => {
    setReauthOpen(false);
    setStatus('saving');
    setError('');
    let isPasswordStored = false;
    let unconfirmed: string | undefined;
    try {
      unconfirmed = await storeCredentials(user, changes, ({ password, ...part }) => {
        setStored((now) => ({ ...now, ...part }));
        if (!password) return;
        isPasswordStored = true;
        setForm((current) => ({ ...current, ...noPassword }));
      });
    } catch (failure) {
      logFailure('The credentials could not be saved', failure);
      // The next attempt already asks for the new password.
      if (isPasswordStored) confirm(SAVED, NEW_PASSWORD);
      return fail(explainFailure(failure));
    }
    if (unconfirmed) return waitForConfirmation(unconfirmed);
    if (!changes.email) return setStatus('saved');
    // The confirmation of the new address takes this screen's place, at any moment from now on.
    setStatus('open');
    confirm(SAVED);
  };

  const save = () => {
    setStatus('submitted');
    if (hasShortPassword(changes)) return fail(WEAK_PASSWORD);
    if (changes.email || changes.password) return setReauthOpen(true);
    store();
  };

  return {
    form,
    edit,
    status,
    error,
    /** A new address whose owner still has to follow the link in a mail. */
    mailedTo,
    canSave,
    hasPassword,
    save,
    store,
    isReauthOpen,
    setReauthOpen,
  };
}

const SAVED = 'components.SettingsSavedBtn.saved';
const NEW_PASSWORD = 'components.SettingsTabs.AccountSettingsTab.password1Label';
const WEAK_PASSWORD = 'components.AccountDataInput.PasswordForEmail.invalid';
