import { Component, type ErrorInfo, type ReactNode } from 'react';
import { SentryTracker } from '@/config/reporting/crashReports';
import { ErrorFallback } from '@/design-system/errors/ErrorFallback';
import { bootSplash } from '@/platform/boot-splash';

interface Props {
  children: ReactNode;
}

/** Reports what breaks while the client draws itself, and offers to draw it again. */
export class CrashReportBoundary extends Component<Props, { caught?: { error: unknown } }> {
  override state: { caught?: { error: unknown } } = {};

  static getDerivedStateFromError = (error: unknown) => ({ caught: { error } });

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    // At a start nobody else would take it away any more.
    bootSplash.hide({ fade: true });
    SentryTracker.capture('Root Error Boundary', error, { extra: { componentStack } });
  }

  private drawAgain = () => this.setState({ caught: undefined });

  override render() {
    const { caught } = this.state;
    if (!caught) return this.props.children;
    return <ErrorFallback error={caught.error} resetError={this.drawAgain} />;
  }
}
