import { flushMixPanel, resetMixPanel } from '@/config/reporting/analytics';
import { resetSentryUser } from '@/config/reporting/crashReports';
import { ports } from '../ports';

/** What the outside services hear from now on is nobody's. */
export function forgetIdentity() {
  ports.signOut.signOutOfServices();
  resetSentryUser();
  requestAnimationFrame(() => {
    flushMixPanel();
    resetMixPanel();
  });
}
