import { Modal, type ModalProps } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

/** The layer over everything else in which a dialog lies. */
export function ModalWindow(props: ModalProps) {
  const animationType = useReducedMotion() ? 'none' : 'fade';
  return (
    <Modal
      transparent
      hardwareAccelerated
      statusBarTranslucent
      animationType={animationType}
      {...props}
    />
  );
}
