import { useEffect } from 'react';
import { shellLog } from '@/config/reporting/log';
import { SEND_MESSAGE_TYPE } from '@/config/shell/bridgeMessages';
import { useUidStore } from '@/data/api/device/uidStore';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { pageKnowsLogin, useLoginNews } from '@/data/api/session/loginNews';
import { useUserStore } from '@/data/api/session/userStore';
import { sendToPage } from '@/shell/bridge/mainWebView';
import { useWebViewStore } from '@/shell/bridge/webViewStore';

/** A page that is just being left hears nothing any more, or forgets it before it is stored. */
const STAYS_MS = 1000;

/**
 * Keeps the web application in the login of the native screens. As long as the page has not heard of
 * the last change, it is told the present state: at the end of each load, when it says that it is
 * ready, and at each change of the login. It acknowledges nothing, so only what a ready page was told
 * that stayed counts as heard.
 */
export function SendAuthTokenToWebViewHandler() {
  const { authToken } = useAuthToken();
  const news = useLoginNews((state) => state.news);
  const isOnWebApplication = useWebViewStore((state) => state.isOnWebApplication);
  const isPageReady = useWebViewStore((state) => state.isPageReady);
  const loads = useWebViewStore((state) => state.loads);
  // Unknown after a start. The page may have switched to another account since.
  const userId = useUserStore(({ user }) => user.id);

  useEffect(() => {
    if (!news || !isOnWebApplication || loads === 0) return;
    if (authToken) {
      const userData = news.userData ?? useUserStore.getState().user;
      const isOfUser = userId === undefined || String(userId) === String(userData.id);
      if (userData.id === undefined || !isOfUser) return;
      const deviceId = useUidStore.getState().uid;
      sendToPage(SEND_MESSAGE_TYPE.AUTH_TOKEN, { authToken, deviceId, userData });
      shellLog.info('Auth token sent to webview: ');
    } else {
      sendToPage(SEND_MESSAGE_TYPE.LOGOUT, null);
    }
    if (!isPageReady) return;
    const timer = setTimeout(pageKnowsLogin, STAYS_MS);
    return () => clearTimeout(timer);
  }, [authToken, news, isOnWebApplication, isPageReady, loads, userId]);

  return null;
}
