import { useEffect, useState } from 'react';
import { networkState } from '@/platform/network-state';
import type { NetworkStatus } from '@/platform/network-state/contract';

/** Absent until the phone has told. */
export function useNetworkStatus() {
  const [status, setStatus] = useState<NetworkStatus>();
  useEffect(() => networkState.subscribe(setStatus), []);
  return status;
}

/** Phones start with a network of unknown type, which may well be there. */
export const isOfflineIn = (network: NetworkStatus | undefined) =>
  network?.isConnected === false && network.type !== 'unknown';
