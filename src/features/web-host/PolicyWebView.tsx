import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { StyleSheet, UnistylesRuntime, useUnistyles } from 'react-native-unistyles';
import { isAndroid } from '@/config/layout/platformValues';
import { Header } from '@/design-system/header/Header';
import { WebView } from '@/platform/web-view';
import type { WebViewHandle } from '@/platform/web-view/contract';

/** On Android the page is still painted in its own colours for a moment after it has loaded. */
const REPAINT_MS = isAndroid ? 500 : 0;
const ALLOWED = ['http://', 'https://', 'about:'];

interface PolicyWebViewProps {
  title: string;
  url: string;
}

/** A page of the public site, in the look of the client. */
export function PolicyWebView({ title, url }: PolicyWebViewProps) {
  const webView = useRef<WebViewHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isLoading, setIsLoading] = useState(true);
  const themeScript = getInjectedJavaScript();
  useEffect(() => () => clearTimeout(timer.current), []);

  function onLoadEnd() {
    webView.current?.injectJavaScript(themeScript);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsLoading(false), REPAINT_MS);
  }

  return (
    <View style={styles.screen}>
      <View style={styles.bar}>
        <Header title={title} titleProps={{ testID: 'headerTitle' }} cancelIconType="arrow" />
      </View>
      <View style={styles.page}>
        <WebView
          ref={webView}
          address={url}
          allowedAddresses={ALLOWED}
          scriptBeforeContent={themeScript}
          scriptAfterLoad={themeScript}
          renderLoading={() => <Loading />}
          onLoadEnd={onLoadEnd}
          onMessage={ignore}
          style={isAndroid && isLoading && styles.hidden}
        />
        {isLoading && <Loading />}
      </View>
    </View>
  );
}

/** The public site has both looks, and chooses by a class. */
export const getInjectedJavaScript = () =>
  `document.documentElement.className='${UnistylesRuntime.themeName?.includes('dark') ? 'dark' : 'light'}';`;

/** With a listener the page finds the messaging object that its scripts expect. */
const ignore = () => {};

function Loading() {
  const { main } = useUnistyles().theme.colors;
  return (
    <View style={styles.loading}>
      <ActivityIndicator color={main.text.secondary} />
    </View>
  );
}

const styles = StyleSheet.create(({ colors: { main } }) => ({
  screen: { flex: 1, backgroundColor: main.bg.surfaceAlt },
  bar: {
    zIndex: 1,
    backgroundColor: main.bg.surfaceAlt,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.16)',
  },
  page: { flex: 1 },
  hidden: { opacity: 0 },
  loading: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: main.bg.surfaceAlt,
  },
}));
