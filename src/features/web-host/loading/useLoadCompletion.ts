import { useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useLatest } from '@/calculations/hooks/useLatest';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import { KeyType, setGlobalStaticStorage } from '@/shell/bridge/globalStaticStorage';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';

/**
 * `completeLoad` ends the splash, and the first time leads to the native home. The web view reports the
 * end of a load and the page that it is ready, in any order.
 */
export function useLoadCompletion() {
  const { navigate } = useAppNavigation();
  const { setParams } = useNavigation();
  const { params } = useRoute();
  const latest = useLatest(params as { appUrl?: string | null } | undefined);
  const isFirstLoad = useRef(true);
  const [hasLoaded, setHasLoaded] = useState(false);

  /** With the page that a link may have asked for meanwhile. Under heavy load there is no home. */
  const showHome = useCallback(() => {
    if (useSettingsSlice.getState().appStatus === 'degraded_mode') return;
    setGlobalStaticStorage(KeyType.WEBVIEW_LOAD_COMPLETE, Date.now());
    const appUrl = latest.current?.appUrl;
    navigate(MAIN_STACK.HOME, { appUrl });
    // Or it would be opened here too, and the next link to the same page would change nothing.
    if (appUrl) setParams({ appUrl: null } as object);
  }, [navigate, setParams, latest]);

  const completeLoad = useCallback(() => {
    useWebViewStore.getState().actions.setIsWebViewLoading(false);
    if (!isFirstLoad.current) return;
    isFirstLoad.current = false;
    setHasLoaded(true);
    showHome();
  }, [showHome]);

  return { completeLoad, hasLoaded, showHome };
}
