/*
 * Answers for permissions by their Android names with what iOS knows them as. Notifications go
 * through functions of their own, the others through a table, and a name found in neither is
 * unavailable. Both ways end in one translation of the library's status.
 */
import {
  check,
  checkNotifications,
  PERMISSIONS,
  type Permission,
  request,
  requestNotifications,
  type PermissionStatus as SystemStatus,
} from 'react-native-permissions';
import type { PermissionStatus, Permissions } from './contract';

const NOTIFICATIONS = 'android.permission.POST_NOTIFICATIONS';

/**
 * Both media names lead to the same iOS permission, which lets the app add to the photo library
 * but not read it.
 */
const SYSTEM_PERMISSION: Record<string, Permission> = {
  'ios.permission.APP_TRACKING_TRANSPARENCY': PERMISSIONS.IOS.APP_TRACKING_TRANSPARENCY,
  'android.permission.CAMERA': PERMISSIONS.IOS.CAMERA,
  'android.permission.WRITE_MEDIA_IMAGES': PERMISSIONS.IOS.PHOTO_LIBRARY_ADD_ONLY,
  'android.permission.WRITE_MEDIA_VIDEO': PERMISSIONS.IOS.PHOTO_LIBRARY_ADD_ONLY,
};

/**
 * Limited access, where the user has allowed only a part, counts as granted.
 */
const STATUS: Record<SystemStatus, PermissionStatus> = {
  granted: 'granted',
  limited: 'granted',
  denied: 'denied',
  blocked: 'blocked',
  unavailable: 'unavailable',
};

export const permissions: Permissions = {
  async check(permission) {
    if (permission === NOTIFICATIONS) return STATUS[(await checkNotifications()).status];
    const system = SYSTEM_PERMISSION[permission];
    return system ? STATUS[await check(system)] : 'unavailable';
  },

  async request(permission) {
    // Has to come before the table, which lacks this name and would make it unavailable.
    if (permission === NOTIFICATIONS) {
      return STATUS[(await requestNotifications(['alert', 'badge', 'sound'])).status];
    }
    const system = SYSTEM_PERMISSION[permission];
    return system ? STATUS[await request(system)] : 'unavailable';
  },
};
