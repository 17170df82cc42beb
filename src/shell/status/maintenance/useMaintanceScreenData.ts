import { useEffect } from 'react';
import { convertMicroToMilliSeconds } from '@/calculations/dates/dateTime';
import { useIsUnderMaintenance, useSettingsSlice } from '@/data/api/device/appStatusStore';
import { useSettingsQuery } from '@/data/api/settings/useSettingsQuery';
import { type SettingsView, useSettingsSelectors } from '@/data/api/settings/useSettingsSelectors';

type StatusPart = Pick<SettingsView, 'appStatus' | 'lastUpdatedTime' | 'maintenanceDetails'>;

const MAINTENANCE_POLL_MS = 30_000;

/**
 * Keeps the exchange's status as its settings tell it. The live feed writes the same store, but may be out of
 * reach when a maintenance ends: nobody must be left waiting before an exchange that is back.
 */
export function useMaintanceScreenData() {
  const { appStatus, lastUpdatedTime, maintenanceDetails } = useSettingsSelectors();
  useSettingsQuery({ pollMs: useIsUnderMaintenance() ? MAINTENANCE_POLL_MS : undefined });
  useEffect(() => {
    settingsReceived({ appStatus, lastUpdatedTime, maintenanceDetails });
  }, [appStatus, lastUpdatedTime, maintenanceDetails]);
}

function settingsReceived({ appStatus, lastUpdatedTime, maintenanceDetails }: StatusPart) {
  const { lastUpdatedTime: appliedTime, actions } = useSettingsSlice.getState();
  // The same stamp again is no older status: it counts.
  if (!appStatus || !lastUpdatedTime || lastUpdatedTime < appliedTime) return;

  const start = convertMicroToMilliSeconds(maintenanceDetails.maintenanceStartTime);
  const finish = convertMicroToMilliSeconds(maintenanceDetails.maintenanceEndTime);
  const announcement = convertMicroToMilliSeconds(maintenanceDetails.maintenanceAnnounceTime);
  const secondsToStart = Math.trunc((start - Date.now()) / 1000);

  if (appStatus === 'maintenance') {
    actions.setMaintenanceStarted(finish, lastUpdatedTime);
  } else if (finish && secondsToStart > 0) {
    actions.setMaintenanceScheduled(start, finish, announcement, appStatus, lastUpdatedTime);
  } else {
    actions.setMaintenanceFinished(appStatus, lastUpdatedTime);
  }
}
