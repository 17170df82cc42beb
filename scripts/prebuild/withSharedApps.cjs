const { withAndroidManifest } = require('expo/config-plugins');

/** Since Android 11 an app sees only those other apps that its manifest names. */
module.exports = (config, { packages }) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    manifest.queries ??= [];
    // The manifest of an earlier run is kept and extended.
    const named = manifest.queries.flatMap((query) => query.package ?? []);
    const missing = packages.filter((name) => !named.some(({ $ }) => $['android:name'] === name));
    if (missing.length > 0) {
      manifest.queries.push({ package: missing.map((name) => ({ $: { 'android:name': name } })) });
    }
    return mod;
  });
