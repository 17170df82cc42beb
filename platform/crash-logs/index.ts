/*
 * Keeps no crash log in a browser: each call goes with its arguments to the shared vendor
 * recorder, under the name 'crash-logs'.
 */
import { recordVendorCall } from '@platform/vendor-recorder';
import type { CrashLogs } from './contract';

export const crashLogs: CrashLogs = {
  log: (line) => recordVendorCall('crash-logs', 'log', line),
  setAttribute: async (name, value) => recordVendorCall('crash-logs', 'setAttribute', name, value),
  setCollectionEnabled: async (isEnabled) =>
    recordVendorCall('crash-logs', 'setCollectionEnabled', isEnabled),
};
