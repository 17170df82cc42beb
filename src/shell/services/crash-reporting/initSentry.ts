/*
 * Starts crash reporting with the build's details and the functions that clean, filter and name
 * what is sent, then notes each change of the app's state as a breadcrumb. The filters and the
 * naming are handed over as functions, so the service can apply them to each report later.
 */
import { SENTRY_EVENTS } from '@/config/constants/eventNames';
import { ENV, isProdBuildEnv, SENTRY_DSN } from '@/config/environment/environment';
import { SentryTracker } from '@/config/reporting/crashReports';
import { withoutSecrets } from '@/config/reporting/withoutSecrets';
import { appState } from '@/platform/app-state';
import { buildManifest } from '@/platform/build-manifest';
import { crashReporting } from '@/platform/crash-reporting';
import { deviceInfo } from '@/platform/device-info';
import { outsideKey } from '../outsideKey';
import { ignoreSentryEvent, isRequestTraced, isTransactionSent } from './reportFilters';
import { nameScreenSpan } from './screenTrail';

/** Called once at start-up, early, so that the crashes of the start are reported too. */
export function initSentry() {
  const dsn = outsideKey(SENTRY_DSN);
  // Without a key nothing starts, and the app's state is not followed either.
  if (!dsn) return;

  crashReporting.start({
    dsn,
    isSending: isProdBuildEnv,
    environment: isProdBuildEnv ? 'production' : ENV,
    release: deviceInfo.describe()?.appVersion,
    tags: { jsVersion: String(buildManifest.jsVersion) },
    nativeTags: { 'event.key': SENTRY_EVENTS.EXCEPTION_HANDLER_NATIVE },
    clean: withoutSecrets,
    isEventIgnored: ignoreSentryEvent,
    isRequestTraced,
    isTransactionSent,
    nameScreenSpan,
  });
  // A second call of `initSentry` would subscribe again and leave two crumbs for each change.
  appState.subscribe((state) => SentryTracker.crumb({ category: 'app.state', message: state }));
}
