import { useEffect } from 'react';
import { generateOnMessageFunction } from '@/config/web-app/pageScript';
import { useWebView } from '@/shell/bridge/mainWebView';
import { webAppPathOf } from '@/shell/bridge/webAppOrigin';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { isEnableNativeMarketsScreen } from '@/shell/services/remote-config/remoteConfigStore';

const STUCK_ON_LOADER_MS = 2000;

/** Without native markets nothing native follows the page's waiting page: leads on to its home. */
export function WebNavigationLoaderHandler() {
  const webView = useWebView();
  const uri = useWebViewStore((state) => state.uri);

  useEffect(() => {
    if (isEnableNativeMarketsScreen() || !webAppPathOf(uri)?.startsWith('/loader')) return;
    const timer = setTimeout(() => {
      const navigate = generateOnMessageFunction('NAVIGATE', { route: '/home', type: 'NAVIGATE' });
      const isNative = isEnableNativeMarketsScreen();
      webView.current?.injectJavaScript(`window.isRNMarketsScreen=${isNative};\n${navigate}`);
    }, STUCK_ON_LOADER_MS);
    return () => clearTimeout(timer);
  }, [uri, webView]);

  return null;
}
