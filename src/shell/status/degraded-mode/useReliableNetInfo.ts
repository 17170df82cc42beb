/*
 * Subscribes once on mount to the shared network listener and folds its reports into one state.
 * The reachability verdict changes only by a finished check, so it survives the time a new check
 * takes. Callers get the state with two derived flags and a way to ask for a refresh.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import type { VerifiedNetInfoOptions } from '@/data/socket/network/VerifiedNetInfoListener';
import { verifiedNetInfoListenerManager } from '@/data/socket/network/verifiedNetInfoListenerManager';

type Subscription = ReturnType<typeof verifiedNetInfoListenerManager.subscribe>;

const NOTHING_KNOWN = {
  isInternetReachabilityVerified: false,
  isInternetReachabilityVerifying: false,
  isConnected: false,
  connectionType: null as string | null,
  /** No report has come yet. */
  isInitializing: true,
  lastChecked: null as number | null,
};

/**
 * Whether a request has proved that the internet is within reach. Draws the caller again only when that
 * changes; the other fields are as they were then. The options count for the first caller alone.
 */
export function useReliableNetInfo(options?: VerifiedNetInfoOptions) {
  const [network, setNetwork] = useState(NOTHING_KNOWN);
  // Keeps the options of the first render, so the effect needs no dependency on them and a new
  // object does not subscribe again.
  const firstOptions = useRef(options);
  const subscription = useRef<Subscription>(undefined);

  useEffect(() => {
    const current = verifiedNetInfoListenerManager.subscribe((report) => {
      const { isInternetReachabilityVerified: isVerified, isInternetReachabilityVerifying } =
        report;
      // The callback lives as long as the subscription, so it takes the latest state from the
      // updater rather than from its closure.
      setNetwork((known) => {
        // With true known, a report of null keeps true while the verifying flag turns on; a
        // finished check with false then replaces it.
        const isInternetReachabilityVerified =
          isVerified === null || isInternetReachabilityVerifying
            ? known.isInternetReachabilityVerified
            : isVerified;
        const isSame =
          isInternetReachabilityVerified === known.isInternetReachabilityVerified &&
          isInternetReachabilityVerifying === known.isInternetReachabilityVerifying;
        // The same object makes React skip the update, so wifi turning into cellular with equal
        // flags leaves the old type.
        if (isSame) return known;
        return {
          isInternetReachabilityVerified,
          isInternetReachabilityVerifying,
          isConnected: report.isConnected,
          connectionType: report.connectionType,
          isInitializing: false,
          lastChecked: Date.now(),
        };
      });
    }, firstOptions.current);
    subscription.current = current;
    return current.unsubscribe;
  }, []);

  return useMemo(
    () => ({
      ...network,
      isOnline: network.isConnected && network.isInternetReachabilityVerified,
      isReliable: !network.isInitializing && network.lastChecked !== null,
      refresh: () => subscription.current?.refresh(),
    }),
    [network],
  );
}
