/*
 * Records the calls of a device-risk session in place of a vendor's SDK. A submit resolves with an
 * empty event id and message.
 */
import { recordVendorCall } from '@/platform/vendor-recorder';
import type { DeviceRisk } from './contract';

const record = (call: string, ...args: unknown[]) => recordVendorCall('device-risk', call, ...args);

export const deviceRisk: DeviceRisk = {
  async start({ environment }) {
    // Only the environment is recorded; the credential id is left out.
    record('start', environment);
    return {
      addAppInsights: async () => record('addAppInsights'),
      setUserId: (userId) => record('setUserId', userId),
      setFlow: (flow) => record('setFlow', flow),
      async submit() {
        record('submit');
        return { eventId: '', message: '' };
      },
    };
  },
};
