const { readFileSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withDangerousMod, withProjectBuildGradle } = require('expo/config-plugins');

/**
 * Two packages were made for older build tools. That of the identity checks asks the app's build for the
 * versions to use, expects it to know the vendor's archive, and names another archive that Gradle has
 * dropped since it closed. That of notifications brings an archive of its own, and names it too late.
 */
const KYC_PACKAGE = 'react-native-hyperkyc-sdk';

const ADDITION = `
allprojects {
  repositories {
    maven { url 'https://s3.ap-south-1.amazonaws.com/hvsdk/android/releases' }
    maven { url "$rootDir/../node_modules/@notifee/react-native/android/libs" }
  }
}

ext {
  HyperkycSdk_compileSdkVersion = compileSdkVersion
  HyperkycSdk_minSdkVersion = minSdkVersion
  HyperkycSdk_targetSdkVersion = targetSdkVersion
}
`;

const withArchives = (config) =>
  withProjectBuildGradle(config, (mod) => {
    if (!mod.modResults.contents.includes(ADDITION)) mod.modResults.contents += ADDITION;
    return mod;
  });

const withoutClosedArchive = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const paths = [mod.modRequest.projectRoot];
      const folder = dirname(require.resolve(`${KYC_PACKAGE}/package.json`, { paths }));
      const script = join(folder, 'android', 'build.gradle');
      const contents = readFileSync(script, 'utf8');
      writeFileSync(script, contents.replaceAll('jcenter()', 'mavenCentral()'));
      return mod;
    },
  ]);

module.exports = (config) => withoutClosedArchive(withArchives(config));
