/*
 * Records the running version in the device details store, then asks the application store for its
 * latest one. A newer version raises the flag that the update popup waits for.
 */
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { isDevMode } from '@/config/environment/appConstants';
import { log } from '@/config/reporting/log';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { appStore } from '@/platform/app-store';
import { isOlderVersion } from './isOlderVersion';

/** Notes which version runs, and whether the application store has a newer one. */
export function useVersionCheck() {
  useEffect(() => {
    const { installedVersion } = appStore;
    if (!installedVersion) return;
    useDeviceDetailsStore.getState().setVersionDetails(installedVersion, String(Platform.Version));
    // Nobody publishes development builds there.
    if (!isDevMode) lookForUpdate(installedVersion);
  }, []);
}

/**
 * Nobody awaits this, so a failure has to end in here.
 */
async function lookForUpdate(installedVersion: string) {
  try {
    const latestVersion = await appStore.readLatestVersion();
    log.info('Latest Package Version :: ', latestVersion);
    const shouldUpdate = isOlderVersion(installedVersion, latestVersion);
    log.info('Should Update :: ', shouldUpdate);
    // The flag is only raised here, never lowered.
    if (shouldUpdate) useDeviceDetailsStore.getState().setShowAppUpdatePopup(true);
  } catch {
    // Also reached when the store's text is no version, such as "Varies with device", for which
    // `isOlderVersion` throws.
    log.info('unable to get version from store');
  }
}
