import { useEffect } from 'react';
import { useLatest } from '@/calculations/hooks/useLatest';
import { MAIN_STACK } from '@/config/names/routeNames';
import { routes } from '@/config/web-app/routes';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import { getGlobalStaticStorage, KeyType } from '@/shell/bridge/globalStaticStorage';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';

/** For so long after its last loading the web application counts as what the user wants to see. */
const JUST_LOADED_MS = 5000;

/** Under heavy load only positions and orders can be managed: leads there, or to the notice of it. */
export function useDegradedModeRedirect() {
  const appStatus = useSettingsSlice((state) => state.appStatus);
  const { navigate } = useAppNavigation();
  const { customNavigate } = useCustomNavigation();
  const latest = useLatest({ navigate, customNavigate });

  useEffect(() => {
    if (appStatus !== 'degraded_mode') return;
    const loadedAt = getGlobalStaticStorage(KeyType.WEBVIEW_LOAD_COMPLETE);
    const isTrading = useWebViewStore.getState().uri?.includes('/trade');
    if (isTrading || !loadedAt || Date.now() - loadedAt <= JUST_LOADED_MS) {
      latest.current.customNavigate({ route: routes.account.positions });
    } else {
      latest.current.navigate(MAIN_STACK.DEGRADED_MODE_NOTIFY_SCREEN);
    }
  }, [appStatus, latest]);
}
