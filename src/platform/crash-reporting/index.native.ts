import type { CrashReporting } from './contract';
import { reportingThrough } from './reportingThrough';

let vendor: CrashReporting | undefined;

/** Without a DSN the vendor's package is never loaded. */
export const crashReporting: CrashReporting = {
  ...reportingThrough((call) => {
    if (vendor) call(vendor);
  }),
  start(settings) {
    if (!settings.dsn) return;
    // At once, not by a promise: the crashes of the start are to be reported too.
    const { vendorReporting }: typeof import('./vendorReporting') = require('./vendorReporting');
    vendor = vendorReporting;
    vendor.start(settings);
  },
  wrapRoot: (Root) => vendor?.wrapRoot(Root) ?? Root,
};
