import { Mixpanel } from 'mixpanel-react-native';
import type { ProductAnalytics, StartProductAnalytics } from './contract';

const switchedOff: ProductAnalytics = {
  registerSuperProperties() {},
  track() {},
  identify: async () => {},
  reset() {},
  flush() {},
};

export const startProductAnalytics: StartProductAnalytics = (token) => {
  if (!token) return switchedOff;
  const client = new Mixpanel(token, false);
  // Events wait on the phone until they can be sent, so nothing hangs on the outcome.
  client.init().catch(() => {});
  return client;
};
