const { cpSync } = require('node:fs');
const { join } = require('node:path');
const {
  AndroidConfig,
  withAndroidColors,
  withAndroidManifest,
  withDangerousMod,
} = require('expo/config-plugins');

const COLOUR = { name: 'notification_accent', value: '#FD7D02' };

const PICTURE = 'app/src/main/res/drawable-xxxhdpi/ic_small_icon.png';

/**
 * The logo, as a notification's small and large picture. Android takes the small one's shape alone, and
 * shows no notification without it; the large one appears in its colours, and only if it is a bitmap.
 */
const withPicture = (config, { picture }) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      cpSync(join(projectRoot, picture), join(platformProjectRoot, PICTURE));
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

module.exports = (config, pictures) => withDefaults(withColour(withPicture(config, pictures)));
