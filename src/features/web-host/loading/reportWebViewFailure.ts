import { MixPanelEventNames, SENTRY_EVENTS } from '@/config/constants/eventNames';
import { trackMixPanelEvent } from '@/config/reporting/analytics';
import { SentryTracker } from '@/config/reporting/crashReports';
import { shellLog } from '@/config/reporting/log';
import { crashLogs } from '@/platform/crash-logs';
import type { LoadError } from '@/platform/web-view/contract';

export function trackLoadError(error: Partial<LoadError>) {
  trackMixPanelEvent({ eventName: MixPanelEventNames.WEB_VIEW_LOAD_ERROR, params: { ...error } });
  SentryTracker.error(SENTRY_EVENTS.WEB_VIEW_LOAD_ERROR, new Error(JSON.stringify(error)));
}

export function reportLoadError(error: LoadError) {
  shellLog.error('India WebView error: ', error);
  trackLoadError(error);
  crashLogs.log('India WebView Error.');
  crashLogs.recordError(new Error(JSON.stringify(error)));
}

export function reportRendererCrash(report: { didCrash: boolean }) {
  trackMixPanelEvent({ eventName: MixPanelEventNames.WEB_VIEW_PROCESS_CRASH });
  SentryTracker.error(SENTRY_EVENTS.WEB_VIEW_PROCESS_CRASH, new Error(JSON.stringify(report)));
  crashLogs.log('India WebView Process Gone.');
  shellLog.error('India WebView Crashed: ', report.didCrash);
}
