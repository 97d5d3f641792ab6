import { useEffect, useState } from 'react';
import { Modal, type ModalProps, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

const FADE_DURATION = 150;

/**
 * The layer over everything else in which a dialog lies. It fades by itself: the platform's own
 * fade would leave the dialog deaf to Escape, and the focus free, until it ends.
 */
export function ModalWindow({ visible = false, children, ...rest }: ModalProps) {
  const hasMotion = !useReducedMotion();
  const isMounted = useLingering(visible, hasMotion ? FADE_DURATION : 0);
  return (
    <Modal {...rest} transparent animationType="none" visible={isMounted}>
      <View style={[{ position: 'absolute', inset: 0 }, hasMotion && fade(visible)]}>
        {children}
      </View>
    </Modal>
  );
}

/** Stays true for a while after `value` has turned false. */
function useLingering(value: boolean, duration: number) {
  const [lingers, setLingers] = useState(value);
  if (value && !lingers) setLingers(true);
  useEffect(() => {
    if (value) return;
    const timer = setTimeout(() => setLingers(false), duration);
    return () => clearTimeout(timer);
  }, [value, duration]);
  return value || lingers;
}

/** A browser style, which the platform's types don't know. */
function fade(isVisible: boolean) {
  const from = { opacity: isVisible ? 0 : 1 };
  const to = { opacity: isVisible ? 1 : 0 };
  return {
    ...to,
    pointerEvents: isVisible ? 'auto' : 'none',
    animationKeyframes: { from, to },
    animationDuration: `${FADE_DURATION}ms`,
  } as ViewStyle;
}
