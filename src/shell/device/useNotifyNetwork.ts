import { useEffect } from 'react';
import { networkModeOf } from '@/data/api/device/deviceTexts';
import { plainToast } from '@/design-system/toasts/plainToast';
import { useNetworkStatus } from './useNetworkStatus';

/** Tells the user when a network that is there does not work. */
export function useNotifyNetwork() {
  const network = useNetworkStatus();
  useEffect(() => {
    if (!network?.hasDetails || network.isConnected) return;
    plainToast.error('Offline. Please check your connection', { duration: 4000, position: 'top' });
  }, [network]);
  return [network && networkModeOf(network), network?.type] as const;
}
