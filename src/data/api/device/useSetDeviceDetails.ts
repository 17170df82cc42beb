/*
 * On mount, reads the device's id, carrier and network one after another, then hands them to the
 * two stores. The effect has no dependencies that change, and a failed read is logged rather than
 * thrown.
 */
import { useEffect } from 'react';
import { log } from '@/config/reporting/log';
import { deviceInfo } from '@/platform/device-info';
import { networkState } from '@/platform/network-state';
import { useDeviceDetailsStore } from './deviceDetailsStore';
import { deviceText, networkModeOf } from './deviceTexts';
import { useUidStore } from './uidStore';

/** Mounted once at start: finds out what device this is. */
export function useSetDeviceDetails() {
  useEffect(() => {
    recordDeviceDetails().catch((error) => log.error('device_id', error?.message));
  }, []);
}

/**
 * Both stores are written only after all three reads have succeeded; if one rejects, neither
 * changes.
 */
async function recordDeviceDetails() {
  const uid = await deviceInfo.readUniqueId();
  const carrier = await deviceInfo.readCarrier();
  const networkMode = networkModeOf(await networkState.read());
  useDeviceDetailsStore
    .getState()
    .setAllDeviceDetails({ carrier, device: deviceText(), networkMode, uid });
  useUidStore.getState().setUid(uid);
}
