import { useEffect } from 'react';
import { shellLog } from '@/config/reporting/log';
import { SEND_MESSAGE_TYPE } from '@/config/shell/bridgeMessages';
import { isEmpty } from '@/config/values/valueTests';
import { useUidStore } from '@/data/api/device/uidStore';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useUserStore } from '@/data/api/session/userStore';
import { sendToPage, useWebView } from '@/shell/bridge/mainWebView';
import { useWebViewStore } from '@/shell/bridge/webViewStore';

/** Keeps the web application in the login that was made on a native screen. */
export function SendAuthTokenToWebViewHandler() {
  const webView = useWebView();
  const { authToken } = useAuthToken();
  const userData = useUserStore((state) => state.userData);
  // The page may have switched to another account since: its token comes with its own user.
  const isOfUser = useUserStore(({ user }) => String(user.id) === String(userData.id));
  const isReady = useWebViewStore((state) => !state.isWebViewLoading && state.isOnWebApplication);

  useEffect(() => {
    if (!authToken || isEmpty(userData) || !isOfUser || !isReady || !webView.current) return;
    const deviceId = useUidStore.getState().uid;
    sendToPage(SEND_MESSAGE_TYPE.AUTH_TOKEN, { authToken, deviceId, userData }, webView);
    shellLog.info('Auth token sent to webview: ');
  }, [authToken, userData, isOfUser, isReady, webView]);

  return null;
}
