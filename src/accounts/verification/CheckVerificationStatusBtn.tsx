import { useAtomValue } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { userAtom } from '@/core/state/appAtoms';
import { useWish } from '@/core/storage/hooks';
import { useText } from '@/i18n/useText';
import { Button } from '@/ui/controls/Button';
import { showToast } from '@/ui/dialogs/toast';
import { checkVerification } from './checkVerification';

type CheckVerificationStatusBtnProps = {
  appearance?: 'filled' | 'outline';
  style?: StyleProp<ViewStyle>;
  /** Called after the wait, when the address is still unverified. */
  postPress?: () => void;
};

/** Loads the user afresh. A verified one leaves this screen for the app by itself. */
export function CheckVerificationStatusBtn(props: CheckVerificationStatusBtnProps) {
  const t = useText();
  const user = useAtomValue(userAtom);
  const makeWish = useWish();
  const [isChecking, setIsChecking] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const reportFailure = (error: unknown) => {
    console.warn('The address could not be checked', error);
    clearTimeout(timer.current);
    setIsChecking(false);
    showToast({ type: 'error', text1: t('screens.emailVerification.', 'errorUnknown') });
  };
  const check = () => {
    const isWanted = makeWish();
    setIsChecking(true);
    timer.current = setTimeout(
      () => {
        setIsChecking(false);
        props.postPress?.();
      },
      2000 + Math.random() * 1000,
    );
    if (user)
      checkVerification(user, isWanted).catch((error) => isWanted() && reportFailure(error));
  };
  return (
    <Button appearance={props.appearance} style={props.style} loading={isChecking} onPress={check}>
      {t('components.CheckVerificationStatusBtn.', isChecking ? 'checking' : 'title')}
    </Button>
  );
}
