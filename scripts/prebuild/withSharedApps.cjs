const { withAndroidManifest } = require('expo/config-plugins');

/** Since Android 11 an app sees only those other apps that its manifest names. */
module.exports = (config, { packages }) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    manifest.queries ??= [];
    manifest.queries.push({
      package: packages.map((name) => ({ $: { 'android:name': name } })),
    });
    return mod;
  });
