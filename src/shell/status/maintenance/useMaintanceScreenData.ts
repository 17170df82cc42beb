/*
 * Sorts a settings answer into one of three states of the app status store: maintenance running,
 * maintenance scheduled, or neither. The effect passes the answer on when the status, its stamp or
 * the window changes, and the stamp kept in the store decides whether it still counts.
 */
import { useEffect } from 'react';
import { convertMicroToMilliSeconds } from '@/calculations/dates/dateTime';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import { type SettingsView, useSettingsSelectors } from '@/data/api/settings/useSettingsSelectors';

type StatusPart = Pick<SettingsView, 'appStatus' | 'lastUpdatedTime' | 'maintenanceDetails'>;

/** Keeps the exchange's status as its settings tell it. The live feed writes the same store. */
export function useMaintanceScreenData() {
  const { appStatus, lastUpdatedTime, maintenanceDetails } = useSettingsSelectors();
  useEffect(() => {
    settingsReceived({ appStatus, lastUpdatedTime, maintenanceDetails });
  }, [appStatus, lastUpdatedTime, maintenanceDetails]);
}

function settingsReceived({ appStatus, lastUpdatedTime, maintenanceDetails }: StatusPart) {
  // Read at the moment of the call, not subscribed to, so writes by the live feed do not run the
  // effect again.
  const { lastUpdatedTime: appliedTime, actions } = useSettingsSlice.getState();
  // The same stamp again is no older status: it counts.
  if (!appStatus || !lastUpdatedTime || lastUpdatedTime < appliedTime) return;

  const start = convertMicroToMilliSeconds(maintenanceDetails.maintenanceStartTime);
  const finish = convertMicroToMilliSeconds(maintenanceDetails.maintenanceEndTime);
  const announcement = convertMicroToMilliSeconds(maintenanceDetails.maintenanceAnnounceTime);
  // Cut to whole seconds: a start 900 ms away gives 0 and counts as begun.
  const secondsToStart = Math.trunc((start - Date.now()) / 1000);

  if (appStatus === 'maintenance') {
    // The status alone decides here, whatever start the window names.
    actions.setMaintenanceStarted(finish, lastUpdatedTime);
  } else if (finish && secondsToStart > 0) {
    actions.setMaintenanceScheduled(start, finish, announcement, appStatus, lastUpdatedTime);
  } else {
    actions.setMaintenanceFinished(appStatus, lastUpdatedTime);
  }
}
