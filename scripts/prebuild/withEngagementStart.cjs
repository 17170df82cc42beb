/**
 * Writes the start of the engagement SDK into the native projects that Expo generates: a call in
 * Android's main application, and an import, a header line and a call on iOS. Each helper
 * registers its edit and returns the config, so they can be nested; the edits themselves run
 * later, when the native files are at hand. Edits of Kotlin and Swift go through `insertAfter`,
 * which leaves a file alone that already has the text and ends the build if the anchor is gone.
 */
const { readFileSync, writeFileSync } = require('node:fs');
const {
  IOSConfig,
  withAppDelegate,
  withDangerousMod,
  withMainApplication,
} = require('expo/config-plugins');

/**
 * The engagement SDK has to be started with the process, before any script runs: campaigns also
 * reach an app that is closed. What the scripts tell it without that start is lost. An empty id
 * leaves the service off.
 */
module.exports = (config, { appId, dataCenter }) => {
  if (!appId) return config;
  const settings = { appId, dataCenter };
  return withIosStart(withIosHeader(withAndroidStart(config, settings)), settings);
};

const withAndroidStart = (config, { appId, dataCenter }) =>
  withMainApplication(config, (mod) => {
    mod.modResults.contents = insertAfter(
      'super.onCreate()',
      mod.modResults.contents,
      `
    com.moengage.react.MoEInitializer.initializeDefaultInstance(
      applicationContext,
      com.moengage.core.MoEngage.Builder(
        this,
        "${appId}",
        com.moengage.core.DataCenter.DATA_CENTER_${dataCenter}
      ).configureNotificationMetaData(
        com.moengage.core.config.NotificationConfig(
          R.drawable.ic_small_icon,
          R.drawable.ic_small_icon
        )
      )
    )`,
    );
    return mod;
  });

const withIosHeader = (config) =>
  withDangerousMod(config, [
    'ios',
    (mod) => {
      const { projectRoot, projectName } = mod.modRequest;
      const folder = IOSConfig.Paths.getSourceRoot(projectRoot);
      const path = `${folder}/${projectName}-Bridging-Header.h`;
      const line = '#import <ReactNativeMoEngage/MoEngageInitializer.h>\n';
      const header = readFileSync(path, 'utf8');
      // Swift sees Objective-C classes through this header, and the start below needs
      // `MoEngageInitializer` from it.
      if (!header.includes(line)) writeFileSync(path, header + line);
      return mod;
    },
  ]);

const withIosStart = (config, { appId, dataCenter }) =>
  withAppDelegate(config, (mod) => {
    // The line break in the anchor keeps it from matching a longer module name that begins with
    // "React".
    const withImport = insertAfter(
      'import React\n',
      mod.modResults.contents,
      'import MoEngageSDK\n',
    );
    // Builds on `withImport`, so one assignment stores both edits. The data centre is written
    // differently on each system: 1 becomes `.data_center_01` here and `DATA_CENTER_1` on Android.
    mod.modResults.contents = insertAfter(
      'reactNativeFactory = factory',
      withImport,
      `

    MoEngageInitializer.sharedInstance().initializeDefaultSDKConfig(
      MoEngageSDKConfig(appId: "${appId}", dataCenter: .data_center_0${dataCenter}),
      andLaunchOptions: launchOptions ?? [:])`,
    );
    return mod;
  });

/**
 * Changes the first occurrence of the anchor only. `replace` gives sequences such as `$&` in the
 * addition a special meaning.
 */
function insertAfter(anchor, contents, addition) {
  if (contents.includes(addition)) return contents;
  if (!contents.includes(anchor)) throw new Error(`The app's native code lacks "${anchor}".`);
  return contents.replace(anchor, anchor + addition);
}
