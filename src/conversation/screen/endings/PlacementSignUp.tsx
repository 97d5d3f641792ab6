import { useAtomValue } from 'jotai';
import { SignupModal } from '@/accounts/SignupModal';
import { MESSAGES_BEFORE_ACCOUNT_FORCE } from '@/core/config/constants';
import { userAtom } from '@/core/state/appAtoms';
import { chatMessagesAtom } from '@/core/state/chatScreenAtoms';
import type { Ending } from './useEnding';

/** The sign-up at the end of the placement. By then nobody gets past it without an account. */
export function PlacementSignUp({ isOpen, close, goOn }: Ending['signUp']) {
  const user = useAtomValue(userAtom);
  const messages = useAtomValue(chatMessagesAtom);
  const canClose = messages.length < MESSAGES_BEFORE_ACCOUNT_FORCE || !user?.isAnonymous;
  return (
    <SignupModal
      visible={isOpen}
      user={user}
      canClose={canClose}
      onBackdropPress={() => {
        if (canClose) close();
      }}
      onClose={close}
      onSignupSucces={goOn}
    />
  );
}
