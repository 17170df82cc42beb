import { useEffect } from 'react';
import { SentryContext } from '@/config/reporting/crashReports';
import { networkState } from '@/platform/network-state';
import { lineChanged } from './onlineFlag';

/** Holds queries back while the internet is out of reach, or not known to be within it. */
export function useOnlineManager() {
  useEffect(
    () =>
      networkState.subscribe(({ isConnected, isInternetReachable }) => {
        SentryContext.setProviders({ getNetwork: () => ({ isOnline: isConnected }) });
        lineChanged({ isConnected, isInternetFound: isInternetReachable === true });
      }),
    [],
  );
}
