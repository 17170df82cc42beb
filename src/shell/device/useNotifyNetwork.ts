import { useEffect } from 'react';
import { networkModeOf } from '@/data/api/device/deviceTexts';
import { plainToast } from '@/design-system/toasts/plainToast';
import { useNetworkStatus } from './useNetworkStatus';

/** Tells the user whenever the device is known to be offline. */
export function useNotifyNetwork() {
  const network = useNetworkStatus();
  // Phones start with a network of unknown type, which may well be there.
  const isOffline = network?.isConnected === false && network.type !== 'unknown';
  useEffect(() => {
    if (!isOffline) return;
    plainToast.error('Offline. Please check your connection', { duration: 4000, position: 'top' });
  }, [isOffline]);
  return [network && networkModeOf(network), network?.type] as const;
}
