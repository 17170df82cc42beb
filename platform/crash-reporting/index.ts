import { recordVendorCall } from '@platform/vendor-recorder';
import type { CrashReporting } from './contract';

const record = (call: keyof CrashReporting) => {
  return (...args: unknown[]) => recordVendorCall('crash-reporting', call, ...args);
};

const recorder: CrashReporting = {
  start: record('start'),
  captureException: record('captureException'),
  captureMessage: record('captureMessage'),
  addBreadcrumb: record('addBreadcrumb'),
  setUser: record('setUser'),
};

let vendor: Promise<CrashReporting> | undefined;

/** Calls made while the vendor's package loads wait for it, in order. */
function send(call: (target: CrashReporting) => void) {
  if (vendor) void vendor.then(call);
  else call(recorder);
}

/** Records the reports until a DSN is given; only then is the vendor's package loaded. */
export const crashReporting: CrashReporting = {
  start(settings) {
    if (!settings.dsn) return;
    vendor = import('./vendorReporting').then(
      ({ vendorReporting }) => vendorReporting,
      () => recorder,
    );
    send((target) => target.start(settings));
  },
  captureException: (error, details) => send((to) => to.captureException(error, details)),
  captureMessage: (message, details) => send((to) => to.captureMessage(message, details)),
  addBreadcrumb: (breadcrumb) => send((to) => to.addBreadcrumb(breadcrumb)),
  setUser: (user) => send((to) => to.setUser(user)),
};
