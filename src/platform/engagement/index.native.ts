/*
 * Passes user details, events and push messages on to the MoEngage library, which is imported only
 * when `start` gets an app id. `start` keeps the promise of that import in `loading`, and the
 * other members hand `tell` a callback that waits for it. What is called before such a start is
 * dropped, not kept for later.
 */
import type { Engagement } from './contract';

type Sdk = typeof import('react-native-moengage');

/** Present from the start on, unless the service is off. */
let loading: Promise<Sdk> | undefined;

/** In the order of the calls. Their failures concern nobody. */
async function tell(call: (client: Sdk['default'], sdk: Sdk) => void) {
  // Callbacks on one promise run in the order they were attached, and `start` attaches
  // `initialize` before anybody else can see the promise. While `loading` is undefined, the
  // optional chain skips the whole line. The `catch` covers a failed import as well as an error
  // thrown by the callback.
  await loading?.then((sdk) => call(sdk.default, sdk)).catch(() => {});
}

export const engagement: Engagement = {
  start(appId) {
    if (!appId) return;
    loading = import('react-native-moengage');
    tell((client, sdk) => {
      const logs = new sdk.MoEngageLogConfig(sdk.MoEngageLogLevel.VERBOSE, false);
      client.initialize(
        appId,
        new sdk.MoEInitConfig(
          sdk.MoEPushConfig.defaultConfig(),
          logs,
          sdk.MoEAnalyticsConfig.defaultConfig(),
        ),
      );
      client.enableAdIdTracking();
    });
  },
  setUserId: (id) => tell((client) => client.identifyUser(id)),
  setEmail: (email) => tell((client) => client.setUserEmailID(email)),
  setPhoneNumber: (phoneNumber) => tell((client) => client.setUserContactNumber(phoneNumber)),
  setFirstName: (firstName) => tell((client) => client.setUserFirstName(firstName)),
  setAttribute: (name, value) => tell((client) => client.setUserAttribute(name, value)),
  track: (eventName, properties) =>
    tell((client, sdk) => {
      const attributes = new sdk.MoEProperties();
      for (const [name, value] of Object.entries(properties)) attributes.addAttribute(name, value);
      client.trackEvent(eventName, attributes);
    }),
  setPushToken: (token) => tell((client) => client.passFcmPushToken(token)),
  handlePush: (data) => tell((client) => client.passFcmPushPayload(data)),
  pushAllowed: () =>
    tell((client) => {
      client.pushPermissionResponseAndroid(true);
      client.setupNotificationChannelsAndroid();
    }),
  logOut: () => tell((client) => client.logout()),
};
