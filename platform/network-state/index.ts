import type { NetworkState, NetworkStatus } from './contract';

/** A browser knows whether it has a network; whether that reaches the internet it can only assume. */
function present(): NetworkStatus {
  const isOnline = globalThis.navigator?.onLine !== false;
  return {
    isConnected: isOnline,
    isInternetReachable: isOnline,
    type: isOnline ? 'unknown' : 'none',
    hasDetails: false,
    cellularGeneration: null,
  };
}

export const networkState: NetworkState = {
  configure() {},
  read: async () => present(),
  subscribe(onReport) {
    const report = () => onReport(present());
    globalThis.addEventListener?.('online', report);
    globalThis.addEventListener?.('offline', report);
    report();
    return () => {
      globalThis.removeEventListener?.('online', report);
      globalThis.removeEventListener?.('offline', report);
    };
  },
};
