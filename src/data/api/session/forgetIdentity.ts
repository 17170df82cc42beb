import { flushMixPanel, resetMixPanel } from '@/config/reporting/analytics';
import { resetSentryUser } from '@/config/reporting/crashReports';
import { ports } from '../ports';
import { nameInCrashLog } from './nameInCrashLog';

/**
 * What the outside services hear from now on is nobody's, and what they send for the user stays away. All at
 * once: the next user may log in at the same moment.
 */
export function forgetIdentity() {
  ports.signOut.signOutOfServices();
  resetSentryUser();
  nameInCrashLog({}).catch(() => {});
  flushMixPanel();
  resetMixPanel();
}
