/*
 * Records what would go to the crash log instead of sending it. The setters are async to fit the
 * contract, though the recording itself happens during the call.
 */
import { recordVendorCall } from '@/platform/vendor-recorder';
import type { CrashLogs } from './contract';

export const crashLogs: CrashLogs = {
  log: (line) => recordVendorCall('crash-logs', 'log', line),
  // Of an error only the message is recorded, without its stack.
  recordError: ({ message }) => recordVendorCall('crash-logs', 'recordError', message),
  setUserId: async (id) => recordVendorCall('crash-logs', 'setUserId', id),
  setAttribute: async (name, value) => recordVendorCall('crash-logs', 'setAttribute', name, value),
  setAttributes: async (attributes) => recordVendorCall('crash-logs', 'setAttributes', attributes),
  setCollectionEnabled: async (isEnabled) =>
    recordVendorCall('crash-logs', 'setCollectionEnabled', isEnabled),
};
