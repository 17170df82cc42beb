import { useEffect, useState } from 'react';
import { SOCKET_URLS } from '@/config/environment/addresses';
import { ENV } from '@/config/environment/environment';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useSocketAuthStore } from '@/data/socket/authentication/socketAuthStore';
import { READY_STATE, useSocketConnectionStore } from '@/data/socket/connection/connectionStore';
import { useReliableNetInfo } from './useReliableNetInfo';

const MAIN_SOCKET = SOCKET_URLS[ENV];

/** So long a change must hold before it counts. */
const STABLE_MS = 1000;

/**
 * Whether a logged-in user's live feed is down although the internet works, so that other ways must
 * bring the data. Once true it stays so until the feed has fully recovered, whatever else happens.
 */
export function useIsDegradedMode(): boolean {
  const [isDegraded, setIsDegraded] = useState(false);
  const { isDown, isUp } = useFeedState();
  const next = isDegraded ? !isUp : isDown;

  useEffect(() => {
    if (next === isDegraded) return;
    const timer = setTimeout(() => setIsDegraded(next), STABLE_MS);
    return () => clearTimeout(timer);
  }, [next, isDegraded]);

  return isDegraded;
}

/** For sure down or for sure up; often neither. */
function useFeedState() {
  const { isAuthenticated } = useAuthToken();
  const isSocketAuthenticated = useSocketAuthStore((state) => state.isSocketAuthenticated);
  const isSocketAuthPending = useSocketAuthStore((state) => state.isSocketAuthPending);
  const socket = useSocketConnectionStore((state) => state.connectionStatuses[MAIN_SOCKET]);
  const isConnecting = useSocketConnectionStore((state) => state.isConnectingMap[MAIN_SOCKET]);
  const { isInternetReachabilityVerified, isInternetReachabilityVerifying } = useReliableNetInfo();

  const isSettled =
    isAuthenticated &&
    isInternetReachabilityVerified &&
    !isInternetReachabilityVerifying &&
    !isConnecting;
  const isRefused = !isSocketAuthenticated && !isSocketAuthPending;
  return {
    isDown: isSettled && (isRefused || socket === READY_STATE.CLOSED),
    isUp: isSettled && isSocketAuthenticated && socket === READY_STATE.OPEN,
  };
}
