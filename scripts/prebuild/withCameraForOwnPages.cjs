const { readFileSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { CodeGenerator, withDangerousMod } = require('expo/config-plugins');

const PACKAGE = 'react-native-webview';
const CLIENT = 'android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java';
const START = /public void onPermissionRequest\(final PermissionRequest request\) \{/;

/** A view for the camera is the only kind that may also open windows by itself; see `PhoneWebView.tsx`. */
const checkFor = (origins) => `\
        android.net.Uri page = request.getOrigin();
        boolean isOwnPage = java.util.Arrays.asList(${origins.map((origin) => `"${origin}"`).join(', ')})
            .contains(page.getScheme() + "://" + page.getAuthority());
        if (!isOwnPage && !mWebView.getSettings().getJavaScriptCanOpenWindowsAutomatically()) {
            request.deny();
            return;
        }`;

/**
 * Once the app may use camera and microphone, Android's web view gives them to every page that asks,
 * without a word to the user. Only those at `addresses` and in views for the camera shall have them.
 */
module.exports = (config, { addresses }) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const paths = [mod.modRequest.projectRoot];
      const file = join(dirname(require.resolve(`${PACKAGE}/package.json`, { paths })), CLIENT);
      const source = readFileSync(file, 'utf8');
      if (!START.test(source)) {
        throw new Error(
          `${PACKAGE} answers pages that ask for the camera in another way than before. Without a check there, every page would get it: adapt withCameraForOwnPages.cjs.`,
        );
      }
      const origins = addresses.map((address) => new URL(address).origin);
      const { contents } = CodeGenerator.mergeContents({
        src: source,
        newSrc: checkFor([...new Set(origins)]),
        tag: 'camera-for-own-pages',
        anchor: START,
        offset: 1,
        comment: '//',
      });
      writeFileSync(file, contents);
      return mod;
    },
  ]);
