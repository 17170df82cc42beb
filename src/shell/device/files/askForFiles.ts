import { openAppSettings } from '@/config/device/appSettings';
import { checkAndRequestPermission } from '@/config/device/permissions';
import { ANDROID_PERMISSIONS } from '@/config/environment/appConstants';
import { isIOS } from '@/config/layout/platformValues';
import { injectPermissionTrue } from '@/config/shell/constants';
import { showSystemAlert } from '@/platform/system-alert';
import type { MainWebViewRef } from '@/shell/bridge/mainWebView';

export type Translate = (key: string) => string;

/** Tells the user what a refused permission keeps from them. */
export function handleAlert(t: Translate) {
  showSystemAlert('Permission Required', t('common:permission.readPhotos.android.suggestion'), [
    { text: t('common:confirmation.notNow'), style: 'cancel' },
    { text: t('common:confirmation.settings'), onPress: openAppSettings },
  ]);
}

/** Only iOS asks the user. On Android the page waits for the word that it may. */
export async function mayDownload(webViewRef: MainWebViewRef): Promise<boolean> {
  if (isIOS) return mayAddPhotos();
  webViewRef.current?.injectJavaScript(injectPermissionTrue);
  return true;
}

export async function mayAddPhotos() {
  const [isGranted] = await checkAndRequestPermission(ANDROID_PERMISSIONS.WRITE_MEDIA_IMAGES);
  return isGranted;
}
