import { type ComponentType, useState } from 'react';
import { crashReporting } from '@/platform/crash-reporting';

/** The root component, followed by the crash service if that has been started by the first drawing. */
export function withCrashReporting(Root: ComponentType) {
  return function ReportedRoot() {
    const [WrappedRoot] = useState(() => crashReporting.wrapRoot(Root));
    return <WrappedRoot />;
  };
}
