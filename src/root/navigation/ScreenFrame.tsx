import { Component, type ReactNode } from 'react';
import { View } from 'react-native';
import { reportError } from '@/core/platform/reports/crashReporter';
import { Spinner } from '@/ui/display/Spinner';
import { ConnectionError } from '@/ui/shell/ConnectionError';

/** Around every screen: shows a way on when something in it breaks. */
export function ScreenFrame({ children }: { children: ReactNode }) {
  return <CrashBoundary>{children}</CrashBoundary>;
}

/** In place of a screen whose code is on its way. */
export const LoadingScreen = () => (
  <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
    <Spinner size="large" />
  </View>
);

/** React offers no function for this. */
class CrashBoundary extends Component<{ children: ReactNode }> {
  state = { hasCrashed: false };

  static getDerivedStateFromError = () => ({ hasCrashed: true });

  componentDidCatch(error: unknown) {
    reportError(error);
  }

  render() {
    return this.state.hasCrashed ? <ConnectionError /> : this.props.children;
  }
}
