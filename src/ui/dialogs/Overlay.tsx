import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { View } from 'react-native';

/** Draws above everything else, dialogs included. */
export function Overlay({ children }: { children: ReactNode }) {
  return createPortal(
    <View
      pointerEvents="box-none"
      // Dialogs lie at 9999.
      style={{ position: 'fixed' as 'absolute', inset: 0, zIndex: 10000 }}
    >
      {children}
    </View>,
    document.body,
  );
}
