/*
 * Asks the user for permission to notify, passes the answer on and afterwards warns of power
 * saving. The two steps run one after the other, but the second checks the permission anew instead
 * of taking over the answer. As the first step logs its own errors, the second runs even if asking
 * has failed.
 */
import { useEffect } from 'react';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { ANDROID_PERMISSIONS } from '@/config/environment/appConstants';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { shellLog } from '@/config/reporting/log';
import { keyValueStore } from '@/config/storage/keyValueStorage';
import { notifications } from '@/platform/notifications';
import { permissions } from '@/platform/permissions';
import { allowMoengagePush } from '../engagement/engagement';
import { warnOfPowerSaving } from './warnOfPowerSaving';

const { POST_NOTIFICATIONS } = ANDROID_PERMISSIONS;
const { BATTERY_OPTIMIZE_REQUEST } = STORAGE_KEYS;

/** Asks, at each start, whether the client may notify. Mounted after the engagement service. */
export function useNotificationPermission() {
  const trackRefusal = useTrackMixPanelEvent(
    MixPanelEventNames.ANDROID_NOTIFICATION_PERMISSION_DENIED,
  );

  // Runs again if trackRefusal changes, so that function has to stay the same between renders, or
  // the user would be asked more than once.
  useEffect(() => {
    if (!notifications.isSupported) return;
    askForPermission(trackRefusal).then(warnOnce).catch(logFailure);
  }, [trackRefusal]);
}

async function askForPermission(trackRefusal: () => void) {
  try {
    // Systems without this permission let every app notify.
    const isNeeded = (await permissions.check(POST_NOTIFICATIONS)) !== 'unavailable';
    const answer = isNeeded ? await permissions.request(POST_NOTIFICATIONS) : 'granted';
    if (answer === 'granted') allowMoengagePush();
    // The answer 'blocked' meets neither condition and is passed over in silence.
    if (answer === 'denied') trackRefusal();
  } catch (error) {
    logFailure(error);
  }
}

/** Once for each installation, whatever the user makes of it. */
async function warnOnce() {
  // An 'unavailable' permission ends here too, so old systems get no warning.
  if ((await permissions.check(POST_NOTIFICATIONS)) !== 'granted') return;
  if (keyValueStore.getBoolean(BATTERY_OPTIMIZE_REQUEST)) return;
  // Not awaited, so the mark below is set at once. A warning that fails is logged and not tried
  // again at the next start.
  warnOfPowerSaving().catch(logFailure);
  keyValueStore.set(BATTERY_OPTIMIZE_REQUEST, true);
}

const logFailure = (error: unknown) => shellLog.error('useNotificationPermissionAndroid', error);
