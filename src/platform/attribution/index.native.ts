import type { Attribution } from './contract';

type Sdk = typeof import('react-native-appsflyer')['default'];

/** Present from the start on, unless the service is off. */
let starting: Promise<Sdk> | undefined;

export const attribution: Attribution = {
  start({ key, appleAppId, isDebug, trackingAnswerSeconds, onConversionData }) {
    if (!key) return;
    starting = import('react-native-appsflyer').then(({ default: sdk }) => {
      sdk.onInstallConversionData(({ data }) => onConversionData(data));
      sdk
        .initSdk({
          devKey: key,
          appId: appleAppId,
          isDebug,
          timeToWaitForATTUserAuthorization: trackingAnswerSeconds,
        })
        .catch(() => {});
      return sdk;
    });
    starting.catch(() => {});
  },

  async readInstallationId() {
    const sdk = await starting;
    if (!sdk) return undefined;
    return new Promise((resolve, reject) => {
      sdk.getAppsFlyerUID((error, id) => (error ? reject(error) : resolve(id)));
    });
  },

  async logEvent(name, data) {
    await (await starting)?.logEvent(name, data);
  },

  async setCustomerId(id) {
    const sdk = await starting;
    if (sdk) await new Promise((resolve) => sdk.setCustomerUserId(id, resolve));
  },
};
