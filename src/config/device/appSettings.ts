import { links } from '@/platform/links';
import { log } from '../reporting/log';

/** Opens the system's page with the settings of this app. */
export async function openAppSettings(): Promise<void> {
  const isOpen = await links.openAppSettings();
  if (!isOpen) log.info('openAppSettings', 'There is no such page here.');
}
