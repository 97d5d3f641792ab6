import { useAtomValue } from 'jotai';
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { useWish } from '@/core/storage/hooks';
import { useText } from '@/i18n/useText';
import { Group } from '@/ui/base/Group';
import { Modal } from '@/ui/base/Modal';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { bold } from '@/ui/richText/bold';
import { tRich } from '@/ui/richText/tRich';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { sendPwdResetEmail } from './accountEmails';
import { EmailInput } from './inputs/EmailInput';
import { getInterfaceAccent } from './record/interfaceAccent';
import { OpenInboxButton } from './verification/OpenInboxButton';

type PasswordResetModalProps = { visible: boolean; onClose: () => void };

const PREFIX = 'components.Modals.PasswordResetModal.';

/** Has a link sent with which a forgotten password can be replaced. */
export function PasswordResetModal({ visible, onClose }: PasswordResetModalProps) {
  const t = useText();
  const user = useAtomValue(userAtom);
  const account = useAtomValue(userAccountAtom);
  const [email, setEmail] = useState('');
  const [emailIsValid, setEmailIsValid] = useState(false);
  const [state, setState] = useState<'asking' | 'sending' | 'failed' | 'sent'>('asking');
  const [sentTo, setSentTo] = useState('');
  const makeWish = useWish(visible);
  const isSent = state === 'sent';

  // Every opening starts afresh, whatever an earlier one is still waiting for.
  const startAfresh = useEffectEvent(() => {
    setEmail(user?.email ?? '');
    setState('asking');
  });
  useLayoutEffect(() => {
    if (visible) startAfresh();
  }, [visible]);

  const send = async () => {
    if (!emailIsValid || state === 'sending') return;
    const isWanted = makeWish();
    setState('sending');
    setSentTo(email);
    const language = account ? account.knownLanguage || getInterfaceAccent() : 'enUS';
    const outcome = await sendPwdResetEmail(email, language).then(
      () => 'sent' as const,
      () => 'failed' as const,
    );
    if (isWanted()) setState(outcome);
  };

  return (
    <Modal
      visible={visible}
      title={t(PREFIX, 'title')}
      onRequestClose={onClose}
      footer={
        <Group position="right" style={{ gap: SPACER_SIZE.sm }}>
          {isSent ? (
            <OpenInboxButton email={sentTo} appearance="filled" />
          ) : (
            <Button appearance="outline" onPress={onClose}>
              {t(PREFIX, 'closeButton')}
            </Button>
          )}
          <Button
            disabled={!emailIsValid && !isSent}
            loading={state === 'sending'}
            onPress={isSent ? onClose : send}
          >
            {t(PREFIX, isSent ? 'closeButton' : 'submitButton')}
          </Button>
        </Group>
      }
    >
      {isSent ? (
        <Text>
          {tRich('components.Modals.PasswordResetModal.descSent', {
            emailAddress: (_inner, place) => bold(sentTo, place),
          })}
        </Text>
      ) : (
        <>
          <Text>{t(PREFIX, 'desc')}</Text>
          <EmailInput
            email={email}
            setEmail={setEmail}
            emailIsValid={emailIsValid}
            setEmailIsValid={setEmailIsValid}
            isSubmitted={false}
            onSubmit={send}
            style={{ marginVertical: SPACER_SIZE.md }}
          />
          {state === 'failed' && (
            <Text role="alert" status="danger">
              {t('components.LoginView.errorMessage.', 'unknown')}
            </Text>
          )}
        </>
      )}
    </Modal>
  );
}
