import { create } from 'zustand';

/** Milliseconds since the epoch; null while there is no such time. */
type WindowTime = number | null;
/** As the server sends it; the known ones are "live", "maintenance" and "degraded_mode". */
type AppStatus = string | undefined;

interface SettingsState {
  maintenanceStartTime: WindowTime;
  maintenanceFinishTime: WindowTime;
  maintenanceAnnouncementTime: WindowTime;
  showMaintenanceBanner: boolean;
  appStatus: AppStatus;
  /** Microseconds: the server's time stamp of the last status applied. */
  lastUpdatedTime: number;
  actions: SettingsActions;
}

interface SettingsActions {
  setMaintenanceStarted(finishTime: WindowTime, lastUpdatedTime?: number): void;
  setMaintenanceFinished(appStatus?: AppStatus, lastUpdatedTime?: number): void;
  /** Keeps the current status unless one is given. */
  setMaintenanceScheduled(
    startTime: WindowTime,
    finishTime: WindowTime,
    announcementTime: WindowTime,
    appStatus?: AppStatus,
    lastUpdatedTime?: number,
  ): void;
  /** Takes the status as it comes, also when there is none. */
  updateAppStatus(
    startTime: WindowTime,
    finishTime: WindowTime,
    announcementTime: WindowTime,
    appStatus?: AppStatus,
    lastUpdatedTime?: number,
  ): void;
  startMaintenanceSystemUpdate(finishTime: WindowTime, lastUpdatedTime?: number): void;
  /** Keeps the current status unless one is given. */
  cancelMaintenanceScheduled(appStatus?: AppStatus, lastUpdatedTime?: number): void;
}

const NO_WINDOW = {
  maintenanceStartTime: null,
  maintenanceFinishTime: null,
  maintenanceAnnouncementTime: null,
};

/** The exchange's status and its maintenance window. */
export const useSettingsSlice = create<SettingsState>((set) => ({
  ...NO_WINDOW,
  showMaintenanceBanner: false,
  appStatus: 'live',
  lastUpdatedTime: 0,

  actions: {
    setMaintenanceStarted: (finishTime, lastUpdatedTime = 0) =>
      set({
        ...NO_WINDOW,
        appStatus: 'maintenance',
        maintenanceFinishTime: finishTime,
        showMaintenanceBanner: true,
        lastUpdatedTime,
      }),

    setMaintenanceFinished: (appStatus = 'live', lastUpdatedTime = Date.now() * 1000) =>
      set({ ...NO_WINDOW, appStatus, lastUpdatedTime }),

    setMaintenanceScheduled: (startTime, finishTime, announcementTime, appStatus, time = 0) =>
      set({
        maintenanceStartTime: startTime,
        maintenanceFinishTime: finishTime,
        maintenanceAnnouncementTime: announcementTime,
        lastUpdatedTime: time,
        ...(appStatus && { appStatus }),
      }),

    updateAppStatus: (startTime, finishTime, announcementTime, appStatus, time = 0) =>
      set({
        maintenanceStartTime: startTime,
        maintenanceFinishTime: finishTime,
        maintenanceAnnouncementTime: announcementTime,
        lastUpdatedTime: time,
        appStatus,
      }),

    startMaintenanceSystemUpdate: (finishTime, lastUpdatedTime = 0) =>
      set({ appStatus: 'maintenance', maintenanceFinishTime: finishTime, lastUpdatedTime }),

    cancelMaintenanceScheduled: (appStatus, lastUpdatedTime = 0) =>
      set({ ...NO_WINDOW, lastUpdatedTime, ...(appStatus && { appStatus }) }),
  },
}));

export const useIsUnderMaintenance = () =>
  useSettingsSlice(({ appStatus }) => appStatus === 'maintenance');
