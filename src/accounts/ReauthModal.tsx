import { useLayoutEffect, useState } from 'react';
import { loginCategory } from '@/core/config/dataNames';
import type { AuthUser } from '@/core/records/account';
import { getAccountProvider } from '@/core/utils/account';
import { useText } from '@/i18n/useText';
import { Modal } from '@/ui/base/Modal';
import { LoginView } from './login/LoginView';

type ReauthModalProps = {
  visible: boolean;
  onClose: () => void;
  /** The owner goes on with the change, and hides the dialog. */
  onReauthSuccess: () => void;
  user: AuthUser;
};

/** Has a signed-in learner prove who they are before a sensitive change. */
export function ReauthModal({ visible, onClose, onReauthSuccess, user }: ReauthModalProps) {
  const t = useText();
  const [password, setPassword] = useState('');

  useLayoutEffect(() => {
    if (visible) setPassword('');
  }, [visible]);

  return (
    <Modal
      visible={visible}
      title={t('components.Modals.ReauthModal.', 'reauthTitle')}
      canClose
      onClose={onClose}
    >
      <LoginView
        loginRenderMethod={loginCategory.REAUTHENTICATE}
        isOpen={visible}
        user={user}
        accountProvider={getAccountProvider(user)}
        password={password}
        setPassword={setPassword}
        onReauthSuccess={onReauthSuccess}
      />
    </Modal>
  );
}
