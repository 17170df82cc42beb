/*
 * Asks for the camera, and offers the way to the settings in an alert. Every answer but "granted"
 * becomes false; a failed request becomes false in one function and rejects in the other, whose
 * callers must handle it.
 */
import { openAppSettings } from '@/config/device/appSettings';
import { ANDROID_PERMISSIONS } from '@/config/environment/appConstants';
import { permissions } from '@/platform/permissions';
import { showSystemAlert } from '@/platform/system-alert';

const { CAMERA } = ANDROID_PERMISSIONS;

/** A failure counts as a refusal. */
export const requestCameraPermission = () => requestIdfyPermission().catch(() => false);

/** For identity checks on a page of their own. */
export const requestIdfyPermission = async () => (await permissions.request(CAMERA)) === 'granted';

/**
 * Changes no permission itself: that is left to the user in the settings.
 */
export function showCameraPermissionDeniedAlert() {
  showSystemAlert(
    'Permission Denied',
    'Camera access is required to use this feature. Please enable it from the settings.',
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Open Settings', onPress: openAppSettings },
    ],
  );
}
