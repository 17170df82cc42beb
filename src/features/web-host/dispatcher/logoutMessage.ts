import { shellLog } from '@/config/reporting/log';
import { pageKnowsLogin } from '@/data/api/session/loginNews';
import { loginEnded } from '@/data/api/session/loginTurn';
import { removeLogoutQueries } from '@/data/api/session/removeLogoutQueries';
import { resetUserData } from '@/data/api/session/useUserDetails';
import { oAuthLogout } from '@/features/auth/useOAuth';

/** The user logged out on the page. The screen they see stays, and the page is told nothing. */
export async function applyLogout() {
  loginEnded();
  resetUserData();
  pageKnowsLogin();
  removeLogoutQueries();
  // Last, because it can take long, and the next user may have come by then.
  await oAuthLogout().catch((error) =>
    shellLog.error('oAuthLogout being called in MESSAGE_TYPE.LOGOUT case', error),
  );
}
