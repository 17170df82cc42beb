import { SentryTracker } from '@/config/reporting/crashReports';

/** The phone's own failures come and go; the report tells how often. */
export const reportCredentialFailure = (code: string, error: string, flow: string) =>
  SentryTracker.info('credential_manager_transient_error', error, { error_code: code, flow });
