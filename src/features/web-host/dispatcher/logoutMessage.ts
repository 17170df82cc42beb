import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { flushMixPanel, resetMixPanel } from '@/config/reporting/analytics';
import { resetSentryUser } from '@/config/reporting/crashReports';
import { shellLog } from '@/config/reporting/log';
import { SHELL_STORAGE_KEYS } from '@/config/shell/storageKeys';
import { removeLocalData } from '@/config/storage/asyncStorage';
import { removeItemFromStorage } from '@/config/storage/keyValueStorage';
import { pageKnowsLogin } from '@/data/api/session/loginNews';
import { loginEnded } from '@/data/api/session/loginTurn';
import { removeLogoutQueries } from '@/data/api/session/removeLogoutQueries';
import { resetUserData } from '@/data/api/session/useUserDetails';
import { oAuthLogout } from '@/features/auth/useOAuth';
import { logOutOfMoengage } from '@/shell/services/engagement/engagement';

/** The user logged out on the page. The screen they see stays, and the page is told nothing. */
export async function applyLogout() {
  loginEnded();
  resetUserData();
  pageKnowsLogin();
  removeItemFromStorage(STORAGE_KEYS.BALANCE_DETAILS);
  removeLogoutQueries();
  for (const key of [
    SHELL_STORAGE_KEYS.USER_ID,
    SHELL_STORAGE_KEYS.AUTH_TOKEN,
    STORAGE_KEYS.AUTH_TOKEN_EXPIRY,
  ]) {
    void removeLocalData(key);
  }
  resetSentryUser();
  logOutOfMoengage();
  requestAnimationFrame(() => {
    flushMixPanel();
    resetMixPanel();
  });

  // Last, because it can take long, and the next user may have come by then.
  await oAuthLogout().catch((error) =>
    shellLog.error('oAuthLogout being called in MESSAGE_TYPE.LOGOUT case', error),
  );
}
