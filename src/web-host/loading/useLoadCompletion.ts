import { useSettingsSlice } from '@app/api/device/appStatusStore';
import { useLatest } from '@app/calculations/hooks/useLatest';
import { MAIN_STACK } from '@app/config/names/routeNames';
import { useRoute } from '@react-navigation/native';
import { KeyType, setGlobalStaticStorage } from '@shell/bridge/globalStaticStorage';
import { useWebViewStore } from '@shell/bridge/webViewStore';
import { useAppNavigation } from '@shell/navigation/useAppNavigation';
import { useCallback, useRef, useState } from 'react';

/**
 * `completeLoad` ends the splash, and the first time leads to the native home. The web view reports the
 * end of a load and the page that it is ready, in any order.
 */
export function useLoadCompletion() {
  const { navigate } = useAppNavigation();
  const { params } = useRoute();
  const latest = useLatest(params as { appUrl?: string } | undefined);
  const isFirstLoad = useRef(true);
  const [hasLoaded, setHasLoaded] = useState(false);

  /** With the page that a link may have asked for meanwhile. Under heavy load there is no home. */
  const showHome = useCallback(() => {
    if (useSettingsSlice.getState().appStatus === 'degraded_mode') return;
    setGlobalStaticStorage(KeyType.WEBVIEW_LOAD_COMPLETE, Date.now());
    navigate(MAIN_STACK.HOME, { appUrl: latest.current?.appUrl });
  }, [navigate, latest]);

  const completeLoad = useCallback(() => {
    useWebViewStore.getState().actions.setIsWebViewLoading(false);
    if (!isFirstLoad.current) return;
    isFirstLoad.current = false;
    setHasLoaded(true);
    showHome();
  }, [showHome]);

  return { completeLoad, hasLoaded, showHome };
}
