import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CrashBoundary } from '../CrashBoundary';

/** Around every screen: shows a way on when something in it breaks. */
export function ScreenFrame({ children }: { children: ReactNode }) {
  return <CrashBoundary>{children}</CrashBoundary>;
}

/** Around a tab. In the browser a covered one stays in the page, where the keyboard would find it. */
export function TabFrame({ children }: { children: ReactNode }) {
  'use no memo'; // the navigator calls it as a plain function
  return (
    <InertWhileCovered>
      <CrashBoundary>{children}</CrashBoundary>
    </InertWhileCovered>
  );
}

function InertWhileCovered({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  return (
    <View inert={!isFocused} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
