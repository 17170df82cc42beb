/*
 * Catches what the children throw while drawing, passes it to `report` and leaves the screen to
 * `ErrorFallback`. The log and the analytics event share one `errorSummary`, which holds a name, a
 * message and a status.
 */
import type { ReactNode } from 'react';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { isDevMode } from '@/config/environment/appConstants';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { SentryTracker } from '@/config/reporting/crashReports';
import { log } from '@/config/reporting/log';
import { ErrorBoundary } from './ErrorBoundary';
import { ErrorFallback } from './ErrorFallback';
import { errorSummary } from './errorSummary';

/** Reports children that fail to draw and offers to try again. In development the error goes on. */
export function VantuErrorBoundary({ children }: { children?: ReactNode }) {
  // Hooks must run in the same order at each draw, so this one stands before the early return.
  const track = useTrackMixPanelEvent(MixPanelEventNames.ERROR_BOUNDARY);
  if (isDevMode) return children;

  function report(caught: unknown) {
    const error = errorSummary(caught);
    log.error('ErrorBoundary', error);
    track({ error });
    SentryTracker.error('Error Boundary', caught);
  }
  return (
    <ErrorBoundary fallback={ErrorFallback} onError={report}>
      {children}
    </ErrorBoundary>
  );
}
