import { recordVendorCall } from '@/platform/vendor-recorder';
import type { Notifications } from './contract';

export const notifications: Notifications = {
  isSupported: false,
  async display(notification) {
    recordVendorCall('notifications', 'display', notification);
    // The client never asks a browser for this. Whoever wants to see them allows them for the site.
    if (globalThis.Notification?.permission !== 'granted') return;
    const { title, body, largeIcon: icon } = notification;
    new Notification(title, { body, icon });
  },
  isBatteryOptimized: async () => false,
  openBatterySettings: async () => {},
  hasPowerManager: async () => false,
  openPowerManagerSettings: async () => {},
};
