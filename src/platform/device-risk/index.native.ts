import type { DeviceRisk, DeviceRiskSession } from './contract';

const switchedOff: DeviceRiskSession = {
  addAppInsights: async () => {},
  setUserId() {},
  setFlow() {},
  submit: async () => ({ eventId: '', message: '' }),
};

/** The vendor hands its SDK to customers only. Until it is added here, a start with a key fails. */
export const deviceRisk: DeviceRisk = {
  async start({ credentialId }) {
    if (credentialId) throw new Error('This build has no device-risk SDK');
    return switchedOff;
  },
};
