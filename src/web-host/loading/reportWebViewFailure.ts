/*
 * Reports failures of the web view to analytics, Sentry, the shell log and the crash logs. A load
 * error and a lost renderer process take separate paths through the same four.
 */
import { MixPanelEventNames, SENTRY_EVENTS } from '@app/config/constants/eventNames';
import { trackMixPanelEvent } from '@app/config/reporting/analytics';
import { SentryTracker } from '@app/config/reporting/crashReports';
import { shellLog } from '@app/config/reporting/log';
import { crashLogs } from '@platform/crash-logs';

interface LoadFailure {
  code?: number;
  description?: string;
}

export function trackLoadError(failure: LoadFailure) {
  const params = { code: failure.code, description: failure.description };
  trackMixPanelEvent({ eventName: MixPanelEventNames.WEB_VIEW_LOAD_ERROR, params });
  // An error carries a text, hence the JSON. Fields that are undefined drop out of it.
  SentryTracker.error(SENTRY_EVENTS.WEB_VIEW_LOAD_ERROR, new Error(JSON.stringify(params)));
}

export function reportLoadError({ code, description }: LoadFailure) {
  // Copies just the two fields, so nothing else the caller's object holds gets into the reports.
  const failure = { code, description };
  shellLog.error('India WebView error: ', failure);
  trackLoadError(failure);
  crashLogs.log('India WebView Error.');
  crashLogs.recordError(new Error(JSON.stringify(failure)));
}

export function reportRendererCrash(report: { didCrash: boolean }) {
  trackMixPanelEvent({ eventName: MixPanelEventNames.WEB_VIEW_PROCESS_CRASH });
  SentryTracker.error(SENTRY_EVENTS.WEB_VIEW_PROCESS_CRASH, new Error(JSON.stringify(report)));
  crashLogs.log('India WebView Process Gone.');
  // `didCrash` may be false: a process that ended otherwise is reported too.
  shellLog.error('India WebView Crashed: ', report.didCrash);
}
