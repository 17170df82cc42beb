import { isIOS } from '@/config/layout/platformValues';
import { googleSignIn } from '@/platform/google-sign-in';
import { ports } from '../ports';
import { heldTokensEnded } from './endedTokens';
import { tellPageOfLogin } from './loginNews';
import { loginEnded } from './loginTurn';
import { removeLogoutQueries } from './removeLogoutQueries';
import { resetUserData } from './useUserDetails';

/** Logs out here and in the web application. The server is not told. */
export function handleLogout() {
  loginEnded();
  heldTokensEnded();
  ports.navigation.popToTop();
  resetUserData();
  tellPageOfLogin({});
  removeLogoutQueries();
  if (!isIOS) googleSignIn.signOut().catch(() => {});
}

export const useLogout = () => ({ handleLogout });
