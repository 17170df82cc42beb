/*
 * Turns the platform's app-state and network subscriptions into two callbacks that receive each
 * new value together with the one before it. Both init methods may be called repeatedly: while a
 * subscription is held they do nothing, so a change is not passed on twice. cleanup ends both
 * subscriptions and empties the fields, after which they can be started again.
 */
import { appState } from '@/platform/app-state';
import type { AppStateName } from '@/platform/app-state/contract';
import { networkState } from '@/platform/network-state';
import type { NetworkStatus } from '@/platform/network-state/contract';

type OnAppStateChange = (state: AppStateName, previous: AppStateName) => void;
type OnNetworkChange = (
  isConnected: boolean,
  wasConnected: boolean,
  isOtherNetwork: boolean,
) => void;

/** One pair of listeners for all connections. */
export class StateListeners {
  private stopAppState: (() => void) | undefined;
  private stopNetInfo: (() => void) | undefined;

  constructor(
    private readonly onAppStateChange: OnAppStateChange,
    private readonly onNetworkChange: OnNetworkChange,
  ) {}

  get isInBackground() {
    return appState.current() === 'background';
  }

  initAppStateListener() {
    if (this.stopAppState) return;
    // Seeded with the present state, so an app that started in the background reports 'background'
    // as previous on its very first change.
    let last = appState.current();
    this.stopAppState = appState.subscribe((state) => {
      const previous = last;
      last = state;
      this.onAppStateChange(state, previous);
    });
  }

  initNetInfoListener() {
    if (this.stopNetInfo) return;
    let last: NetworkStatus | undefined;
    this.stopNetInfo = networkState.subscribe((status) => {
      const previous = last;
      last = status;
      // The first report tells how things are; nothing has changed yet.
      if (!previous) return;
      this.onNetworkChange(status.isConnected, previous.isConnected, status.type !== previous.type);
    });
  }

  cleanup() {
    this.stopAppState?.();
    this.stopNetInfo?.();
    this.stopAppState = undefined;
    this.stopNetInfo = undefined;
  }
}
