import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import { appState } from '@/platform/app-state';
import type { AppStateName } from '@/platform/app-state/contract';

interface MobileInfo {
  carrier: string | undefined;
  /** Brand, model and system version in one text. */
  device: string | undefined;
  /** The generation on a cellular network, such as "5g", else the type of the network. */
  networkMode: string | null;
}

interface DeviceState extends MobileInfo {
  uid: string | undefined;
  activeScreen: string | undefined;
  previousScreen: string | undefined;
  /** The latest screens left, oldest first. */
  screenHistory: readonly string[];
  appState: AppStateName;
  /** The application store has a newer version. */
  showAppUpdatePopup: boolean;
  packageVersion: string | undefined;
  /** The version of the operating system. */
  apiLevel: string | undefined;
  /** The answer to the system's question about tracking; null until it was asked. */
  appTracingConcent: unknown;

  setAllDeviceDetails(details: MobileInfo & { uid: string }): void;
  setActiveScreenName(name: string): void;
  setPreviousScreenName(name: string): void;
  setAppState(state: AppStateName): void;
  setAppTracingConcent(answer: unknown): void;
  setShowAppUpdatePopup(isShown: boolean): void;
  setVersionDetails(packageVersion: string, apiLevel: string): void;
  getUid(): string | undefined;
  getActiveScreen(): string | undefined;
  getMobileInfo(): MobileInfo;
}

const MOST_SCREENS_KEPT = 50;

/** The device, the screen shown and whether the app is in front. */
export const useDeviceDetailsStore = create<DeviceState>((set, get) => ({
  carrier: undefined,
  device: undefined,
  networkMode: null,
  uid: undefined,
  activeScreen: undefined,
  previousScreen: undefined,
  screenHistory: [],
  appState: appState.current(),
  showAppUpdatePopup: false,
  packageVersion: undefined,
  apiLevel: undefined,
  appTracingConcent: null,

  setAllDeviceDetails: ({ carrier, device, networkMode, uid }) =>
    set({ carrier, device, networkMode, uid }),
  setActiveScreenName: (activeScreen) => set({ activeScreen }),
  setPreviousScreenName: (previousScreen) =>
    set(({ screenHistory }) => ({
      previousScreen,
      screenHistory: [...screenHistory, previousScreen].slice(-MOST_SCREENS_KEPT),
    })),
  setAppState: (state) => set({ appState: state }),
  setAppTracingConcent: (appTracingConcent) => set({ appTracingConcent }),
  setShowAppUpdatePopup: (showAppUpdatePopup) => set({ showAppUpdatePopup }),
  setVersionDetails: (packageVersion, apiLevel) => set({ packageVersion, apiLevel }),
  getUid: () => get().uid,
  getActiveScreen: () => get().activeScreen,
  getMobileInfo() {
    const { carrier, device, networkMode } = get();
    return { carrier, device, networkMode };
  },
}));

export const activeScreenSelector = (state: DeviceState) => state.activeScreen;
export const activeScreenGetter = (state: DeviceState) => state.getActiveScreen;
export const uidSelector = (state: DeviceState) => state.uid;
export const uidGetter = (state: DeviceState) => state.getUid;

/** A call or a system dialog over the app leaves it focused. */
const isFocused = (state: DeviceState) => state.appState !== 'background';
export const useIsAppFocused = () => useDeviceDetailsStore(isFocused);

export const useDeviceDetailSelectors = () =>
  useDeviceDetailsStore(
    useShallow((state) => ({
      activeScreen: state.activeScreen,
      appState: state.appState,
      isAppFocused: isFocused(state),
      isAppInBackground: state.appState === 'background',
      previousScreen: state.previousScreen,
      screenHistory: state.screenHistory,
      showAppUpdatePopup: state.showAppUpdatePopup,
      uid: state.uid,
    })),
  );
