import { useEffect, useRef } from 'react';
import { shellLog } from '@/config/reporting/log';
import { SEND_MESSAGE_TYPE } from '@/config/shell/bridgeMessages';
import { useUidStore } from '@/data/api/device/uidStore';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { type LoginNews, pageKnowsLogin, useLoginNews } from '@/data/api/session/loginNews';
import { useUserStore } from '@/data/api/session/userStore';
import { sendToPage } from '@/shell/bridge/mainWebView';
import { useWebViewStore } from '@/shell/bridge/webViewStore';

/** A page that is just being left hears nothing any more, or forgets it before it is stored. */
const STAYS_MS = 1000;
/** A page may load itself anew whenever it hears of a login, and would do so for ever. */
const MOST_LOADS = 3;
const NEVER_TOLD = { atEnd: 0, whenReady: 0 };

/**
 * Keeps the web application in the login of the native screens. As long as the page has not heard of
 * the last change, it is told the present state: at the end of each load, when it says that it is
 * ready, and at each change of the login. It acknowledges nothing, so only what a ready page was told
 * that stayed counts as heard, or what was told at three loads.
 */
export function SendAuthTokenToWebViewHandler() {
  const { authToken } = useAuthToken();
  const news = useLoginNews((state) => state.news);
  const isOnWebApplication = useWebViewStore((state) => state.isOnWebApplication);
  const isPageReady = useWebViewStore((state) => state.isPageReady);
  const loads = useWebViewStore((state) => state.loads);
  // Unknown after a start. The page may have switched to another account since.
  const userId = useUserStore(({ user }) => user.id);
  const told = useRef<{ news?: LoginNews } & typeof NEVER_TOLD>(NEVER_TOLD);

  useEffect(() => {
    if (!news || !isOnWebApplication || loads === 0) return;
    const userData = news.userData ?? useUserStore.getState().user;
    const isOfUser = userId === undefined || String(userId) === String(userData.id);
    if (authToken && (userData.id === undefined || !isOfUser)) return;

    // Each load is told twice, unless the page leaves at once or never says that it is ready.
    const moment = isPageReady ? 'whenReady' : 'atEnd';
    if (told.current.news !== news) told.current = { news, ...NEVER_TOLD };
    if (told.current[moment] === MOST_LOADS) return pageKnowsLogin();
    told.current[moment] += 1;

    if (authToken) {
      const deviceId = useUidStore.getState().uid;
      // Pages store the user as the login, with the token in it.
      const data = { authToken, deviceId, userData: { ...userData, token: authToken } };
      sendToPage(SEND_MESSAGE_TYPE.AUTH_TOKEN, data);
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
