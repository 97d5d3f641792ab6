import { Component, type ReactNode } from 'react';
import { reportError } from '@/core/platform/reports/crashReporter';
import { CrashNotice } from '@/ui/shell/ConnectionError';

/** Reports what breaks inside it and shows a way on. React offers no function for this. */
export class CrashBoundary extends Component<{ children: ReactNode }> {
  state = { hasCrashed: false };

  static getDerivedStateFromError = () => ({ hasCrashed: true });

  componentDidCatch(error: unknown) {
    reportError(error);
  }

  render() {
    return this.state.hasCrashed ? <CrashNotice /> : this.props.children;
  }
}
