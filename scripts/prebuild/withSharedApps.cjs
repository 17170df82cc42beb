const { unionBy } = require('es-toolkit');
const { withAndroidManifest } = require('expo/config-plugins');

const named = (name) => ({ $: { 'android:name': name } });
const opening = (scheme) => ({
  action: [named('android.intent.action.VIEW')],
  data: [{ $: { 'android:scheme': scheme } }],
});

/** The manifest of an earlier run is kept and extended. */
const extended = (known = [], wanted) => unionBy(known, wanted, (entry) => JSON.stringify(entry));

/** Since Android 11 an app sees only those other apps that its manifest names, or whose links it does. */
module.exports = (config, { packages, schemes }) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    manifest.queries ??= [{}];
    const [queries] = manifest.queries;
    queries.package = extended(queries.package, packages.map(named));
    queries.intent = extended(queries.intent, schemes.map(opening));
    return mod;
  });
