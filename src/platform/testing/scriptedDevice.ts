/*
 * Replaces the reading and subscribing methods of the network and app state services with Jest
 * spies that answer from two local variables. The setters change a variable and then call the
 * subscribers collected so far, synchronously. It starts online and active.
 */
import { appState } from '@/platform/app-state';
import type { AppStateName } from '@/platform/app-state/contract';
import { networkState } from '@/platform/network-state';
import type { NetworkStatus } from '@/platform/network-state/contract';

const ONLINE: NetworkStatus = {
  isConnected: true,
  isInternetReachable: true,
  type: 'wifi',
  cellularGeneration: null,
};
const OFFLINE: NetworkStatus = {
  isConnected: false,
  isInternetReachable: false,
  type: 'none',
  cellularGeneration: null,
};

/**
 * A device whose network and app state a test decides. Everything that reads the two platform
 * services from now on sees it, until `restore`.
 */
export function scriptDevice() {
  let network = ONLINE;
  let state: AppStateName = 'active';
  const networkListeners = new Set<(status: NetworkStatus) => void>();
  const appListeners = new Set<(state: AppStateName) => void>();

  const spies = [
    jest.spyOn(networkState, 'read').mockImplementation(async () => network),
    jest.spyOn(networkState, 'subscribe').mockImplementation((onReport) => {
      // A new function for each subscription keeps two subscriptions of one callback apart. The
      // set would merge them, and the first to unsubscribe would end both.
      const listener = (status: NetworkStatus) => onReport(status);
      networkListeners.add(listener);
      // A network subscriber hears the present status at once, while one to the app state hears
      // only later changes.
      listener(network);
      return () => networkListeners.delete(listener);
    }),
    jest.spyOn(appState, 'current').mockImplementation(() => state),
    jest.spyOn(appState, 'subscribe').mockImplementation((onChange) => {
      const listener = (next: AppStateName) => onChange(next);
      appListeners.add(listener);
      return () => appListeners.delete(listener);
    }),
  ];

  function setNetwork(changes: Partial<NetworkStatus>) {
    // Fields that are left out keep their values: after goOffline, setting only isConnected to
    // true leaves type at 'none'.
    network = { ...network, ...changes };
    for (const listener of [...networkListeners]) listener(network);
  }

  function setAppState(next: AppStateName) {
    // Set before the calls, so a listener that asks for the current state gets the new one.
    state = next;
    // The copy fixes who is called in this round, even if a listener subscribes or unsubscribes
    // meanwhile.
    for (const listener of [...appListeners]) listener(next);
  }

  return {
    setNetwork,
    goOffline: () => setNetwork(OFFLINE),
    goOnline: () => setNetwork(ONLINE),
    setAppState,
    restore() {
      for (const spy of spies) spy.mockRestore();
    },
  };
}

export type ScriptedDevice = ReturnType<typeof scriptDevice>;
