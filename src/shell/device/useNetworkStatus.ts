import { useEffect, useState } from 'react';
import { networkState } from '@/platform/network-state';
import type { NetworkStatus } from '@/platform/network-state/contract';

/** Absent until the phone has told. */
export function useNetworkStatus() {
  const [status, setStatus] = useState<NetworkStatus>();
  useEffect(() => networkState.subscribe(setStatus), []);
  return status;
}
