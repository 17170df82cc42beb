/*
 * Gives a recorder when there is no token and a Mixpanel client when there is one. The client
 * starts in the background, and `send` hangs each call on that one promise, so calls made early
 * wait for the start. Its failures are swallowed there.
 */
import { recordVendorCall } from '@/platform/vendor-recorder';
import type { AnalyticsProperties, ProductAnalytics, StartProductAnalytics } from './contract';

export const startProductAnalytics: StartProductAnalytics = (token) =>
  token ? vendorAnalytics(token) : recorder;

const record = (call: keyof ProductAnalytics, ...args: unknown[]) =>
  recordVendorCall('product-analytics', call, ...args);

const recorder: ProductAnalytics = {
  registerSuperProperties: (properties) => record('registerSuperProperties', properties),
  track: (eventName, properties) => record('track', eventName, properties),
  identify: async (userId) => record('identify', userId),
  reset: () => record('reset'),
  flush: () => record('flush'),
};

function vendorAnalytics(token: string): ProductAnalytics {
  const starting = startVendor(token);
  const send = (call: (client: Awaited<typeof starting>) => void) => {
    starting.then(call).catch(() => {});
  };
  // The vendor's reset ends later than it returns, and would take along what is registered next.
  let superProperties: AnalyticsProperties = {};

  return {
    registerSuperProperties(properties) {
      superProperties = { ...superProperties, ...properties };
    },
    track(eventName, properties) {
      // Merged at the time of the call, so a reset or registration that follows leaves a waiting
      // event as it was. The event's own properties win: with `{ a: 1 }` registered, tracking `{
      // a: 2 }` sends 2.
      const all = { ...superProperties, ...properties };
      send((client) => client.track(eventName, all));
    },
    // Goes round `send`, so the caller can wait for it and learns when the start has failed.
    identify: async (userId) => (await starting).identify(userId),
    reset() {
      superProperties = {};
      send((client) => client.reset());
    },
    flush: () => send((client) => client.flush()),
  };
}

async function startVendor(token: string) {
  const { Mixpanel } = await import('mixpanel-react-native');
  const client = new Mixpanel(token, false, false);
  await client.init();
  return client;
}
