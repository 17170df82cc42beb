import { SENTRY_EVENTS } from '@/config/constants/eventNames';
import { SentryTracker } from '@/config/reporting/crashReports';
import { shellLog } from '@/config/reporting/log';

/** An error that nothing has caught. The report goes first: nothing may keep it from being made. */
export function reportScriptError(error: unknown) {
  SentryTracker.error(SENTRY_EVENTS.EXCEPTION_HANDLER_JS, error);
  try {
    shellLog.error('JsExceptionHandler: ', error);
  } catch {
    // An error can be of a kind that no console can print.
  }
}
