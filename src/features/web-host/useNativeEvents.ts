import { useEffect } from 'react';
import { appEventBus } from '@/config/names/appEventBus';
import { EVENT_NAMES } from '@/config/names/appEvents';
import type { SessionUser } from '@/config/names/sessionUser';
import { shellLog } from '@/config/reporting/log';
import { SEND_MESSAGE_TYPE } from '@/config/shell/bridgeMessages';
import { tellPageOfLogin } from '@/data/api/session/loginNews';
import { handleUserDataUpdate } from '@/data/api/session/useUserDetails';
import { type MainWebViewRef, sendToPage } from '@/shell/bridge/mainWebView';
import { saveFCMTokenToServer } from '@/shell/device/push-registration/useFcmToken';

/** Tells the web application what happened on native screens, and takes over logins made there. */
export function useNativeEvents({ webViewRef }: { webViewRef: MainWebViewRef }) {
  useEffect(() => {
    function deletedAccountExists({ email, userId }: { email: string; userId: string | number }) {
      shellLog.info('DELETED_ACCOUNT_EXISTS_EVENT_RECEIVED');
      sendToPage(SEND_MESSAGE_TYPE.DELETED_ACCOUNT_EXISTS, { email, userId }, webViewRef);
    }
    function favoriteUpdate() {
      shellLog.info('FAVORITE_UPDATE_EVENT_RECEIVED');
      sendToPage(SEND_MESSAGE_TYPE.FAVORITE_UPDATE, {}, webViewRef);
    }
    /** `SendAuthTokenToWebViewHandler` tells the page. */
    function userDataUpdate({ user }: { user: SessionUser }) {
      shellLog.info('USER_DATA_UPDATE_EVENT_RECEIVED');
      handleUserDataUpdate(user);
      tellPageOfLogin({ userData: user });
      // The logout before has made the phone unreachable, and not every page reports this login back.
      if (user.id !== undefined && user.token)
        void saveFCMTokenToServer(String(user.id), user.token);
    }

    appEventBus.on(EVENT_NAMES.DELETED_ACCOUNT_EXISTS, deletedAccountExists);
    appEventBus.on(EVENT_NAMES.FAVORITE_UPDATE, favoriteUpdate);
    appEventBus.on(EVENT_NAMES.USER_DATA_UPDATE, userDataUpdate);
    return () => {
      appEventBus.off(EVENT_NAMES.DELETED_ACCOUNT_EXISTS, deletedAccountExists);
      appEventBus.off(EVENT_NAMES.FAVORITE_UPDATE, favoriteUpdate);
      appEventBus.off(EVENT_NAMES.USER_DATA_UPDATE, userDataUpdate);
    };
  }, [webViewRef]);
}
