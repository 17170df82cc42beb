/*
 * Finds out which kinds of power saving the phone applies and shows an alert for each, so there
 * may be none, one or two. Both questions are answered before the first alert, so if either fails,
 * none appears and the caller gets the error.
 */
import { notifications } from '@/platform/notifications';
import { showSystemAlert } from '@/platform/system-alert';

/** Tells the user what may keep notifications from arriving, and where to change it. */
export async function warnOfPowerSaving() {
  const isBatteryOptimized = await notifications.isBatteryOptimized();
  const hasPowerManager = await notifications.hasPowerManager();

  if (isBatteryOptimized) {
    warn(
      'To ensure notifications are delivered, please disable battery optimization for the app.',
      notifications.openBatterySettings,
    );
  }
  if (hasPowerManager) {
    warn(
      'To ensure notifications are delivered, please adjust your settings to prevent the app from being killed',
      notifications.openPowerManagerSettings,
    );
  }
}

function warn(message: string, openSettings: () => Promise<void>) {
  showSystemAlert('Restrictions Detected', message, [
    { text: 'OK, open settings', onPress: openSettings },
    { text: 'Cancel', style: 'cancel' },
  ]);
}
