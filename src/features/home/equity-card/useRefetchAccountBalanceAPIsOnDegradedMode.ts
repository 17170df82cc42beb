import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useIsPositionSnapshotReceived } from '@/data/socket/account/positionsAndOrdersStore';
import { useRefreshAccountBalanceAPIs } from '@/data/socket/account/useRefreshAccountBalanceAPIs';
import { useIsDegradedMode } from '@/shell/status/degraded-mode/useIsDegradedMode';

/**
 * Fetches the account anew when the live feed fails, and again whenever the list of positions is
 * missing meanwhile: after the app was out of sight nobody else would bring it.
 */
export function useRefetchAccountBalanceAPIsOnDegradedMode() {
  const { refreshAPIs, getLastRefreshTime } = useRefreshAccountBalanceAPIs();
  const { isAuthenticated } = useAuthToken();
  const isDegraded = useIsDegradedMode();
  const isFocused = useIsFocused();
  const isSnapshotReceived = useIsPositionSnapshotReceived();

  const isSnapshotMissing = isDegraded && isFocused && isAuthenticated && !isSnapshotReceived;
  const wasDegraded = useRef(false);
  useEffect(() => {
    if (isSnapshotMissing || (isDegraded && !wasDegraded.current)) refreshAPIs();
    wasDegraded.current = isDegraded;
  }, [isDegraded, isSnapshotMissing, refreshAPIs]);

  return { getLastRefreshTime, refreshAPIs };
}
