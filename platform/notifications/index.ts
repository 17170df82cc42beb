/*
 * Shows no notifications in a browser: `display` only records the call, and the questions about
 * battery and power manager are answered with false.
 */
import { recordVendorCall } from '@platform/vendor-recorder';
import type { Notifications } from './contract';

export const notifications: Notifications = {
  isSupported: false,
  display: async (notification) => recordVendorCall('notifications', 'display', notification),
  isBatteryOptimized: async () => false,
  openBatterySettings: async () => {},
  hasPowerManager: async () => false,
  openPowerManagerSettings: async () => {},
};
