const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** The local exchange has no certificate. Android lets a release app talk to it only if that is said. */
module.exports = (config, { isAllowed }) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.$['android:usesCleartextTraffic'] = String(isAllowed);
    return mod;
  });
