import { openAppSettings } from '@/config/device/appSettings';
import { checkAndRequestPermission } from '@/config/device/permissions';
import { ANDROID_PERMISSIONS } from '@/config/environment/appConstants';
import { isIOS } from '@/config/layout/platformValues';
import { injectPermissionTrue } from '@/config/shell/constants';
import { files } from '@/platform/files';
import { showSystemAlert } from '@/platform/system-alert';
import type { MainWebViewRef } from '@/shell/bridge/mainWebView';

const { WRITE_EXTERNAL_STORAGE, WRITE_MEDIA_IMAGES } = ANDROID_PERMISSIONS;

export type Translate = (key: string) => string;

/** Tells the user what a refused permission keeps from them. */
export function handleAlert(t: Translate) {
  showSystemAlert('Permission Required', t('common:permission.readPhotos.android.suggestion'), [
    { text: t('common:confirmation.notNow'), style: 'cancel' },
    { text: t('common:confirmation.settings'), onPress: openAppSettings },
  ]);
}

/** What every way of saving asks first: iOS has a question for the user, Android only before version 10. */
export async function maySaveFiles(): Promise<boolean> {
  if (!isIOS && !files.needsPermission) return true;
  const permission = isIOS ? WRITE_MEDIA_IMAGES : WRITE_EXTERNAL_STORAGE;
  const [isGranted] = await checkAndRequestPermission(permission);
  return isGranted;
}

/** On Android the page waits for the word that it may. */
export async function mayDownload(webViewRef: MainWebViewRef): Promise<boolean> {
  const isAllowed = await maySaveFiles();
  if (isAllowed && !isIOS) webViewRef.current?.injectJavaScript(injectPermissionTrue);
  return isAllowed;
}
