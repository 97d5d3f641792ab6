import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { loginCategory } from '@/core/config/dataNames';
import { isMobile } from '@/core/platform/device/device';
import type { AuthUser } from '@/core/records/account';
import { useText } from '@/i18n/useText';
import { Modal } from '@/ui/base/Modal';
import { Text } from '@/ui/base/Text';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { LoginView } from './login/LoginView';

type SignupModalProps = {
  visible: boolean;
  /** The anonymous learner. */
  user: AuthUser | null;
  canClose: boolean;
  /** A press beside the dialog or on its close button. */
  onBackdropPress: () => void;
  /** Called by itself once the learner is no longer anonymous. */
  onClose: () => void;
  onSignupSucces: () => void;
};

const PREFIX = 'components.Modals.SignupModal.';

/** Asks an anonymous learner for an account in the middle of a conversation. */
export function SignupModal(props: SignupModalProps) {
  const { visible, user, canClose, onBackdropPress, onClose, onSignupSucces } = props;
  const t = useText();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');

  const closeOnceSignedUp = useEffectEvent(() => {
    if (visible && user && !user.isAnonymous) onClose();
  });
  useEffect(() => closeOnceSignedUp(), [user]);

  return (
    <Modal
      visible={visible}
      title={t(PREFIX, 'title')}
      canClose={canClose}
      onBackdropPress={onBackdropPress}
      cardStyle={isMobile && styles.nearTheTop}
    >
      <Text size="lg">{t(PREFIX, 'desc')}</Text>
      <LoginView
        loginRenderMethod={loginCategory.SIGNUP}
        isOpen={visible}
        signupModal
        setSignupSuccess={onSignupSucces}
        user={user}
        email={email}
        setEmail={setEmail}
        password={password}
        setPassword={setPassword}
        buttonsShowShortLabel={Platform.OS === 'ios'}
        style={{ marginTop: SPACER_SIZE.md }}
      />
    </Modal>
  );
}

/** Leaves room for the keyboard. */
const styles = { nearTheTop: { marginTop: 40, marginBottom: 'auto' } } as const;
