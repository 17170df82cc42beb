/*
 * Passes crash reports, breadcrumbs and the user on to Sentry, which `start` sets up only when the
 * DSN is not empty.
 */
import * as Sentry from '@sentry/react-native';
import type { CrashReporting } from './contract';

/** Before a start the vendor's package drops every call. */
export const vendorReporting: CrashReporting = {
  start({ dsn, environment }) {
    if (dsn) Sentry.init({ dsn, environment });
  },
  // `void` drops the event id that Sentry returns, as the contract promises no result.
  captureException: (error, details) => void Sentry.captureException(error, details),
  captureMessage: (message, details) => void Sentry.captureMessage(message, details),
  addBreadcrumb: (breadcrumb) => Sentry.addBreadcrumb(breadcrumb),
  setUser: (user) => Sentry.setUser(user),
};
