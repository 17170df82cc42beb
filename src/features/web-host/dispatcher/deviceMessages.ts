import { ANDROID_PERMISSIONS } from '@/config/environment/appConstants';
import { SEND_MESSAGE_TYPE } from '@/config/shell/bridgeMessages';
import { useUserStore } from '@/data/api/session/userStore';
import { permissions } from '@/platform/permissions';
import { sendToPage } from '@/shell/bridge/mainWebView';
import {
  requestCameraPermission,
  showCameraPermissionDeniedAlert,
} from '@/shell/device/cameraPermission';
import {
  type BureauSDKFlows,
  BureauSdkService,
  DEFAULT_USER_ID,
} from '@/shell/services/device-risk/BureauSdkService';
import type { PageHost } from './PageHost';

export async function askForCamera() {
  if (!(await requestCameraPermission())) showCameraPermissionDeniedAlert();
}

export async function askForNotifications({ webView }: PageHost) {
  const status = await permissions.request(ANDROID_PERMISSIONS.POST_NOTIFICATIONS);
  const granted = status === 'granted';
  sendToPage(SEND_MESSAGE_TYPE.NOTIFICATIONS_PERMISSION_ACCESS, { granted }, webView);
}

type Flow = (typeof BureauSDKFlows)[keyof typeof BureauSDKFlows];

/** Nobody waits for the answer, and the user can do without it. */
export function checkDevice(flow: Flow) {
  const userId = String(useUserStore.getState().user.id ?? '') || DEFAULT_USER_ID;
  BureauSdkService.submit({ flow, userId }).catch(() => {});
}

/** Unregisters the page's service workers and empties its caches, then loads it anew. */
const CLEAR_CACHE_SCRIPT = `(function () {
  var workers = navigator.serviceWorker
    ? navigator.serviceWorker.getRegistrations().then(function (all) {
        return Promise.all(all.map(function (worker) { return worker.unregister(); }));
      })
    : undefined;
  var stores = window.caches
    ? caches.keys().then(function (names) {
        return Promise.all(names.map(function (name) { return caches.delete(name); }));
      })
    : undefined;
  var tooLate = new Promise(function (resolve) { setTimeout(resolve, 2000); });
  Promise.race([Promise.allSettled([workers, stores]), tooLate]).then(function () {
    window.location.reload();
  });
})();
true;`;

export function clearPageCache({ webView }: PageHost) {
  webView.current?.injectJavaScript(CLEAR_CACHE_SCRIPT);
}
