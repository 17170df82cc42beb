import { sandboxOrigin } from '@/config/environment/servers';
import { isAndroid, isIOS, PLATFORM } from '@/config/layout/platformValues';
import { buildManifest } from '@/platform/build-manifest';
import { isEnableNativeMarketsScreen } from '@/shell/services/remote-config/remoteConfigStore';
import { clickInterceptor } from './clickInterceptor';
import { navigationReports } from './navigationReports';
import { userReport } from './userReport';

/**
 * What every hosted page finds before its own content runs. Made once, at start: later changes of a
 * setting reach the page by scripts of their own.
 */
export const injectedScripts: readonly string[] = [
  'window.isRNWebView=true;',
  'window.isIndiaRNWebView=true;',
  `window.isRNMarketsScreen=${isEnableNativeMarketsScreen()};`,
  'window.isNewHomeScreen=true;',
  'window.isPermissionGranted=false;',
  'window.isCustomPriceAlertsEnabled=true;',
  `window._isRNAndroid=${isAndroid};`,
  `window._isRNiOS=${isIOS};`,
  `window._RNAppPlatform='${PLATFORM}';`,
  `window._RNAppVersion='${buildManifest.jsVersion ?? ''}';`,
  navigationReports,
  clickInterceptor,
  userReport,
];

export const injectedJavaScript = injectedScripts.join('\n\n');

/** What web views show themselves; the system opens the rest. */
export const originWhitelist: readonly string[] = [
  'https://*',
  'blob:https://',
  // The local exchange answers without encryption.
  ...(sandboxOrigin ? [`${sandboxOrigin}*`] : []),
];
