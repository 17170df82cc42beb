import { onlineManager } from '@tanstack/react-query';
import { useEffect, useSyncExternalStore } from 'react';
import { create } from 'zustand';
import { useLasting } from '@/calculations/hooks/useLasting';
import { SOCKET_URLS } from '@/config/environment/addresses';
import { ENV } from '@/config/environment/environment';
import { useFailedRequests } from '@/data/api/http/failedRequests';
import { READY_STATE, useSocketConnectionStore } from '@/data/socket/connection/connectionStore';
import { isOfflineIn, useNetworkStatus } from '@/shell/device/useNetworkStatus';

/** One may fail while all others get through. */
const MANY_FAILED = 2;
/** Longer than the notice of a lost network stays. */
const PATIENCE_MS = 6000;

type Cause = 'offline' | 'servers' | undefined;

/** Why figures on screen stand still; undefined while all of them move. */
export const useStandstill = create<{ cause: Cause }>(() => ({ cause: undefined }));

/**
 * Finds out that figures stand still: the device is offline, also when it does not know it yet, or the
 * servers fail, which leaves prices in lists as they were even while the feed works.
 */
export function useStandstillWatch() {
  // What is held back cannot fail.
  const areReadsSent = useSyncExternalStore(onlineManager.subscribe, () =>
    onlineManager.isOnline(),
  );
  const isOffline = isOfflineIn(useNetworkStatus()) || !areReadsSent;
  const isFeedOpen = useSocketConnectionStore(
    ({ connectionStatuses }) => connectionStatuses[SOCKET_URLS[ENV]] === READY_STATE.OPEN,
  );
  const areRequestsFailing = useFailedRequests(({ count }) => count >= MANY_FAILED);
  const wasAnswered = useFailedRequests((state) => state.wasAnswered);

  const isLasting = useLasting(isOffline || areRequestsFailing, PATIENCE_MS);
  const present = !isOffline && (wasAnswered || isFeedOpen) ? 'servers' : 'offline';
  const cause = isLasting ? present : undefined;
  useEffect(() => useStandstill.setState({ cause }), [cause]);
}
