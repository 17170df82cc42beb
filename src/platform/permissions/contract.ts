/** "blocked": refused for good, only the system's settings can change it. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';

/** Permissions go by their Android names, such as "android.permission.CAMERA", if they have one. */
export interface Permissions {
  check(permission: string): Promise<PermissionStatus>;
  /** May ask the user. */
  request(permission: string): Promise<PermissionStatus>;
}
