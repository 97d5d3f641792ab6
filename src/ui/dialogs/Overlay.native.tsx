import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullWindowOverlay } from 'react-native-screens';
import { useKeyboardHeight } from '../keyboard/useRoom';

/** Draws above everything else, clear of the keyboard; on Android, dialogs still cover it. */
export function Overlay({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const layer = (covered: number) => (
    <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, { bottom: covered }]}>
      {children}
    </View>
  );
  if (Platform.OS !== 'ios') return layer(bottom);
  return (
    // It is always there: as a dialog it would hide the whole app from the screen reader.
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
      {layer(bottom + keyboardHeight)}
    </FullWindowOverlay>
  );
}
