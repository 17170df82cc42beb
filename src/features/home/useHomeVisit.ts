/*
 * At each focus of the calling screen, tells the web bridge that home is in front, clears the page
 * history and sends the page to the loader unless a link is to be opened; toasts are dismissed on
 * leaving.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useToast } from '@/design-system/toasts/useToast';
import { navigatePage, useWebView } from '@/shell/bridge/mainWebView';
import { webViewObjects } from '@/shell/bridge/webViewObjects';

/** Puts the web application to rest while the home screen is in front. */
export function useHomeVisit(appUrl: string | null | undefined) {
  const webView = useWebView();
  const { dismiss } = useToast();

  useFocusEffect(
    useCallback(() => {
      webViewObjects.setIsFromNonHomeScreen(false, MAIN_STACK.HOME);
      webView.current?.clearHistory?.();
      // A change of appUrl during a visit runs the effect again, so the page goes to the loader
      // once the link has been set to null.
      if (!appUrl) navigatePage('/loader', webView);
      return dismiss;
    }, [webView, dismiss, appUrl]),
  );
}
