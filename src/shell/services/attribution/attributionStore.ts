/*
 * Holds what install attribution has learned and the event that is still to be logged. Components
 * subscribe through the hooks at the end, while the two selectors read the present value from
 * anywhere. Writes go through `actions`.
 */
import { create } from 'zustand';

export interface AttributionEvent {
  /**
   * Without the environment's prefix, which is added on logging: "a" goes out as "testnet_a" on
   * testnet.
   */
  eventName: string;
  eventData: Record<string, unknown>;
}

interface AttributionState {
  /** The one event that waits to be logged. */
  appsFlyerEvent: AttributionEvent | undefined;
  /** The service's id of this installation. */
  appsFlyerId: string | undefined;
  /** Where the installation came from: `af_status`, `media_source` and more. */
  installConversionData: Record<string, unknown> | undefined;
  /**
   * Made once with the store and kept by each `set`, which merges, so effects that depend on it do
   * not run again.
   */
  actions: {
    resetAppsFlyerEvent(): void;
    setAppsFlyerEvent(event: AttributionEvent): void;
    setAppsFlyerId(id: string | undefined): void;
    setInstallConversionData(data: Record<string, unknown>): void;
  };
}

export const useAppsFlyerStore = create<AttributionState>((set) => ({
  appsFlyerEvent: undefined,
  appsFlyerId: undefined,
  installConversionData: undefined,
  actions: {
    resetAppsFlyerEvent: () => set({ appsFlyerEvent: undefined }),
    // One slot, not a queue: an event that is placed before the last one was taken out replaces
    // it.
    setAppsFlyerEvent: (appsFlyerEvent) => set({ appsFlyerEvent }),
    setAppsFlyerId: (appsFlyerId) => set({ appsFlyerId }),
    setInstallConversionData: (installConversionData) => set({ installConversionData }),
  },
}));

export const selectAppsFlyerId = () => useAppsFlyerStore.getState().appsFlyerId;
export const selectAppsFlyerInstallConversionData = () =>
  useAppsFlyerStore.getState().installConversionData;

export const useAppsFlyerActions = () => useAppsFlyerStore(({ actions }) => actions);
export const useAppsFlyerEvent = () => useAppsFlyerStore(({ appsFlyerEvent }) => appsFlyerEvent);
