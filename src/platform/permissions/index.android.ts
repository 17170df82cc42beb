import { type Permission, PermissionsAndroid, Platform } from 'react-native';
import type { PermissionStatus, Permissions } from './contract';

const STATUS_OF_RESULT: Record<string, PermissionStatus> = {
  [PermissionsAndroid.RESULTS.GRANTED]: 'granted',
  [PermissionsAndroid.RESULTS.DENIED]: 'denied',
  [PermissionsAndroid.RESULTS.NEVER_ASK_AGAIN]: 'blocked',
};

/** Refused for good. The system says so only in answer to a request. */
const blocked = new Set<string>();

export const permissions: Permissions = {
  async check(permission) {
    if (isAlwaysGranted(permission)) return 'granted';
    if (await PermissionsAndroid.check(permission as Permission)) return 'granted';
    // Told once: the user may then change it in the settings, of which only the next request learns.
    return blocked.delete(permission) ? 'blocked' : 'denied';
  },

  async request(permission) {
    if (isAlwaysGranted(permission)) return 'granted';
    const result = await PermissionsAndroid.request(permission as Permission);
    const status = STATUS_OF_RESULT[result] ?? 'unavailable';
    if (status === 'blocked') blocked.add(permission);
    else blocked.delete(permission);
    return status;
  },
};

/** Before Android 13 an app may notify without asking, and the system does not know the name. */
function isAlwaysGranted(permission: string): boolean {
  const isOld = Number(Platform.Version) < 33;
  return isOld && permission === PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS;
}
