/*
 * Shows a notification and logs a failure instead of passing it on, so the caller's await never
 * rejects. The priority is normal unless the caller asks for more.
 */
import { shellLog } from '@/config/reporting/log';
import { notifications } from '@/platform/notifications';
import type { LocalNotification } from '@/platform/notifications/contract';

type Request = Omit<LocalNotification, 'isHighPriority'> & { isHighPriority?: boolean };

export async function onDisplayNotification({ isHighPriority = false, ...notification }: Request) {
  try {
    await notifications.display({ ...notification, isHighPriority });
  } catch (error) {
    shellLog.error('onDisplayNotification', error);
  }
}
