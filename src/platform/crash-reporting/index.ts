import { recordVendorCall } from '@/platform/vendor-recorder';
import type { CrashReporting } from './contract';
import { reportingThrough } from './reportingThrough';

const record = (call: string) => {
  return (...args: unknown[]) => recordVendorCall('crash-reporting', call, ...args);
};

const recorder: CrashReporting = {
  start: record('start'),
  captureException: record('captureException'),
  captureMessage: record('captureMessage'),
  addBreadcrumb: record('addBreadcrumb'),
  setUser: record('setUser'),
  startSpan(span) {
    record('startSpan')(span);
    return { end: () => record('endSpan')(span.name) };
  },
  followNavigation: () => record('followNavigation')(),
  wrapRoot: (Root) => Root,
};

let vendor: Promise<CrashReporting> | undefined;

/**
 * Records the reports until a DSN is given; only then is the vendor's package loaded. Calls made
 * while it loads wait for it, in order.
 */
export const crashReporting: CrashReporting = {
  ...reportingThrough((call) => {
    if (vendor) void vendor.then(call);
    else call(recorder);
  }),
  start(settings) {
    if (!settings.dsn) return;
    vendor = import('./vendorReporting').then(
      ({ vendorReporting }) => {
        vendorReporting.start(settings);
        return vendorReporting;
      },
      () => recorder,
    );
  },
  wrapRoot: (Root) => Root,
};
