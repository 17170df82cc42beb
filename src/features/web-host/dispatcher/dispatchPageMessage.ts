import { openAppSettings } from '@/config/device/appSettings';
import { MAIN_STACK } from '@/config/names/routeNames';
import { shellLog } from '@/config/reporting/log';
import { MESSAGE_TYPE } from '@/config/shell/bridgeMessages';
import type { PageMessageEvent } from '@/platform/web-view/contract';
import { isWebAppAddress } from '@/shell/bridge/webAppOrigin';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { launchShareOpen, launchShareSingle } from '@/shell/device/files/nativeShare';
import { launchInAppReview } from '@/shell/device/launchInAppReview';
import { BureauSDKFlows } from '@/shell/services/device-risk/BureauSdkService';
import { changeLocale, changeTheme } from './appearanceMessages';
import { askForCamera, askForNotifications, checkDevice, clearPageCache } from './deviceMessages';
import { downloadFile, savePicture, saveText } from './fileMessages';
import { openGoogleSignIn, signOutOfGoogle } from './googleMessages';
import { launchIdentityCheck, openIdentityPage } from './identityMessages';
import { compareLogins, finishLogin, openNativeLogin, takeOverLogin } from './loginMessages';
import { applyLogout } from './logoutMessage';
import { goToHome, goToMarkets, openLink } from './navigationMessages';
import type { PageHost } from './PageHost';
import { type PageMessage, type PayloadOf, pageMessage } from './pageMessages';
import { notePageFrame, readPageFrame } from './readPageFrame';

/** The native header needs the address of every page. All else is for the web application alone. */
const OPEN_TO_ALL_PAGES: readonly string[] = [MESSAGE_TYPE.HISTORY, MESSAGE_TYPE.CONSOLE];

/**
 * Takes each text that a page in the main web view posts, and does what it asks for. Ends when that
 * is done, and never fails: what cannot be read or is not allowed changes nothing.
 */
export async function dispatchPageMessage(event: PageMessageEvent, host: PageHost) {
  const { text, pageAddress, isFromOurFrame } = event;
  if (!isFromOurFrame) return;

  const frame = readPageFrame(text);
  if (!frame) return;
  if (!isWebAppAddress(pageAddress) && !OPEN_TO_ALL_PAGES.includes(frame.messageType)) {
    shellLog.warn('WebViewMessageEvent', 'A page of others may not send this', frame.messageType);
    return;
  }
  notePageFrame(frame);

  const message = pageMessage.safeParse(frame);
  if (!message.success) return;
  try {
    await handle(message.data, host);
  } catch (error) {
    shellLog.error('WebViewMessageEvent', frame.messageType, error);
  }
}

function handle(message: PageMessage, host: PageHost): unknown {
  switch (message.messageType) {
    case 'APP_LOADED':
      return host.onAppLoaded();
    case 'PAGE_SEEN':
      return host.onPageSeen(message.payload.content);
    case 'HISTORY_CHANGE':
      return host.onHistoryChange(message.payload);
    case 'CONSOLE':
      return shellLog.info('NOTIFY_CONSOLE_MSG', message.payload);

    case 'USER_DETAILS':
      return compareLogins(message.payload);
    case 'LOGIN_CLICKED':
      return openNativeLogin(MAIN_STACK.LOGIN, message.payload, host);
    case 'SIGNUP_CLICKED':
      return openNativeLogin(MAIN_STACK.SIGN_UP, message.payload, host);
    case 'USER_AUTHORIZED':
      return takeOverLogin(message.payload, host);
    case 'LOGIN_NOTIFICATION_SUCCESS':
    case 'SIGNUP_NOTIFICATION_SUCCESS':
      return finishLogin(message.payload, host);
    case 'OAUTH_BUTTON_CLICKED':
      return openGoogleSignIn(message.payload.provider, host);
    case 'OAUTH_LOGOUT':
      return signOutOfGoogle();
    case 'LOGOUT':
      return applyLogout();

    case 'GO_TO_HOME':
      return goToHome(message.payload, host);
    case 'GO_TO_MARKETS':
      return goToMarkets(host);
    case 'OPEN_QR_LOGIN_SCANNER':
      return host.navigate(MAIN_STACK.LOGIN_VIA_QR);
    case 'LAUNCH_NATIVE_REKYC_SELFIE_VERIFICATION':
      return host.navigate(MAIN_STACK.REKYC_DETAILS_VERIFICATION);
    case 'OPEN_LINK_IN_EXTERNAL_BROWSER':
      return openLink(message.payload.url);
    case 'FULL_SCREEN_STATUS':
      return webViewObjects.setIsFullScreen(message.payload.isFullScreen);
    case 'WEBVIEW_BACK_ENABLED':
      return setBackButton(message.payload);

    case 'THEME_CHANGE':
      return changeTheme(message.payload.theme, host);
    case 'LOCALE_CHANGE':
      return changeLocale(message.payload.locale);

    case 'FILE_DOWNLOAD_REQUEST':
    case 'IMAGE_DOWNLOAD_REQUEST':
      return downloadFile(message.payload, host);
    case 'BLOB_DOWNLOAD_REQUEST':
      return saveText(message.payload, host);
    case 'STORE_BASE64_IMAGES_IN_MEDIA':
      return savePicture(message.payload);
    case 'LAUNCH_REACT_NATIVE_SHARE_OPEN':
      return launchShareOpen(message.payload);
    case 'LAUNCH_REACT_NATIVE_SHARE_SINGLE':
      return launchShareSingle(message.payload);

    case 'GET_HASH_CODE':
      return host.smsCodes.generateAppHashCodeForOTP();
    case 'FETCH_OTP_FROM_SMS':
      return host.smsCodes.listenToOTPSMS();
    case 'REMOVE_OTP_LISTENER':
      return host.smsCodes.removeSMSListener();

    case 'LAUNCH_HYPERVERGE_SDK_KYC':
      return launchIdentityCheck(message.payload, host);
    case 'LAUNCH_IDFY_KYC_WEBVIEW':
      return openIdentityPage(message.payload.url, host);

    case 'CAMERA_PERMISSION':
      return askForCamera();
    case 'CHECK_NOTIFICATION_PERMISSION':
      return askForNotifications(host);
    case 'OPEN_APP_SETTINGS':
      return openAppSettings();
    case 'LAUNCH_IN_APP_REVIEW':
      return launchInAppReview();
    case 'CLEAR_CACHE':
      return clearPageCache(host);
    case 'UPDATE_ORDER_POSITION':
      return host.refreshAfterOrder();
    case 'DEPOSIT_REQUEST':
      return checkDevice(BureauSDKFlows.WALLET_DEPOSIT);
    case 'WITHDRAWAL_REQUEST':
      return checkDevice(BureauSDKFlows.WALLET_WITHDRAWAL);
    default:
      return message satisfies never;
  }
}

function setBackButton({ enabled, closeModal }: PayloadOf<'WEBVIEW_BACK_ENABLED'>) {
  const { actions } = useWebViewStore.getState();
  actions.setShouldWebViewHandleBack(enabled);
  actions.setCloseModal(closeModal);
}
