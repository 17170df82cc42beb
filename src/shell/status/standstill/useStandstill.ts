import { useEffect } from 'react';
import { create } from 'zustand';
import { useLasting } from '@/calculations/hooks/useLasting';
import { SOCKET_URLS } from '@/config/environment/addresses';
import { ENV } from '@/config/environment/environment';
import { useFailedRequests } from '@/data/api/http/failedRequests';
import { READY_STATE, useSocketConnectionStore } from '@/data/socket/connection/connectionStore';
import { isOfflineIn, useNetworkStatus } from '@/shell/device/useNetworkStatus';
import { OFFLINE_NOTICE_MS } from '@/shell/device/useNotifyNetwork';

/** One may fail while all others get through. */
const MANY_FAILED = 2;

type Cause = 'offline' | 'servers' | undefined;

/** Why no figure on screen moves; undefined while they do. */
export const useStandstill = create<{ cause: Cause }>(() => ({ cause: undefined }));

/**
 * Finds out that all figures stand still: the device is offline, also when it does not know it yet, or
 * neither the feed nor the servers work. Short breaks don't count, and the first seconds belong to the
 * notice that tells of them.
 */
export function useStandstillWatch() {
  const isOffline = isOfflineIn(useNetworkStatus());
  const isFeedOpen = useSocketConnectionStore(
    ({ connectionStatuses }) => connectionStatuses[SOCKET_URLS[ENV]] === READY_STATE.OPEN,
  );
  const areRequestsFailing = useFailedRequests(({ count }) => count >= MANY_FAILED);
  const wasAnswered = useFailedRequests((state) => state.wasAnswered);

  const isStandstill = isOffline || (areRequestsFailing && !isFeedOpen);
  const isLasting = useLasting(isStandstill, OFFLINE_NOTICE_MS);
  const present = wasAnswered && !isOffline ? 'servers' : 'offline';
  const cause = isLasting ? present : undefined;
  useEffect(() => useStandstill.setState({ cause }), [cause]);
}
