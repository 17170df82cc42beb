import { Component, type ErrorInfo, type ReactNode } from 'react';
import { SentryTracker } from '@/config/reporting/crashReports';

interface Props {
  children: ReactNode;
}

/** Reports what breaks while the client draws itself, and then draws nothing. */
export class CrashReportBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    SentryTracker.capture('Root Error Boundary', error, { extra: { componentStack } });
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
