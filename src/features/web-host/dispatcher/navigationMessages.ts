import { firebaseKeyMarkets } from '@/config/environment/environment';
import { MAIN_STACK } from '@/config/names/routeNames';
import { shellLog } from '@/config/reporting/log';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import { links } from '@/platform/links';
import { navigatePage } from '@/shell/bridge/mainWebView';
import { resetNavigationSnapshot } from '@/shell/bridge/navigationSnapshot';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { navigationRef } from '@/shell/navigation/navigationRef';
import { useRemoteConfigStore } from '@/shell/services/remote-config/remoteConfigStore';
import type { PageHost } from './PageHost';
import type { PayloadOf } from './pageMessages';

/** Under heavy load there is no home screen, but a notice of what still works. */
export function openHome({ navigate }: PageHost) {
  openUnlessDegraded(MAIN_STACK.HOME, navigate);
}

export function goToMarkets({ navigate }: PageHost) {
  const isMarketsNative = useRemoteConfigStore.getState().values[firebaseKeyMarkets] === 'true';
  if (isMarketsNative) openUnlessDegraded(MAIN_STACK.MARKETS, navigate);
}

function openUnlessDegraded(screen: string, navigate: PageHost['navigate']) {
  const isDegraded = useSettingsSlice.getState().appStatus === 'degraded_mode';
  navigate(isDegraded ? MAIN_STACK.DEGRADED_MODE_NOTIFY_SCREEN : screen);
}

/** Back to the native screen from which the user came to the page, or to the native home. */
export function goToHome({ reset, navigateToHome }: PayloadOf<'GO_TO_HOME'>, host: PageHost) {
  if (webViewObjects.isFromNonHomeScreen) {
    returnToNativeScreen(host);
    webViewObjects.setIsFromNonHomeScreen(false, MAIN_STACK.HOME, false);
    if (!reset) return;
  }
  if (reset) {
    host.webView.current?.clearHistory?.();
    navigatePage('/home', host.webView);
    if (!navigateToHome) return;
  }
  openHome(host);
}

function returnToNativeScreen({ navigate }: PageHost) {
  const { needNavigationReset, screen } = webViewObjects;
  if (needNavigationReset) return resetNavigationSnapshot(navigationRef);
  navigate(screen === MAIN_STACK.MARKETS ? MAIN_STACK.HOME : screen);
}

/** Would run as a script, read files of the phone or start any part of another app. */
const UNSAFE_SCHEMES = ['javascript', 'data', 'file', 'content', 'intent'];

/** Hands an address to the system: also payment apps and application stores have theirs. */
export async function openLink(url: string) {
  const scheme = /^([a-z][a-z0-9+.-]*):/i.exec(url)?.[1]?.toLowerCase();
  if (!scheme || UNSAFE_SCHEMES.includes(scheme)) return;
  try {
    await links.open(url);
  } catch (error) {
    shellLog.error('OPEN_LINK_IN_EXTERNAL_BROWSER', error);
  }
}
