import { Component, type ReactNode, Suspense } from 'react';
import { View } from 'react-native';
import { Spinner } from '../../ui/display/Spinner';
import { reportError } from '../platform/crashReporter';
import { ConnectionError } from './ConnectionError';

/** Around every screen: waits for its code, and shows a way on when something in it breaks. */
export function ScreenFrame({ children }: { children: ReactNode }) {
  return (
    <CrashBoundary>
      <Suspense fallback={<LoadingScreen />}>{children}</Suspense>
    </CrashBoundary>
  );
}

const LoadingScreen = () => (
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
