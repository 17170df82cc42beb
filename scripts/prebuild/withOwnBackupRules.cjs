const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * What Android may copy to another phone is decided by this app's configuration. A vendor's SDK
 * brings rules of its own, and the build ends unless somebody says whose hold.
 */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.$['tools:replace'] =
      'android:allowBackup,android:fullBackupContent,android:dataExtractionRules';
    return mod;
  });
