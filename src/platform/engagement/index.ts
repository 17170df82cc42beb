/*
 * Takes the place of the engagement service by handing the name and arguments of a call to
 * `recordVendorCall`, under the vendor name 'engagement'.
 */
import { recordVendorCall } from '@/platform/vendor-recorder';
import type { Engagement } from './contract';

const record = (call: keyof Engagement) => {
  return (...args: unknown[]) => recordVendorCall('engagement', call, ...args);
};

export const engagement: Engagement = {
  // Drops its argument, so the record shows the start but not the app id; `setPushToken` does the
  // same with the token.
  start: () => record('start')(),
  setUserId: record('setUserId'),
  setEmail: record('setEmail'),
  setPhoneNumber: record('setPhoneNumber'),
  setFirstName: record('setFirstName'),
  setAttribute: record('setAttribute'),
  track: record('track'),
  setPushToken: () => record('setPushToken')(),
  handlePush: async (data) => record('handlePush')(data),
  pushAllowed: record('pushAllowed'),
  logOut: record('logOut'),
};
