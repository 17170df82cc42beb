import { isIOS } from '@/config/layout/platformValues';
import { shellLog } from '@/config/reporting/log';
import { SEND_MESSAGE_TYPE } from '@/config/shell/bridgeMessages';
import { resetUserData } from '@/data/api/session/useUserDetails';
import { initOAuthSignIn, oAuthLogout } from '@/features/auth/useOAuth';
import { sendToPage } from '@/shell/bridge/mainWebView';
import type { PageHost } from './PageHost';

/** Tells the page how the sign-in ended. On iOS the page has its own way. */
export async function openGoogleSignIn(provider: string, { webView }: PageHost) {
  if (isIOS || !webView.current) return;
  const result = await initOAuthSignIn({ provider });
  sendToPage(SEND_MESSAGE_TYPE.OAUTH_SIGNIN_RESPONSE, result, webView);
}

/** Ends the client's login too, whatever the service says and however long it takes. */
export async function signOutOfGoogle() {
  resetUserData();
  await oAuthLogout().catch((error) => shellLog.error('OAUTH_LOGOUT', error));
}
