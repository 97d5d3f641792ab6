import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CrashBoundary } from '../CrashBoundary';
import { ScreenTop } from './ScreenName';

type ScreenFrameProps = { route: { key: string }; children: ReactNode };

/** Around every screen: shows a way on when something in it breaks. */
export function ScreenFrame({ route, children }: ScreenFrameProps) {
  'use no memo'; // the navigators call it as a plain function
  return (
    <>
      <ScreenTop routeKey={route.key} />
      <CrashBoundary>{children}</CrashBoundary>
    </>
  );
}

/** Around a tab. In the browser a covered one stays in the page, where the keyboard would find it. */
export function TabFrame(props: ScreenFrameProps) {
  'use no memo';
  return (
    <InertWhileCovered>
      <ScreenFrame {...props} />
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
