import { useEffect, useState } from 'react';
import { networkState } from '@/platform/network-state';
import type { NetworkStatus } from '@/platform/network-state/contract';
import { deviceText, networkModeOf } from './deviceTexts';

/** The device and its network as it is now; the network's fields are absent until it is known. */
export function useDeviceDetails() {
  const [network, setNetwork] = useState<NetworkStatus>();
  useEffect(() => networkState.subscribe(setNetwork), []);
  return {
    device: deviceText(),
    isConnected: network?.isConnected,
    networkMode: network && networkModeOf(network),
  };
}
