/*
 * Hands the start, events and customer ids to the vendor recorder; reading the installation id
 * gives undefined and is not recorded.
 */
import { recordVendorCall } from '@/platform/vendor-recorder';
import type { Attribution } from './contract';

export const attribution: Attribution = {
  start: () => recordVendorCall('attribution', 'start'),
  readInstallationId: async () => undefined,
  logEvent: async (name, data) => recordVendorCall('attribution', 'logEvent', name, data),
  setCustomerId: async (id) => recordVendorCall('attribution', 'setCustomerId', id),
};
