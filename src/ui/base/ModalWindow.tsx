import { useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { Modal, type ModalProps, StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { goneDialogsAtom } from '@/core/state/appAtoms';

const FADE_DURATION = 150;

/**
 * The layer over everything else in which a dialog lies. It fades by itself: the platform's own
 * fade would leave the dialog deaf to Escape, and the focus free, until it ends.
 */
export function ModalWindow({ visible = false, children, ...rest }: ModalProps) {
  const hasMotion = !useReducedMotion();
  const isMounted = useLingering(visible, hasMotion ? FADE_DURATION : 0);
  const setGone = useSetAtom(goneDialogsAtom);
  return (
    <Modal
      {...rest}
      transparent
      animationType="none"
      visible={isMounted}
      onDismiss={() => setGone((count) => count + 1)}
    >
      <View style={[styles.layer, hasMotion && (visible ? styles.coming : styles.going)]}>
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

/** A browser style, which the platform's types don't know. It works in a style sheet alone. */
const fade = (from: number, to: number) =>
  ({
    opacity: to,
    animationKeyframes: { from: { opacity: from }, to: { opacity: to } },
    animationDuration: `${FADE_DURATION}ms`,
  }) as ViewStyle;

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0 },
  coming: fade(0, 1),
  going: { ...fade(1, 0), pointerEvents: 'none' },
});
