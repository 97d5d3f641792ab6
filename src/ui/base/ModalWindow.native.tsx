import { Modal, type ModalProps, useWindowDimensions } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

/** The layer over everything else in which a dialog lies. */
export function ModalWindow(props: ModalProps) {
  const animationType = useReducedMotion() ? 'none' : 'fade';
  const { width, height } = useWindowDimensions();
  return (
    <Modal
      transparent
      hardwareAccelerated
      statusBarTranslucent
      animationType={animationType}
      // An iPhone on its side would turn upright for every dialog.
      supportedOrientations={width > height ? ['portrait', 'landscape'] : undefined}
      {...props}
    />
  );
}
