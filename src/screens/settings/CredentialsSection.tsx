import { useState } from 'react';
import { EmailInput } from '@/accounts/inputs/EmailInput';
import { NameInput } from '@/accounts/inputs/NameInput';
import { PasswordForEmailInput } from '@/accounts/inputs/PasswordForEmailInput';
import { ReauthModal } from '@/accounts/ReauthModal';
import { useText } from '@/i18n/useText';
import { Spacer } from '@/ui/base/Spacer';
import { Text } from '@/ui/base/Text';
import { bold } from '@/ui/richText/bold';
import { tRich } from '@/ui/richText/tRich';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import type { LearnerProps } from './learnerProps';
import { SettingsBox } from './SettingsBox';
import { SettingsSavedButton } from './SettingsSavedButton';
import { useCredentials } from './useCredentials';

const texts = 'components.SettingsTabs.AccountSettingsTab.';

/** The learner's name and, where they sign in with a password, their address and password. */
export function CredentialsSection({ user, account }: LearnerProps) {
  const t = useText();
  const [nameError, setNameError] = useState(false);
  const [emailIsValid, setEmailIsValid] = useState(true);
  const credentials = useCredentials(user);
  const { form, edit, status, canSave } = credentials;

  return (
    <>
      <SettingsBox>
        {account.skillMetadata && (
          <NameInput
            displayName={form.name}
            setDisplayName={(name) => edit({ name })}
            nameError={nameError}
            setNameError={setNameError}
          />
        )}
        {credentials.hasPassword && (
          <>
            <Spacer size="sm" />
            <EmailInput
              email={form.email}
              setEmail={(email) => edit({ email })}
              emailIsValid={emailIsValid}
              setEmailIsValid={setEmailIsValid}
              isSubmitted={status !== 'open'}
            />
            {credentials.mailedTo && <ConfirmationNote email={credentials.mailedTo} />}
            <Spacer size="sm" />
            <PasswordForEmailInput
              label={t(texts, 'password1Label')}
              password={form.password}
              setPassword={(password) => edit({ password })}
            />
            <Spacer size="sm" />
            <PasswordForEmailInput
              label={t(texts, 'password2Label')}
              password={form.repeatedPassword}
              setPassword={(repeatedPassword) => edit({ repeatedPassword })}
              mustEqual={form.password}
              isRepeated
              disableStrengthCheck
            />
          </>
        )}
      </SettingsBox>
      <SettingsSavedButton
        updateSettings={credentials.save}
        loading={status === 'saving'}
        canSave={canSave}
        savedSuccess={status === 'saved' && !canSave}
        savedError={credentials.error}
      />
      <Spacer size="md" />
      <ReauthModal
        user={user}
        visible={credentials.isReauthOpen}
        onClose={() => credentials.setReauthOpen(false)}
        onReauthSuccess={credentials.store}
      />
    </>
  );
}

function ConfirmationNote({ email }: { email: string }) {
  return (
    <Text role="status" size="sm" style={{ marginTop: SPACER_SIZE.xs }}>
      {tRich('screens.emailVerification.description', {
        emailAddress: (_inner, place) => bold(email, place),
      })}
    </Text>
  );
}
