/*
 * Shows an error toast when the device goes offline, and returns the network's mode and type to
 * the caller.
 */
import { useEffect } from 'react';
import { networkModeOf } from '@/data/api/device/deviceTexts';
import { plainToast } from '@/design-system/toasts/plainToast';
import { isOfflineIn, useNetworkStatus } from './useNetworkStatus';

export const OFFLINE_TEXT = 'Offline. Please check your connection';

/** Tells the user whenever the device is known to be offline. */
export function useNotifyNetwork() {
  const network = useNetworkStatus();
  const isOffline = isOfflineIn(network);
  // Depending on the boolean alone keeps a change between two offline states from repeating the
  // toast.
  useEffect(() => {
    if (isOffline) plainToast.error(OFFLINE_TEXT, { duration: 4000, position: 'top' });
  }, [isOffline]);
  return [network && networkModeOf(network), network?.type] as const;
}
