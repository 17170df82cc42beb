import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLatest } from '@/calculations/hooks/useLatest';
import { sendToPage } from '@/shell/bridge/mainWebView';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { isNeedlessLogin } from '@/shell/navigation/deepLinks';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';

/** The page needs this long to leave its full-screen mode. */
const FULL_SCREEN_EXIT_MS = 500;

/** Opens the page that a link asked for. While the first page loads, the home screen takes that on. */
export function WebviewPushRedirection({ onRedirect }: { onRedirect?: () => void }) {
  const { params } = useRoute();
  const navigation = useNavigation();
  const { customNavigate } = useCustomNavigation();
  const latestOnRedirect = useLatest(onRedirect);
  const appUrl = (params as { appUrl?: unknown } | undefined)?.appUrl;

  useEffect(() => {
    if (useWebViewStore.getState().isWebViewLoading || typeof appUrl !== 'string') return;

    const redirect = () => {
      if (isNeedlessLogin(appUrl)) return;
      navigation.setParams({ appUrl: null } as object);
      customNavigate({ route: appUrl });
      latestOnRedirect.current?.();
    };

    const { isFullScreen } = webViewObjects;
    if (isFullScreen) sendToPage('EXIT_FULL_SCREEN', {});
    // Never at once. The tab that the link has left learns of that after this effect, and not at all when
    // another screen lies over the tabs by then: it would go on answering the back button.
    const timer = setTimeout(redirect, isFullScreen ? FULL_SCREEN_EXIT_MS : 0);
    return () => clearTimeout(timer);
  }, [appUrl, customNavigate, navigation, latestOnRedirect]);

  return null;
}
