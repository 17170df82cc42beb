/*
 * Clears what the app holds of a user who logged out on the page, then ends the OAuth session and
 * the engagement and analytics identities. Local state goes first, so it does not depend on how
 * the OAuth logout ends.
 */
import { loginEnded } from '@app/api/session/loginTurn';
import { removeLogoutQueries } from '@app/api/session/removeLogoutQueries';
import { resetUserData } from '@app/api/session/useUserDetails';
import { oAuthLogout } from '@app/auth/useOAuth';
import { STORAGE_KEYS } from '@app/config/names/storageKeys';
import { flushMixPanel, resetMixPanel } from '@app/config/reporting/analytics';
import { resetSentryUser } from '@app/config/reporting/crashReports';
import { shellLog } from '@app/config/reporting/log';
import { STORAGE_KEYS as SHELL_KEYS } from '@app/config/shell/storageKeys';
import { removeLocalData } from '@app/config/storage/asyncStorage';
import { removeItemFromStorage } from '@app/config/storage/keyValueStorage';
import { logOutOfMoengage } from '@shell/services/engagement/engagement';

/** The user logged out on the page. The screen they see stays, and the page is told nothing. */
export async function applyLogout() {
  loginEnded();
  resetUserData();
  removeItemFromStorage(STORAGE_KEYS.BALANCE_DETAILS);
  removeLogoutQueries();
  // Started without waiting, so the logout goes on while these are being removed.
  for (const key of [SHELL_KEYS.USER_ID, SHELL_KEYS.AUTH_TOKEN, STORAGE_KEYS.AUTH_TOKEN_EXPIRY]) {
    void removeLocalData(key);
  }
  resetSentryUser();

  // A rejection is only logged, so the steps below still run.
  await oAuthLogout().catch((error) =>
    shellLog.error('oAuthLogout being called in MESSAGE_TYPE.LOGOUT case', error),
  );
  logOutOfMoengage();
  requestAnimationFrame(() => {
    // Flushed before the reset, so that events still queued go out first.
    flushMixPanel();
    resetMixPanel();
  });
}
