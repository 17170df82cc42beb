import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLatest } from '@/calculations/hooks/useLatest';
import { MAIN_STACK } from '@/config/names/routeNames';
import { tFunc } from '@/config/texts/i18n';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { appControl } from '@/platform/app-control';
import { backButton } from '@/platform/back-button';
import { showSystemAlert } from '@/platform/system-alert';
import { type MainWebViewRef, navigatePage, sendToPage } from '@/shell/bridge/mainWebView';
import { resetNavigationSnapshot } from '@/shell/bridge/navigationSnapshot';
import { webAppPathOf } from '@/shell/bridge/webAppOrigin';
import { wantedPage, webViewObjects } from '@/shell/bridge/webViewObjects';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { navigationRef } from '@/shell/navigation/navigationRef';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';

interface BackHandlerProps {
  webViewRef: MainWebViewRef;
  webViewCanGoBack: boolean;
}

/** Answers the back button while a page of the web application is in front. */
export function BackHandler(props: BackHandlerProps) {
  const { navigate } = useAppNavigation();
  const latest = useLatest({ ...props, navigate });
  useFocusEffect(
    useCallback(
      () =>
        backButton.subscribe(() => {
          answer(latest.current);
          return true;
        }),
      [latest],
    ),
  );
  return null;
}

interface Press extends BackHandlerProps {
  navigate: (screen: string) => void;
}

/** The first case that holds answers the press. */
function answer({ webViewRef, webViewCanGoBack, navigate }: Press) {
  const { shouldWebViewHandleBack, closeModal, uri, actions } = useWebViewStore.getState();
  const { firstPage, isFromNonHomeScreen, needNavigationReset, screen } = webViewObjects;
  const webView = webViewRef.current;
  const canGoBack = webViewCanGoBack && webView?.goBack !== undefined;
  const path = webAppPathOf(wantedPage());

  if (shouldWebViewHandleBack) {
    webView?.goBack?.();
  } else if (closeModal) {
    sendToPage('CLOSE_MODAL', null, webViewRef);
    actions.setCloseModal(false);
  } else if (
    path?.startsWith('/home') ||
    useSettingsSlice.getState().appStatus === 'degraded_mode'
  ) {
    askWhetherToLeave();
  } else if (path?.startsWith('/loader')) {
    navigate(MAIN_STACK.HOME);
  } else if (canGoBack && isFromNonHomeScreen) {
    if (needNavigationReset) resetNavigationSnapshot(navigationRef);
    else navigate(screen);
    parkPage(webViewRef);
  } else if (canGoBack && uri !== firstPage) {
    webView.goBack?.();
  } else if (useDeviceDetailsStore.getState().previousScreen === screen) {
    navigate(screen);
    parkPage(webViewRef);
  } else if (!navigationRef.canGoBack()) {
    // Heavy load has led here, when there was no home to lie below.
    navigate(MAIN_STACK.HOME);
    parkPage(webViewRef);
  } else {
    parkPage(webViewRef);
    navigationRef.goBack();
  }
}

/** Leaves the page blank while a native screen is in front. */
function parkPage(webView: MainWebViewRef) {
  webView.current?.clearHistory?.();
  navigatePage('/loader', webView);
}

function askWhetherToLeave() {
  showSystemAlert(tFunc('common:exitAppMessage'), '', [
    { text: tFunc('common:cancel'), style: 'cancel' },
    { text: tFunc('common:yes'), onPress: appControl.exit },
  ]);
}
