/*
 * Maps the NetInfo library's state to the contract's status, for single reads and for
 * subscriptions. The reachability settings go to the library, which does the probing itself.
 */
import {
  addEventListener,
  configure,
  fetch,
  type NetInfoState,
} from '@react-native-community/netinfo';
import { isEqual } from 'es-toolkit/predicate/isEqual';
import type { NetworkState, NetworkStatus } from './contract';

const statusOf = (state: NetInfoState): NetworkStatus => ({
  isConnected: state.isConnected === true,
  isInternetReachable: state.isInternetReachable,
  type: state.type,
  cellularGeneration: state.type === 'cellular' ? state.details.cellularGeneration : null,
});

export const networkState: NetworkState = {
  configure({ address, timeoutMs, expectedStatus }) {
    // This is the library's function, not the method around it: a method's name is not in scope in
    // its own body.
    configure({
      reachabilityUrl: address,
      reachabilityRequestTimeout: timeoutMs,
      reachabilityTest: async ({ status }) => status === expectedStatus,
      useNativeReachability: false,
    });
  },
  read: async () => statusOf(await fetch()),
  subscribe(onReport) {
    let last: NetworkStatus | undefined;
    return addEventListener((state) => {
      const status = statusOf(state);
      // The library also reports when only the strength of the signal has changed.
      if (isEqual(status, last)) return;
      // Kept for each subscription, and undefined at first, so a new subscriber's first report
      // gets through.
      last = status;
      onReport(status);
    });
  },
};
