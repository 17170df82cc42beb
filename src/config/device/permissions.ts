import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/contract';
import { log } from '../reporting/log';

/** Asks the user for a permission unless it is there already. A failure counts as a refusal. */
export async function checkAndRequestPermission(
  permission: string,
): Promise<[isGranted: boolean, status: PermissionStatus]> {
  try {
    let status = await permissions.check(permission);
    if (status !== 'granted') status = await permissions.request(permission);
    return [status === 'granted', status];
  } catch (error) {
    log.error('checkAndRequestPermission', error);
    return [false, 'unavailable'];
  }
}
