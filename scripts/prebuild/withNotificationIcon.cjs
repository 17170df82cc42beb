const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const {
  AndroidConfig,
  withAndroidColors,
  withAndroidManifest,
  withDangerousMod,
} = require('expo/config-plugins');

/** The logo in white: of a notification's small picture Android takes the shape alone. */
const PICTURE = `<vector xmlns:android="http://schemas.android.com/apk/res/android"
    android:width="24dp"
    android:height="24dp"
    android:viewportWidth="48"
    android:viewportHeight="48">
  <path android:fillColor="#FFFFFF" android:pathData="M16,0 L48,16 L32,24 L16,16Z" />
  <path android:fillColor="#FFFFFF" android:pathData="M16,48 L48,32 L32,24 L16,32Z" />
  <path android:fillColor="#B3FFFFFF" android:pathData="M48,16 V32 L32,24Z" />
  <path android:fillColor="#B3FFFFFF" android:pathData="M16,16 V32 L0,24Z" />
</vector>
`;

const COLOUR = { name: 'notification_accent', value: '#FD7D02' };

/** Android shows no notification whose small picture is not among the app's resources. */
const withPicture = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/res/drawable');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, 'ic_small_icon.xml'), PICTURE);
      return mod;
    },
  ]);

const withColour = (config) =>
  withAndroidColors(config, (mod) => {
    mod.modResults = AndroidConfig.Colors.assignColorValue(mod.modResults, COLOUR);
    return mod;
  });

/** While the client is not in front, the push service shows messages by itself, and looks here. */
const withDefaults = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const defaults = {
      icon: '@drawable/ic_small_icon',
      color: `@color/${COLOUR.name}`,
    };
    for (const [what, resource] of Object.entries(defaults)) {
      const name = `com.google.firebase.messaging.default_notification_${what}`;
      AndroidConfig.Manifest.addMetaDataItemToMainApplication(
        application,
        name,
        resource,
        'resource',
      );
      const item = application['meta-data'].find(({ $ }) => $['android:name'] === name);
      // The service's own package has a say in the colour too.
      item.$['tools:replace'] = 'android:resource';
    }
    return mod;
  });

module.exports = (config) => withDefaults(withColour(withPicture(config)));
